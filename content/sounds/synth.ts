/*
 * A small software synthesiser: players and hits add their sound to the samples of a Track, which
 * then gets its echo from room and its final level from finish. Tones are functions of the seconds
 * since their own start, called once for each sample in order, and several keep state between
 * calls. Both room and finish change the track in place, so room comes after the last note and
 * finish comes last. Pitched instruments are mostly made by ringing, from an envelope and a
 * formula for the wave.
 */
import { dice } from '../pictures/draw'

/** A small band. All parts are written into one mono track. */
export const rate = 32000

/**
 * Phase is counted in whole turns, so hertz times seconds can go straight in.
 */
const wave = (phase: number) => Math.sin(phase * Math.PI * 2)
/**
 * Key 69 is 440 Hz, and 12 keys double it: 81 gives 880.
 */
const noteHz = (note: number) => 440 * 2 ** ((note - 69) / 12)

export interface Shape {
  /** Seconds to full loudness, and the time after which a third is left. */
  attack?: number
  decay?: number
  /** Loudness while it is held; 0: it only rings out. */
  hold?: number
  release?: number
}

export class Track {
  readonly data: Float32Array
  /**
   * One sequence for the whole track, so a noisy sound added early changes the noise that later
   * ones draw.
   */
  private readonly roll = dice('noise')

  constructor(readonly seconds: number) {
    this.data = new Float32Array(Math.ceil(seconds * rate))
  }

  /** Adds `tone` (its value by seconds since the start) from a time on. Sound past the end comes in again at the beginning when `around`. */
  add(start: number, length: number, gain: number, tone: (time: number) => number, around = false): void {
    const first = Math.round(start * rate)
    const count = Math.round(length * rate)
    for (let index = 0; index < count; index++) {
      let place = first + index
      if (place >= this.data.length) {
        // The places after this one lie past the end too, so the rest can be skipped.
        if (!around) return
        place %= this.data.length
      }
      // A start before 0 loses its first samples but keeps its timing.
      if (place >= 0) this.data[place]! += tone(index / rate) * gain
    }
  }

  noise = () => this.roll() * 2 - 1

  /** Rooms: late, soft copies of everything. */
  room(amount: number, size = 1): this {
    const { data } = this
    // Kept apart from data until the end, so that both rounds and all four delays hear the dry
    // sound, not each other's echo.
    const wet = new Float32Array(data.length)
    for (const [seconds, feedback] of [
      [0.0297, 0.78],
      [0.0371, 0.76],
      [0.0411, 0.74],
      [0.0437, 0.72],
    ] as const) {
      const delay = Math.round(seconds * size * rate)
      // A ring as long as the delay: a slot is read just before it is overwritten, so it gives
      // back what went in one delay ago. The first delay is 950 samples. The four lengths differ
      // so that their echoes don't fall together.
      const line = new Float32Array(delay)
      let soft = 0
      // Twice around, so that the end rings into the beginning of a loop.
      for (let index = 0; index < data.length * 2; index++) {
        const place = index % data.length
        const slot = index % delay
        const out = line[slot]!
        // Takes some height off at each pass, so echoes grow duller as they die. The feedback must
        // stay below 1, or they would grow instead.
        soft += (out - soft) * 0.45
        line[slot] = data[place]! + soft * feedback
        if (index >= data.length) wet[place]! += out
      }
    }
    for (let index = 0; index < data.length; index++) data[index] = data[index]! + wet[index]! * amount * 0.25
    return this
  }

  /** The loudest moment at `peak`, peaks rounded off. */
  finish(peak = 0.85, fade = 0.01): Float32Array {
    const { data } = this
    // Not 0, so a silent track isn't divided by zero.
    let most = 0.0001
    for (const value of data) most = Math.max(most, Math.abs(value))
    const tail = Math.round(fade * rate)
    for (let index = 0; index < data.length; index++) {
      const end = Math.min(1, (data.length - index) / tail)
      // The curve lifts quiet parts: a sample at half the loudest comes out at about 0.7 of the
      // peak. Since the level is measured first, gains matter only in relation to each other
      // within a track. The factor end fades the last samples out.
      data[index] = (Math.tanh((data[index]! / most) * 1.5) / Math.tanh(1.5)) * peak * end
    }
    return data
  }
}

export const envelope =
  ({ attack = 0.004, decay = 0.25, hold = 0, release = 0.08 }: Shape, length: number) =>
  (time: number) => {
    const rise = Math.min(1, time / attack)
    // Falls from 1 towards hold once the attack is over; decay is the time in which about a third
    // of that distance is left.
    const body = hold + (1 - hold) * Math.exp(-Math.max(0, time - attack) / decay)
    return rise * body * (time > length ? Math.exp(-(time - length) / release) : 1)
  }

export type Player = (track: Track, start: number, note: number, length: number, gain: number) => void

/**
 * Makes a player from an envelope and a wave. The tail is the extra time in which the release can
 * die away; too short a tail would cut it off with a click. Notes wrap around the end of the
 * track, which lets music loop.
 */
const ringing =
  (shape: Shape, tail: number, voice: (hz: number, time: number, track: Track) => number): Player =>
  (track, start, note, length, gain) => {
    const hz = noteHz(note)
    const loud = envelope(shape, length)
    track.add(start, length + tail, gain, time => voice(hz, time, track) * loud(time), true)
  }

/**
 * The upper waves fade much faster than the ground tone, so only the strike is bright.
 */
export const kalimba = ringing(
  { decay: 0.42, attack: 0.002 },
  0.7,
  (hz, t) =>
    wave(hz * t) + 0.28 * wave(hz * 2.01 * t) * Math.exp(-t * 9) + 0.2 * wave(hz * 5.4 * t) * Math.exp(-t * 34),
)
export const bell = ringing(
  { decay: 0.9, attack: 0.002 },
  1.6,
  (hz, t) =>
    wave(hz * t) * 0.7 + 0.4 * wave(hz * 2.76 * t) * Math.exp(-t * 4) + 0.25 * wave(hz * 5.4 * t) * Math.exp(-t * 8),
)
export const flute = ringing({ attack: 0.06, decay: 0.4, hold: 0.75, release: 0.09 }, 0.3, (hz, t, track) => {
  // A vibrato that takes 0.4 s to reach its full depth. In the next line it is scaled by hz, so it
  // bends high and low notes by the same interval, about 2 percent.
  const sway = 0.006 * Math.min(1, t * 2.5) * Math.sin(t * 33)
  const phase = hz * t + hz * 0.01 * sway * 10
  return wave(phase) + 0.24 * wave(2 * phase) + 0.1 * wave(3 * phase) + 0.045 * track.noise()
})
export const bass = ringing(
  { attack: 0.012, decay: 0.5, hold: 0.35, release: 0.06 },
  0.15,
  (hz, t) => wave(hz * t) + 0.35 * wave(2 * hz * t) * Math.exp(-t * 5) + 0.12 * wave(3 * hz * t) * Math.exp(-t * 9),
)
export const strings = ringing({ attack: 0.22, decay: 1, hold: 0.8, release: 0.35 }, 0.9, (hz, t) => {
  let sum = 0
  // Two copies slightly out of tune beat against each other, about 2.6 times a second at 440 Hz,
  // and sound like more than one player.
  for (const detune of [0.997, 1.003])
    for (let part = 1; part <= 5; part++) sum += wave(hz * detune * part * t) / (part * part * 0.8)
  return sum * 0.4
})
/** A bright reed, for fights. */
export const horn = ringing({ attack: 0.025, decay: 0.3, hold: 0.65, release: 0.06 }, 0.2, (hz, t) => {
  const phase = hz * t + 0.02 * Math.min(1, t * 3) * Math.sin(t * 36)
  let sum = 0
  for (let part = 1; part <= 7; part++) sum += wave(phase * part) / part ** 1.35
  return sum * 0.55
})

/** A plucked string: a short noise that runs in a circle and softens. */
export const pluck: Player = (track, start, note, length, gain) => {
  // The length of the circle is the pitch: for 440 Hz it is 73 samples. Rounding puts high notes a
  // little out of tune, as their circles are short.
  const period = Math.max(2, Math.round(rate / noteHz(note)))
  const circle = Float32Array.from({ length: period }, () => track.noise())
  // Without a mean of its own, or the string would push the whole track to one side.
  const mean = circle.reduce((sum, value) => sum + value, 0) / period
  for (let index = 0; index < period; index++) circle[index]! -= mean
  let last = 0
  let place = 0
  const loud = envelope({ attack: 0.001, decay: 0.9, release: 0.25 }, length)
  track.add(
    start,
    length + 0.6,
    gain * 1.4,
    time => {
      const value = circle[place]!
      // Each round blends a sample with the one just written, so the bright parts die first. The
      // factor lies just under a half, which makes the whole string lose strength as well.
      last = circle[place] = (value + last) * 0.498
      place = (place + 1) % period
      return value * loud(time)
    },
    true,
  )
}

export type Hit = (track: Track, start: number, gain: number) => void

/**
 * The bending phase makes the pitch fall, from about 135 Hz at the stroke to 52.
 */
export const drum: Hit = (track, start, gain) =>
  track.add(start, 0.45, gain, t => wave(52 * t + 9 * (1 - Math.exp(-t * 22)) * 0.42) * Math.exp(-t * 9), true)
/**
 * Falls from about 100 Hz to 70, with a very short burst of noise for the stick.
 */
export const bigDrum: Hit = (track, start, gain) =>
  track.add(
    start,
    0.7,
    gain,
    t => (wave(70 * t + 1.7 * (1 - Math.exp(-t * 18))) + 0.3 * track.noise() * Math.exp(-t * 60)) * Math.exp(-t * 6),
    true,
  )
export const tok: Hit = (track, start, gain) =>
  track.add(start, 0.14, gain, t => (wave(980 * t) + 0.5 * wave(1630 * t)) * Math.exp(-t * 55), true)
export const shaker: Hit = (track, start, gain) => {
  let last = 0
  track.add(
    start,
    0.1,
    gain,
    t => {
      const value = track.noise()
      // The difference of neighbouring noise values keeps the high part and drops the low, which
      // leaves a thin rattle.
      const high = value - last
      last = value
      return high * Math.min(1, t * 120) * Math.exp(-t * 42)
    },
    true,
  )
}
export const clap: Hit = (track, start, gain) => {
  let soft = 0
  track.add(
    start,
    0.22,
    gain,
    t => {
      soft += (track.noise() - soft) * 0.45
      // In the first 0.02 s the loudness jumps between 1 and 0.2, like several hands that don't
      // quite meet.
      return soft * Math.exp(-t * 22) * (t < 0.02 ? 0.6 + 0.4 * Math.sign(Math.sin(t * 900)) : 1)
    },
    true,
  )
}
