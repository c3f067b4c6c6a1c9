/*
 * Builds the catalogue that maps bundle paths to functions rendering the sound; nothing is
 * synthesised until an entry is called. Music and interface sounds get one entry each. Battle
 * sounds and voices get one for each of three speeds, which render the whole clip and then cut it.
 */
import { fightSounds, interfaceSounds, voiceSounds } from './clips'
import { musicNames, playMusic } from './music'
import { rate } from './synth'

/** Where each sound lies in the bundle, and what makes it. */
export const sounds = new Map<string, () => Float32Array>()

for (const name of musicNames) sounds.set(`music/music/${name}`, () => playMusic(name))
for (const [name, make] of Object.entries(interfaceSounds)) sounds.set(`music/sound/${name}`, make)
for (const [name, make] of Object.entries(voiceSounds)) sounds.set(`music/voice/${name}`, make)
for (const [name, make] of Object.entries({ ...fightSounds, ...voiceSounds })) {
  for (const speed of [1, 2, 3]) {
    sounds.set(`music/zhandouSound_x${speed}/${name}_x${speed}`, () => shortened(make(), [1, 0.75, 0.6][speed - 1]!))
  }
}

/** The same sound for faster battles: cut, not raised. */
function shortened(samples: Float32Array, part: number): Float32Array {
  if (part === 1) return samples
  const kept = samples.slice(0, Math.round(samples.length * part))
  // At most 0.06 s, or 1920 samples. The loop counts back from the end, so the last sample becomes
  // 0 and the cut doesn't click.
  const fade = Math.min(kept.length, Math.round(rate * 0.06))
  for (let index = 0; index < fade; index++) kept[kept.length - 1 - index]! *= index / fade
  return kept
}
