// Some clips have several names.
const names = {
  Tween3: ['Tween2'],
  Symbol53: ['Symbol44'],
  Symbol48: ['Symbol16', 'Symbol32', 'Symbol36'],
  Symbol49: ['Symbol17', 'Symbol33', 'Symbol37'],
  Symbol50: ['Symbol18', 'Symbol34', 'Symbol38'],
  Symbol51: ['Symbol19', 'Symbol35', 'Symbol39'],
  Symbol170copy3: ['Symbol170copy2'],
  Symbol168copy3: ['Symbol168copy2'],
  pomssmom_p: ['pomssmom'],
  Boymom_normal: ['Boymom_lookpomsy'],
  bearpam: ['bearpamcopy'],
  bearleg: ['bearlegcopy'],
  babysitting_jungle_stonenorml: ['babysitting_jungle_norml'],
  babysitting_jungle_afraid: ['babysitting_jungle_afraidwel'],
  Babystnd34Godcry: ['Babystnd34crytree'],
}
/** From each other name to the first. */
export const firstNames = new Map(Object.entries(names).flatMap(([first, others]) => others.map((other) => [other, first])))
