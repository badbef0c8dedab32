// The games of our series by their short names: what their titles have after "Baby Pomsy". Except for this one they are working
// titles.
export const family = `
  acorn-post anthill-parade apple-ladder attic-orchestra autumn-crowns banjo-frog berry-bridge blanket-boat blue-kite
  bookshop-mouse breadcrumb-trail bubble-choir button-garden candle-fair cardboard-rocket carrot-express chalk-river
  cherry-tram chestnut-market cloud-bakery cocoa-mountain cricket-concert daisy-telephone dandelion-race dew-pearls
  drizzle-dance duckling-bridge echo-valley feather-library fern-theatre firefly-lamps five-little-hats frog-choir
  garden-train giant-pumpkin hay-slide hedgehog-hotel hiccup-hunt hill-of-kites honey-harbour ice-lanterns inkblot-zoo
  island-breakfast jam-jar-moon jelly-lighthouse juniper-lane kettle-song ladybird-school lantern-lake leaf-letters
  lemon-stand little-windmill lost-mitten lullaby-tram maple-school marble-planet meadow-picnic midnight-pancakes moon-ladder
  moss-palace mulberry-boat nest-builders noodle-river north-wind old-harbour onion-soup-opera orchard-swing otter-ferry
  paper-lion parasol-parade peach-pirates pebble-friends penguin-laundry pillow-castle pinecone-choir pocket-circus
  poppy-field puddle-captain quilt-map rain-barrel raspberry-radio river-hats rooftop-garden sand-dragon scarecrow-waltz
  seashell-phone seven-umbrellas shadow-theatre snail-mail snow-bakery sock-puppies spoon-orchestra starfish-hotel
  strawberry-sled sunflower-tower teacup-sea thistle-knight tiny-post-office toy-doctor treehouse-tea trekkora turnip-tug
  velvet-mole violet-bus walnut-boat whistle-train wind-up-robin wool-mountain yellow-wellies
`
  .trim()
  .split(/\s+/)
  .map((title) => `baby-pomsy-${title}`)
