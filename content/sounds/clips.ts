/*
 * Holds recipes for short sounds in three tables, for the interface, the battle and the voices. A
 * recipe is a function without arguments: calling it makes a new Track, lets synth players or the
 * local sweepTone and air add sound to it, then runs room and finish, in that order, to give the
 * samples. The builders notes, clip, fanfare and hum fix this frame, so the table entries mostly
 * hold times, pitches and gains. Times are in seconds; pitches are key numbers, but sweepTone, air
 * and the base of hum take hertz.
 */
import {
  bell,
  bigDrum,
  clap,
  drum,
  envelope,
  flute,
  horn,
  kalimba,
  type Player,
  pluck,
  rate,
  shaker,
  strings,
  Track,
  tok,
} from './synth'

/**
 * Rendering waits for the call, and a second call renders anew, so the caller owns the array it
 * gets.
 */
type Clip = () => Float32Array

/**
 * A sine that glides between two heights and swells in and out. The phase is summed sample by
 * sample because the height changes all the time; height times t would land on the wrong pitch.
 */
const sweepTone = (track: Track, start: number, length: number, from: number, to: number, gain: number) => {
  let phase = 0
  track.add(start, length, gain, t => {
    // The glide is even to the ear, not in hertz: from 300 to 1300 it passes about 624 halfway,
    // where a straight line would be at 800.
    phase += (from * (to / from) ** (t / length)) / rate
    // The cap at 1 keeps the sine from going below zero, where the power 0.6 would give NaN.
    return Math.sin(phase * Math.PI * 2) * Math.sin(Math.min(1, t / length) * Math.PI) ** 0.6
  })
}

/** Air and hiss: noise around a height that may move. */
const air = (
  track: Track,
  start: number,
  length: number,
  from: number,
  to: number,
  gain: number,
  sharp = 0.3,
  shape = (part: number) => Math.sin(part * Math.PI),
) => {
  // The state of the filter, carried from sample to sample. It relies on Track.add calling the
  // tone once a sample and in order.
  let [low, band] = [0, 0]
  track.add(start, length, gain, t => {
    const part = Math.min(1, t / length)
    // Above this the filter would swing up without end.
    const cut = Math.min(0.85, 2 * Math.sin((Math.PI * from * (to / from) ** part) / rate))
    // The fresh low goes into the next line, so the order of the two matters. A small sharp lets
    // the band ring around the cut, close to a whistle; a large one damps it to broad hiss. The
    // cap is reached near 4470 Hz, so a sweep from 6500 to 4200 stands still for most of its way.
    low += cut * band
    band += cut * (track.noise() - low - sharp * band)
    return band * shape(part)
  })
}
/**
 * Loudest at once, for blows and splashes: 1 at the start, 0.25 halfway, 0 at the end. The default
 * shape of air swells in and out instead.
 */
const fall = (part: number) => (1 - part) ** 2

const notes =
  (player: Player, list: number[], step: number, gain: number, tail = 0.5, room = 0.3): Clip =>
  () => {
    // The tail is the time left after the last step. Two notes 0.07 apart with a tail of 1 make
    // 1.14 seconds.
    const track = new Track(list.length * step + tail)
    notesInto(track, player, list, step, gain, 0)
    return track.room(room).finish(0.7, 0.08)
  }

const clip =
  (seconds: number, play: (track: Track) => void, peak = 0.7, room = 0.15): Clip =>
  () => {
    // The given seconds are the length of the result, however long the notes inside would ring.
    const track = new Track(seconds)
    play(track)
    return track.room(room).finish(peak, 0.05)
  }

/**
 * Each entry is a start, a key number and a length. The horn takes the note and the kalimba
 * doubles it an octave higher. The last entry is the goal of the run: strings an octave below it
 * and a clap start with it. So the list must not be empty, and its latest note must stand last.
 */
const fanfare = (list: [number, number, number][], seconds: number, peak = 0.75): Clip =>
  clip(
    seconds,
    track => {
      for (const [at, note, length] of list) {
        horn(track, at, note, length, 0.2)
        kalimba(track, at, note + 12, length, 0.35)
      }
      strings(track, list.at(-1)![0], list.at(-1)![1] - 12, 0.9, 0.16)
      drum(track, 0, 0.5)
      clap(track, list.at(-1)![0], 0.3)
    },
    peak,
    0.5,
  )

/** Sounds of the interface, below music/sound/. */
export const interfaceSounds: Record<string, Clip> = {
  btn_base: clip(
    0.16,
    track => {
      tok(track, 0, 0.5)
      kalimba(track, 0, 84, 0.05, 0.35)
    },
    0.45,
    0.05,
  ),
  btn_close: clip(
    0.2,
    track => {
      kalimba(track, 0, 79, 0.05, 0.4)
      kalimba(track, 0.055, 74, 0.05, 0.4)
    },
    0.45,
    0.05,
  ),
  btn_coin: clip(
    0.42,
    track => {
      for (const [at, note] of [
        [0, 96],
        [0.05, 101],
        [0.11, 98],
      ] as const)
        bell(track, at, note, 0.06, 0.3)
    },
    0.5,
  ),
  btn_box: clip(
    0.24,
    track => {
      tok(track, 0, 0.4)
      tok(track, 0.05, 0.25)
      pluck(track, 0.02, 67, 0.1, 0.4)
    },
    0.5,
    0.1,
  ),
  btn_page: clip(0.24, track => air(track, 0, 0.22, 900, 4200, 0.6), 0.35, 0.05),
  btn_battle: clip(
    0.7,
    track => {
      bigDrum(track, 0, 0.8)
      bigDrum(track, 0.13, 1)
      clap(track, 0.13, 0.3)
      horn(track, 0.13, 69, 0.3, 0.2)
    },
    0.7,
    0.3,
  ),
  btn_hall: clip(0.4, track => {
    pluck(track, 0, 67, 0.2, 0.4)
    pluck(track, 0.07, 74, 0.2, 0.4)
  }),
  open_beibao: clip(
    0.4,
    track => {
      air(track, 0, 0.16, 500, 1800, 0.5)
      tok(track, 0.14, 0.4)
      pluck(track, 0.14, 62, 0.1, 0.3)
    },
    0.5,
  ),
  open_gongxihuode: fanfare(
    [
      [0, 72, 0.1],
      [0.12, 76, 0.1],
      [0.24, 79, 0.1],
      [0.36, 84, 0.5],
    ],
    1.5,
  ),
  open_zhanlitisheng: clip(
    1,
    track => {
      // The sweep still rises, until 0.4 s, while the bells come in at 0.16, 0.22, 0.28 and 0.34
      // s.
      sweepTone(track, 0, 0.4, 300, 1300, 0.25)
      for (const [index, note] of [76, 79, 83, 88].entries()) bell(track, 0.16 + index * 0.06, note, 0.2, 0.25)
    },
    0.6,
    0.4,
  ),
  open_shengli: fanfare(
    [
      [0, 67, 0.16],
      [0.18, 72, 0.16],
      [0.36, 76, 0.16],
      [0.54, 79, 0.3],
      [0.9, 76, 0.12],
      [1.04, 79, 0.9],
    ],
    2.6,
  ),
  open_shibai: clip(
    2,
    track => {
      // Three short steps down by a semitone, then a drop to 60 that starts at 0.96 s and is held
      // for 0.7 s, which leaves room to fade before the 2 seconds are over.
      for (const [index, note] of [67, 66, 65, 60].entries()) {
        flute(track, index * 0.32, note, index === 3 ? 0.7 : 0.3, 0.3)
        pluck(track, index * 0.32, note - 12, 0.3, 0.3)
      }
    },
    0.6,
    0.5,
  ),
  open_shengxing: fanfare(
    [
      [0, 76, 0.08],
      [0.09, 79, 0.08],
      [0.18, 83, 0.08],
      [0.27, 88, 0.6],
    ],
    1.5,
  ),
  open_zhaohuan: clip(
    1.4,
    track => {
      air(track, 0, 1, 300, 3000, 0.4)
      notesInto(track, bell, [69, 72, 76, 81, 84], 0.11, 0.2, 0.2)
    },
    0.6,
    0.7,
  ),
  open_jishi: notes(pluck, [67, 71, 74, 79], 0.08, 0.4),
  open_shijieshu: notes(bell, [60, 67, 72, 76, 79], 0.13, 0.25, 1, 0.8),
  open_shijieboss: clip(
    1.5,
    track => {
      for (const at of [0, 0.3, 0.6]) bigDrum(track, at, 1)
      // The two horns stand six semitones apart, a tritone, which gives the call its uneasy sound.
      // They start with the third drum stroke.
      horn(track, 0.6, 57, 0.6, 0.25)
      horn(track, 0.6, 63, 0.6, 0.2)
    },
    0.75,
    0.5,
  ),
  open_shishenzhilu: notes(flute, [69, 72, 74, 79], 0.16, 0.3, 0.7, 0.6),
  open_shengqi: notes(bell, [72, 76, 81, 88], 0.09, 0.25, 1, 0.7),
  open_guanghuan: notes(bell, [79, 83, 86, 91], 0.07, 0.22, 1, 0.8),
  open_youjian: clip(
    0.5,
    track => {
      air(track, 0, 0.18, 800, 3000, 0.4)
      kalimba(track, 0.14, 79, 0.1, 0.35)
      kalimba(track, 0.22, 84, 0.1, 0.35)
    },
    0.5,
  ),
  open_xunxiangzhilv: notes(pluck, [64, 67, 71, 76, 79], 0.09, 0.36),
  battle_start: clip(
    1.4,
    track => {
      // The start time is used as extra loudness too, so the strokes grow: 0.8, 0.96, 1.12. The
      // horns enter on the third.
      for (const at of [0, 0.16, 0.32]) bigDrum(track, at, 0.8 + at)
      horn(track, 0.32, 69, 0.5, 0.2)
      horn(track, 0.32, 76, 0.5, 0.2)
      air(track, 0.3, 0.8, 5000, 2000, 0.3, 0.8, fall)
    },
    0.75,
    0.4,
  ),
  'herocall/letters': clip(
    0.9,
    track => {
      // The rushes overlap: each lasts 0.42 s but the next starts after 0.1 s. The fifth ends at
      // 0.82 s, just inside the clip.
      for (let letter = 0; letter < 5; letter++) air(track, letter * 0.1, 0.42, 500, 2600, 0.4, 0.4)
      for (const [at, note] of [
        [0.1, 84],
        [0.28, 86],
        [0.46, 88],
        [0.64, 91],
      ] as const)
        kalimba(track, at, note, 0.1, 0.22)
    },
    0.6,
    0.4,
  ),
  'herocall/lid': clip(
    0.6,
    track => {
      bigDrum(track, 0, 0.7)
      bell(track, 0, 55, 0.2, 0.4)
      bell(track, 0.09, 58, 0.1, 0.2)
    },
    0.75,
    0.4,
  ),
  // Each is higher and fuller than the one before: the better the guests, the longer it rises.
  ...Object.fromEntries(
    ([3, 4, 5] as const).map((star, step) => [
      `herocall/boil${star}`,
      clip(
        1.1,
        track => {
          // For stars 3, 4 and 5 step is 0, 1 and 2, so the root is 60, 65 and 70. Step also
          // raises the gains, the reach of the sweep (900, 1400, 1900 Hz) and the peak (0.55,
          // 0.65, 0.75). The peak has to rise as well, since finish would level out gains that
          // only grew together.
          const root = 60 + step * 5
          for (let beat = 0; beat < 8; beat++) drum(track, beat * 0.1, 0.2 + beat * 0.03 + step * 0.06)
          for (const [at, up] of [
            [0, 0],
            [0.14, 4],
            [0.28, 7],
            [0.42, 12],
            [0.56, 16],
          ] as const)
            bell(track, at, root + up, 0.2, 0.22 + step * 0.05)
          strings(track, 0, root, 0.8, 0.12 + step * 0.07)
          if (step === 2) horn(track, 0.1, root + 7, 0.7, 0.14)
          sweepTone(track, 0.1, 0.9, 200 + step * 120, 900 + step * 500, 0.1)
        },
        0.55 + step * 0.1,
        0.5,
      ),
    ]),
  ),
  'herocall/burst': clip(
    1.2,
    track => {
      bigDrum(track, 0, 0.9)
      clap(track, 0, 0.5)
      air(track, 0, 0.9, 3800, 500, 0.8, 0.3, fall)
      for (const note of [72, 76, 79, 84]) bell(track, 0.03, note, 0.5, 0.2)
    },
    0.85,
    0.6,
  ),
  'herocall/cardJump': clip(
    0.3,
    track => {
      // The leap, with the knock of the landing placed just before the glide ends at 0.18 s.
      sweepTone(track, 0, 0.18, 300, 720, 0.4)
      tok(track, 0.16, 0.3)
    },
    0.5,
  ),
  'herocall/cardBlue': notes(bell, [72, 76, 79], 0.08, 0.28, 0.9, 0.5),
  'herocall/cardPurple': notes(bell, [72, 76, 79, 83, 88], 0.07, 0.28, 1, 0.6),
  'herocall/cardOrange': fanfare(
    [
      [0, 72, 0.08],
      [0.1, 76, 0.08],
      [0.2, 79, 0.08],
      [0.3, 84, 0.1],
      [0.42, 88, 0.9],
    ],
    2,
  ),
  'herocall/calldouble': notes(kalimba, [72, 79, 72, 79, 84], 0.09, 0.35),
  'herocall/heroout': clip(
    1.3,
    track => {
      air(track, 0, 0.5, 400, 4000, 0.5)
      bigDrum(track, 0.42, 0.8)
      notesInto(track, kalimba, [79, 84, 88], 0.08, 0.3, 0.44)
    },
    0.7,
    0.5,
  ),
  'herocall/eliteEnter': notes(pluck, [57, 64, 69, 76], 0.12, 0.4, 0.9, 0.6),
  'herocall/eliteCall': fanfare(
    [
      [0, 69, 0.12],
      [0.14, 76, 0.12],
      [0.28, 81, 0.8],
    ],
    1.8,
  ),
  'astrology/shuaxin': clip(
    0.6,
    track => {
      air(track, 0, 0.45, 600, 5000, 0.4)
      bell(track, 0.3, 91, 0.2, 0.2)
    },
    0.5,
    0.5,
  ),
  'astrology/choujiang': notes(bell, [76, 79, 83, 86, 91], 0.06, 0.25, 1, 0.8),
  'astrology/texiaofeichu': clip(
    0.6,
    track => {
      sweepTone(track, 0, 0.4, 500, 2200, 0.3)
      bell(track, 0.34, 95, 0.15, 0.2)
    },
    0.5,
    0.5,
  ),
  'activity/go': clip(0.4, track => {
    sweepTone(track, 0, 0.16, 400, 900, 0.3)
    kalimba(track, 0.14, 84, 0.1, 0.4)
  }),
  'store/coincat/ling': notes(bell, [91, 91, 91], 0.09, 0.25, 0.7, 0.3),
  'store/coincat/rains': clip(1.1, track => coins(track, 14, 0.8), 0.6, 0.3),
  'store/coincat/rainb': clip(1.9, track => coins(track, 38, 1.5), 0.7, 0.3),
}

/**
 * Writes the notes one after another, with step as both the distance and the length of a note.
 * Five notes from 0.2 with a step of 0.11 start at 0.2, 0.31, 0.42, 0.53 and 0.64. It does not
 * check the length of the track, so the caller must leave room.
 */
function notesInto(track: Track, player: Player, list: number[], step: number, gain: number, from: number): void {
  for (const [index, note] of list.entries()) player(track, from + index * step, note, step, gain)
}
const coins = (track: Track, count: number, seconds: number) => {
  // Each coin has a slot of its own and is late by a random part of it, up to 0.6, so coins stay
  // in order yet don't tick like a clock. With 14 coins in 0.8 s a slot is about 0.057 s. Pitches
  // spread over the octave from 93 to 105.
  for (let index = 0; index < count; index++)
    bell(
      track,
      ((index + Math.abs(track.noise()) * 0.6) / count) * seconds,
      93 + Math.round(Math.abs(track.noise()) * 12),
      0.03,
      0.16,
    )
}

/** Sounds of the battle; see what each is in looks.ts. */
export const fightSounds: Record<string, Clip> = {
  swing: clip(0.26, track => air(track, 0, 0.24, 700, 3600, 0.8, 0.25), 0.5, 0.05),
  bonk: clip(
    0.5,
    track => {
      // Three sines whose heights are not whole multiples of the lowest, which the ear takes for
      // struck metal. The decay leaves under one hundredth after 0.45 s, so the tone can stop
      // there without a click.
      track.add(
        0,
        0.45,
        0.7,
        t =>
          (Math.sin(t * 2 * Math.PI * 415) +
            0.6 * Math.sin(t * 2 * Math.PI * 1130) +
            0.4 * Math.sin(t * 2 * Math.PI * 1870)) *
          Math.exp(-t * 11),
      )
      clap(track, 0, 0.4)
    },
    0.65,
    0.1,
  ),
  splash: clip(
    0.8,
    track => {
      air(track, 0, 0.75, 5200, 1500, 0.8, 0.9, fall)
      // Drops: the remainder scatters their starting heights without using chance. The first four
      // start at 420, 593, 766 and 439 Hz, and each glides up to 1100.
      for (let index = 0; index < 9; index++)
        sweepTone(track, 0.05 + index * 0.055, 0.05, 420 + ((index * 173) % 500), 1100, 0.16)
    },
    0.6,
    0.15,
  ),
  boom: clip(
    0.9,
    track => {
      bigDrum(track, 0, 1.2)
      air(track, 0, 0.7, 1300, 160, 1, 0.7, fall)
      tok(track, 0.3, 0.25)
      tok(track, 0.42, 0.18)
    },
    0.8,
    0.25,
  ),
  sizzle: clip(
    0.9,
    track => {
      // A sharp of 1.2 makes the band so wide that no pitch is heard, only hiss. The shakers below
      // crackle at random moments of the first 0.7 s.
      air(track, 0, 0.85, 6500, 4200, 0.7, 1.2, part => (1 - part) ** 1.3)
      for (let index = 0; index < 22; index++) shaker(track, Math.abs(track.noise()) * 0.7, 0.5)
    },
    0.5,
    0.05,
  ),
  whoosh: clip(
    0.42,
    track => {
      for (const at of [0, 0.11, 0.22]) air(track, at, 0.15, 600, 1900, 0.7, 0.3)
    },
    0.5,
    0.05,
  ),
  chime: notes(bell, [84, 91], 0.07, 0.35, 1, 0.4),
  chop: clip(
    0.34,
    track => {
      for (const at of [0, 0.08, 0.16]) {
        tok(track, at, 0.7)
        clap(track, at, 0.35)
      }
    },
    0.6,
    0.05,
  ),
}

/** A hum with the mouth open: three bumps of a voice, no words. */
const hum =
  (low: number, bends: [number, number][], vowel: [number, number]): Clip =>
  () => {
    // Seconds for one bump. The 0.22 added to the track leaves room for the longer last bump and
    // its release: with two bends the sound ends at 0.455 s of 0.52.
    const step = 0.15
    const track = new Track(bends.length * step + 0.22)
    bends.forEach(([from, to], index) => {
      const length = index === bends.length - 1 ? step * 1.7 : step
      // The release begins at 0.8 of the bump, so the voice dips before the next one and the bumps
      // stay apart.
      const loud = envelope({ attack: 0.025, decay: 0.3, hold: 0.6, release: 0.03 }, length * 0.8)
      let phase = 0
      track.add(index * step, length + 0.05, 0.5, t => {
        // Bends are semitones above low: with low 330, a bend from 0 to 3 glides from 330 to about
        // 392 Hz. The tone runs 0.05 s past length, where the cap holds the final pitch. The last
        // factor is a light vibrato of about six waves a second.
        const hz = low * 2 ** ((from + (to - from) * Math.min(1, t / length)) / 12) * (1 + 0.008 * Math.sin(t * 38))
        phase += hz / rate
        let sum = 0
        // The voice is a stack of 14 overtones, weighted by how near each lies to the two centres
        // of the vowel. At 330 Hz the fourth, 1320, is close to the centre 1350 and gets about
        // 0.63; far from both centres only the floor of 0.04 is left. The highest bend here, 640
        // Hz, puts the top overtone at about 9000 Hz, well below half the sample rate.
        for (let part = 1; part <= 14; part++) {
          const height = part * hz
          const weight = vowel.reduce(
            (all, centre, which) =>
              all + Math.exp(-(((height - centre) / (which ? 260 : 170)) ** 2)) * (which ? 0.6 : 1),
            0.04,
          )
          sum += Math.sin(phase * part * Math.PI * 2) * weight
        }
        return sum * loud(t)
      })
    })
    return track.room(0.12).finish(0.6, 0.04)
  }

/**
 * The pair at the end of each entry is the vowel: moving the two centres changes the mouth, while
 * low and the bends change the melody.
 */
export const voiceSounds: Record<string, Clip> = {
  girl1: hum(
    330,
    [
      [0, 3],
      [5, 9],
    ],
    [820, 1350],
  ),
  girl2: hum(
    350,
    [
      [7, 4],
      [4, 0],
      [3, 8],
    ],
    [520, 1900],
  ),
  girl3: hum(
    320,
    [
      [0, 7],
      [7, 12],
    ],
    [400, 2200],
  ),
  boy1: hum(
    175,
    [
      [0, 2],
      [4, 7],
    ],
    [700, 1150],
  ),
  boy2: hum(
    185,
    [
      [5, 2],
      [0, 4],
    ],
    [480, 1600],
  ),
  boy3: hum(
    170,
    [
      [0, 0],
      [0, 5],
      [7, 5],
    ],
    [600, 1000],
  ),
}
// Second names for the same recipes. They must be set here, while the module loads, because the
// catalogue copies the entries of this table once.
voiceSounds.player0_vc_dlg_ui1 = voiceSounds.girl2!
voiceSounds.player0_vc_dlg_ui2 = voiceSounds.girl3!
voiceSounds.player1_vc_dlg_ui1 = voiceSounds.boy2!
voiceSounds.player1_vc_dlg_ui2 = voiceSounds.boy3!
