// What everybody says, line by line. Rows are split by /.
import type { Speech } from '../animation/speech.ts'

export type Line = {
  words: string
  /** Is only shown in a clip that is turned round, and lettered so that it reads the right way there. */
  mirrored?: true
  /** How high its capitals are, where the bubble has little room. */
  size?: number
  /** Where the tip of the bubble's tail lies, when not where the others have it. */
  tail?: [x: number, y: number]
  /** It hangs below the mouth, and its tail points up. */
  below?: true
}
const turned = (words: string, more?: Partial<Line>): Line => ({ words, mirrored: true, ...more })

/** An empty line shows nothing. */
export const lines: Record<Speech['bubble'], (Line | string)[]> = {
  texbpomsy: [
    { words: "Mummy, I'm very / hungry! Can we have / food?", size: 23, tail: [-165, 62] },
    "No, I don't feel sleepy! / Play with me!",
    { words: 'OK', size: 36 },
    { words: 'It is so dark! How do / I search for Dabbo now?', size: 24, tail: [-160, 65] },
    'Help me, please!',
    turned('Hi, I am Pomsy'),
    turned('I went to look for my / puppy and I lost the / way to our cosy tent.', { size: 22 }),
    turned('Hi', { size: 36 }),
    turned('Yes, I am / very hungry'),
    'I also want to / say my prayer.',
    turned('OK', { size: 36 }),
    turned('Wow...', { size: 34 }),
    turned('Your food is so / yummy'),
    turned('Thank you very much'),
    'Daddy used stones to make / fire!',
    { words: 'Hey Dabbo, / come play / with me!', size: 27, tail: [-159, 12] },
    turned('Yay! Here / comes Monkey too!'),
    turned('Hi Dabbo! / I found you!'),
    'Thanks Monkey',
  ],
  texbboy: [
    { words: 'Hey, who are you? / What are you doing here?', size: 18 },
    { words: "Don't worry! Let / me help you find the tent / again.", size: 18, tail: [-125, 71] },
    { words: 'Come with me to my hut. / The puppy is there!', size: 18 },
    turned('Mum, I found / Pomsy alone in the / dark jungle!', { size: 20, tail: [-6, 65] }),
    turned('I am going to / say the prayer / before we eat.', { size: 19, tail: [-52, 65] }),
    'Oh hi!',
    { words: "Let's go / and find / your parents", size: 20, tail: [-105, 98] },
    'Hi Mum',
  ],
  texboymom: [
    turned('Oh no, poor girl! / You are safe with us. Are / you hungry, dear?', { size: 22 }),
    '',
    '',
    { words: 'Come here, / Pomsy! / Dinner time!', size: 26, tail: [-125, -65], below: true },
    turned('You are welcome!'),
    '',
    '',
    '',
    turned('Oh, hello!'),
  ],
  texboydad: [
    { words: 'No, Pomsy! / Please do not / eat those yet.', size: 23, tail: [-125, -65], below: true },
    { words: 'Have a bath / first, and then / you can eat.', size: 23, tail: [-125, -65], below: true },
    '',
    "I'll call my elephant!",
    '',
    'Bye, kids!',
  ],
  texbmom: [
    'Sure! / The soup is ready!',
    "What a lovely long day! / I'm sleepy.",
    { words: 'OK', size: 36 },
    '',
    'Brrr, the wind is so cold! / Pomsy is shaking! / Please get her a jacket.',
    'I will go to bed now. / Will you look after Pomsy / tonight?',
  ],
  texbmomdcopy: [
    { words: 'Yes! Pomsy and I can / play some games!', size: 24, tail: [-190, 50] },
    '',
    { words: 'You can play with your ball, / but stay by the tent!', size: 24, tail: [-190, 50] },
  ],
}
