// Plain screens with the buttons that lead through the game. Each makes room as soon as the library has the real one.
import { sizeOf } from '../library/pictures.ts'
import type { Definition, Layer } from '../stage/definition.ts'

const button = (name: string, picture: string, x: number, y: number, scale: number): Layer => {
  const [width, height] = sizeOf(picture) ?? [0, 0]
  return { show: { layers: [{ show: picture, x: (-width * scale) / 2, y: (-height * scale) / 2, scale }] }, name, x, y }
}
const ground: Layer = { show: 'welbgW' }
const page = (...layers: Layer[]): Definition => ({ layers: [...layers, ground] })
const sound: Layer = {
  ...button('BtnSound', 'sound', 749.8, 434.3, 0.3),
  show: { layers: [button('s1', 'sound', 0, 0, 0.3), button('s2', 'BT_013', 0, 0, 0.28)] },
}

export const standIns: Record<string, Definition> = {
  Welcome: page(
    button('BtnPlay', 'play13', 402, 374, 0.723),
    button('BtnSetting', 'setting', 749.6, 434.5, 0.326),
    button('BtnCredit', 'bt__0000t', 749.6, 434.3, 0.248),
    button('BtnInstruction', 'Bitmap3copy', 749.6, 434.3, 0.315),
    sound,
  ),
  Instruction: page(button('BtnBack', 'BT_016', 749, 434, 0.256)),
  CreditScreen: page(button('BtnBack', 'back10', 747, 436, 0.614)),
  Tutorial: { ...page(button('BtnStart', 'back10', 751, 434.5, 0.614)), frames: 3 },
  YouWin: page(button('BtnPlayAgain', 'video', 735, 412, 0.42)),
  Levelup: {
    layers: [
      {
        name: 'mc',
        y: -560,
        show: {
          layers: [
            button('BtnHome', '_home3', 286.3, 378.8, 0.431),
            button('BtnReplay', 'Bitmap4', 393.9, 428, 0.405),
            {
              name: 'lockMC',
              x: 534.9,
              y: 344.9,
              show: {
                labels: { lock: 0, unlock: 1 },
                scripts: { 0: (clip) => clip.stop() },
                layers: [{ show: 'MC_Lock', x: -20, y: -25, scale: 0.72, on: 0 }],
              },
            },
            button('BtnNext', 'Bitmap3copy2', 496.9, 379.9, 0.427),
            { show: 'levelui', x: 203.5, y: 89.8, scale: 0.892 },
          ],
        },
      },
      { name: 'alphaPatch', show: [{ outline: 'M0 0h800v480h-800z', fill: '#000' }], alpha: 0 },
    ],
  },
}
