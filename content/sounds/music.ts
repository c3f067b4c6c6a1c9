/*
 * Turns short texts of notes, chords and drum marks into finished pieces of music. A piece is a
 * list of sections; perform walks through them, writes the tunes of a section first, then adds
 * bass, pad, run and beat bar by bar from its chords, all into one Track. Pitches are kept as
 * semitones above the key of the piece, so the same tunes and chords serve pieces in different
 * keys. The chord list sets the length of a section, and its tunes must fill the same number of
 * bars.
 */
import {
  bass,
  bell,
  bigDrum,
  clap,
  drum,
  flute,
  type Hit,
  horn,
  kalimba,
  type Player,
  pluck,
  shaker,
  strings,
  Track,
  tok,
} from './synth'

/**
 * Semitones of the major scale above its first step.
 */
const scale = [0, 2, 4, 5, 7, 9, 11]

/** "5 - 6 1'": steps of the scale, one an eighth; "-" holds, "." rests, ' is an octave up and , one down. */
function tune(text: string): { step: number; at: number; length: number }[] {
  // The place of a token in the text is its time in eighths, so rests and holds must be written
  // out. "5 - 6 1'" gives step 7 at 0 with length 2, step 9 at 2 and step 12 at 3. Bar lines
  // become blanks and take no time.
  const notes: { step: number; at: number; length: number }[] = []
  text
    .replaceAll('|', ' ')
    .trim()
    .split(/\s+/)
    .forEach((token, at) => {
      // A hold lengthens the note before it, so a tune can't begin with "-".
      if (token === '-') notes.at(-1)!.length++
      else if (token !== '.') {
        const lift = (token.match(/'/g)?.length ?? 0) - (token.match(/,/g)?.length ?? 0)
        notes.push({ step: scale[Number(token[0]) - 1]! + 12 * lift, at, length: 1 })
      }
    })
  return notes
}

/** Three tones of a chord that stands on a step of the scale. */
const triad = (root: number) =>
  [0, 2, 4].map(third => {
    // Every second step of the scale, going on into the next octave past the seventh. Root 5 gives
    // 7, 11 and 14.
    const step = root - 1 + third
    return scale[step % 7]! + 12 * Math.floor(step / 7)
  })

interface Voice {
  play: Player
  tune: string
  gain: number
  lift?: number
}

interface Section {
  /** One chord a bar, as steps of the scale. */
  chords: number[]
  /**
   * Tunes run over the whole section, while the parts below are repeated in every bar.
   */
  voices: Voice[]
  /** Eighths of a bar: x strikes, capital X harder. */
  beat?: [Hit, string, number][]
  /** Which chord tones run along, an eighth each: "0120". */
  run?: [Player, string, number]
  /**
   * Loudness of the held chord; left out or 0, there is none.
   */
  pad?: number
  /**
   * Marks of a bar for the bass: "o" plays a fifth above the root, another mark the root itself.
   * Left out, it strikes on the first and fifth eighth.
   */
  bassLine?: string
}

interface Piece {
  tempo: number
  /** The first step of the scale, as a key number; 60 is the middle c. */
  key: number
  room?: number
  sections: Section[]
}

const barLength = 8

/** Where a bar's marks stand: "x..X" has one at 0 and one at 3. */
const struck = (marks: string) => [...marks].map((mark, place) => ({ mark, place })).filter(({ mark }) => mark !== '.')

function perform({ tempo, key, room = 0.5, sections }: Piece): Float32Array {
  // Tempo counts quarters a minute, so an eighth lasts half of 60 / tempo: at 108 about 0.278 s.
  // The 24 bars of bgm_ui_main come to about 53 seconds.
  const eighth = 30 / tempo
  const bars = sections.reduce((sum, { chords }) => sum + chords.length, 0)
  const track = new Track(bars * barLength * eighth)
  let start = 0
  for (const { chords, voices, beat = [], run, pad, bassLine = 'x...x...' } of sections) {
    // Tunes go first because start still marks the beginning of the section here; the chord loop
    // below moves it on. The field tune is renamed to text so that it doesn't hide the function
    // tune.
    for (const { play, tune: text, gain, lift = 0 } of voices) {
      for (const { step, at, length } of tune(text)) {
        // A hair late, a bit softer off the beat: as hands play.
        const late = ((at * 7) % 5) * 0.002
        // The first and fifth eighth of a bar get the full gain.
        const loud = gain * (at % 4 ? 0.86 : 1)
        // Tunes sit an octave above the key: with key 55, a plain 5 is 55 + 12 + 7 = 74. Only 0.95
        // of the length is held, so repeated notes stay apart.
        play(track, start + at * eighth + late, key + 12 + lift + step, length * eighth * 0.95, loud)
      }
    }
    for (const chord of chords) {
      const tones = triad(chord)
      // Two octaves below the key, with high roots folded down to keep the bass in a narrow range.
      // In key 57, chord 5 gives 40, but chord 6 has root 9, which becomes -3 and gives 30.
      const low = (tones[0]! > 7 ? tones[0]! - 12 : tones[0]!) + key - 24
      for (const { mark, place } of struck(bassLine))
        bass(track, start + place * eighth, low + (mark === 'o' ? 7 : 0), eighth * 1.7, 0.5)
      // Tones above 9 drop an octave, so the chords lie close together and the pad doesn't jump
      // with the root. Chord 6, which is 9, 12, 16, sounds as 9, 0, 4.
      if (pad)
        for (const tone of tones) strings(track, start, key + (tone > 9 ? tone - 12 : tone), barLength * eighth, pad)
      if (run) {
        const [player, marks, gain] = run
        for (const { mark, place } of struck(marks)) {
          // Marks 0 to 2 pick a chord tone, 3 to 5 the same tones an octave higher. On chord 1,
          // "01234321" runs 0, 4, 7, 12, 16, 12, 7, 4.
          const tone = tones[Number(mark) % 3]! + (Number(mark) > 2 ? 12 : 0)
          player(track, start + place * eighth, key + tone, eighth * 1.5, gain)
        }
      }
      for (const [hit, marks, gain] of beat)
        for (const { mark, place } of struck(marks))
          hit(track, start + place * eighth, gain * (mark === 'X' ? 1.25 : 0.8))
      // Only after all parts of the bar are written, since they share this start.
      start += barLength * eighth
    }
  }
  // The room rings from the end into the beginning, as the notes of the band do, so the piece can
  // be looped.
  return track.room(room).finish(0.8)
}

// The street's song. Every other piece of the world remembers it.
const songA =
  "5 - 6 5 3 - 5 - | 6 - 1' 6 5 - - - | 3 - 5 3 2 - 1 2 | 3 - - - 2 - - - | 5 - 6 5 3 - 5 - | 1' - 2' 1' 6 - 5 - | 3 5 2 3 1 - 6, - | 1 - - - - - . ."
/**
 * Eight bars of eight tokens, like the other tunes here, to match the eight chords of a section. A
 * token too many or too few would shift everything after it against the chords.
 */
const songB =
  "1' - 1' 2' 3' - 2' 1' | 6 - 1' 6 5 - - - | 6 - 5 6 1' - 6 5 | 3 - 5 - 2 - - - | 1' - 1' 2' 3' - 2' 1' | 6 1' 6 5 3 - 5 - | 2 - 3 5 3 2 1 6, | 1 - - - - - . ."
/**
 * Rests in the odd bars and speaks in the even ones, mostly while songA holds a long note.
 */
const answerA =
  ". . . . . . . . | . . . . 3' 2' 1' 6 | . . . . . . . . | . . . . 5 6 1' 2' | . . . . . . . . | . . . . 3' - 2' - | . . . . . . . . | . . 5 6 1' - . ."
const chordsA = [1, 4, 6, 5, 1, 4, 5, 1]
const chordsB = [6, 4, 4, 5, 6, 1, 5, 1]

const fightA =
  "6, - 1 2 3 - 2 3 | 5 - 3 2 1 2 6, - | 6, - 1 2 3 - 5 6 | 5 - 3 - 2 - - - | 6 - 6 5 3 - 5 6 | 1' - 6 5 3 5 2 3 | 2 - 3 5 3 2 1 2 | 6, - - - 6, - . ."
const fightB =
  "3' - 3' 2' 1' - 6 - | 2' - 2' 1' 6 - 5 - | 6 - 1' 6 5 3 5 6 | 3 - - - . . 5 6 | 3' - 3' 2' 1' - 6 - | 5' - 3' 2' 1' 2' 3' - | 2' 1' 6 5 6 5 3 2 | 6 - - - - - . ."
const chordsFight = [6, 4, 6, 5, 6, 4, 5, 6]
const chordsFightB = [6, 5, 4, 3, 6, 4, 5, 6]

/**
 * Shared by both sections of a fight; the second spreads it into a new list to add its tok.
 */
const march: Section['beat'] = [
  [bigDrum, 'X..x..x.', 0.9],
  [clap, '..X...X.', 0.34],
  [shaker, 'xxxxxxxx', 0.16],
]

/**
 * Fights share tunes, chords and beat, and differ only in tempo, key and leading instrument. The
 * lead plays fightB an octave down, because that tune is written mostly in the upper octave, while
 * the kalimba keeps it as written.
 */
const fight = (tempo: number, key: number, lead: Player): Piece => ({
  tempo,
  key,
  room: 0.35,
  sections: [
    {
      chords: chordsFight,
      voices: [
        { play: lead, tune: fightA, gain: 0.26 },
        { play: pluck, tune: fightA, gain: 0.2, lift: -12 },
      ],
      beat: march,
      run: [pluck, '01210121', 0.16],
      pad: 0.07,
      bassLine: 'x.xxx.xo',
    },
    {
      chords: chordsFightB,
      voices: [
        { play: lead, tune: fightB, gain: 0.24, lift: -12 },
        { play: kalimba, tune: fightB, gain: 0.2 },
      ],
      beat: [...march, [tok, 'x.xx.xx.', 0.16]],
      run: [pluck, '02420242', 0.16],
      pad: 0.09,
      bassLine: 'x.xxx.xo',
    },
  ],
})

const pieces: Record<string, Piece> = {
  bgm_ui_main: {
    tempo: 108,
    key: 55,
    room: 0.45,
    sections: [
      {
        chords: chordsA,
        voices: [
          { play: kalimba, tune: songA, gain: 0.42 },
          { play: flute, tune: answerA, gain: 0.1 },
        ],
        run: [pluck, '.1.2.1.2', 0.2],
        beat: [
          [drum, 'X...x...', 0.42],
          [tok, '..x...x.', 0.12],
          [shaker, '.x.x.x.x', 0.1],
        ],
      },
      {
        chords: chordsB,
        voices: [
          { play: flute, tune: songB, gain: 0.2 },
          { play: kalimba, tune: songB, gain: 0.16, lift: 12 },
        ],
        run: [pluck, '0121.121', 0.19],
        pad: 0.05,
        beat: [
          [drum, 'X...x.x.', 0.42],
          [tok, '..x...xx', 0.12],
          [shaker, 'xxxxxxxx', 0.09],
        ],
      },
      {
        chords: chordsA,
        voices: [
          { play: flute, tune: songA, gain: 0.17 },
          { play: pluck, tune: songA, gain: 0.26 },
          { play: bell, tune: answerA, gain: 0.1 },
        ],
        run: [kalimba, '0.2.1.2.', 0.12],
        pad: 0.05,
        beat: [
          [drum, 'X...x...', 0.42],
          [tok, '..x...x.', 0.12],
          [shaker, '.x.x.x.x', 0.1],
        ],
      },
    ],
  },
  bgm_ui_login: {
    tempo: 80,
    key: 53,
    room: 0.9,
    sections: [
      {
        chords: chordsA,
        voices: [{ play: pluck, tune: songA, gain: 0.4 }],
        run: [kalimba, '01213121', 0.14],
        pad: 0.07,
        bassLine: 'x.......',
      },
      {
        chords: chordsB,
        voices: [
          { play: flute, tune: songB, gain: 0.22, lift: -12 },
          { play: bell, tune: answerA, gain: 0.08 },
        ],
        run: [pluck, '01234321', 0.17],
        pad: 0.1,
        bassLine: 'x...x...',
        beat: [[drum, 'x.......', 0.3]],
      },
    ],
  },
  bgm_battle_pve: fight(138, 57, horn),
  bgm_battle_pvp: fight(150, 59, flute),
  bgm_ui_zhaohuan: {
    tempo: 92,
    key: 57,
    room: 1,
    sections: [
      {
        chords: [6, 4, 1, 5, 6, 4, 5, 6],
        voices: [{ play: bell, tune: fightB, gain: 0.22, lift: -12 }],
        run: [kalimba, '01234321', 0.18],
        pad: 0.12,
        bassLine: 'x.......',
        beat: [
          [drum, 'x.....x.', 0.3],
          [shaker, '....x...', 0.12],
        ],
      },
    ],
  },
  bgm_ui_wild: {
    tempo: 116,
    key: 57,
    room: 0.5,
    sections: [
      {
        chords: chordsB,
        voices: [{ play: flute, tune: songB, gain: 0.2 }],
        run: [pluck, '0.120.12', 0.22],
        beat: [
          [drum, 'X..x..x.', 0.4],
          [tok, '..x..x..', 0.14],
          [shaker, 'xxxxxxxx', 0.1],
        ],
        bassLine: 'x..x..x.',
      },
      {
        chords: chordsA,
        voices: [
          { play: pluck, tune: songA, gain: 0.34 },
          { play: flute, tune: answerA, gain: 0.12 },
        ],
        run: [kalimba, '.1.2.1.2', 0.14],
        pad: 0.04,
        beat: [
          [drum, 'X..x..x.', 0.4],
          [shaker, 'x.x.x.x.', 0.1],
        ],
        bassLine: 'x..x..x.',
      },
    ],
  },
  bgm_ui_garden: {
    tempo: 96,
    key: 60,
    room: 0.7,
    sections: [
      {
        chords: chordsA,
        voices: [{ play: kalimba, tune: songA, gain: 0.34 }],
        run: [pluck, '0.1.2.1.', 0.2],
        pad: 0.06,
        bassLine: 'x...o...',
      },
      {
        chords: chordsB,
        voices: [
          { play: pluck, tune: songB, gain: 0.32, lift: -12 },
          { play: bell, tune: answerA, gain: 0.1 },
        ],
        run: [kalimba, '.1.2.1.2', 0.13],
        pad: 0.06,
        bassLine: 'x...o...',
      },
    ],
  },
  bgm_ui_shijieshu: {
    tempo: 72,
    key: 55,
    room: 1.1,
    sections: [
      {
        chords: chordsB,
        voices: [{ play: flute, tune: songB, gain: 0.2, lift: -12 }],
        run: [bell, '0.2.4.2.', 0.08],
        pad: 0.13,
        bassLine: 'x.......',
      },
    ],
  },
}

export const musicNames = Object.keys(pieces)
/**
 * The name must be one of musicNames; another has no piece to perform.
 */
export const playMusic = (name: string): Float32Array => perform(pieces[name]!)
