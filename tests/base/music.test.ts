/*
 * Tests music, sounds and voices without real files, real time or real output. Loads wait in a
 * queue until a test lets them arrive, time moves only through pass, and played clips end only
 * when a test calls their ending. This lets a test put a load, a new request or a switch in any
 * order. MusicTool keeps its state from one test to the next; only the queue, the logs and the
 * player's switches are reset.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { AudioClip, audio, clock, director, type Voice } from '#engine'
import { MusicTool } from '#game/base/util/MusicTool'
import { TimerTool } from '#game/base/util/TimerTool'
import { Game } from '#game/Game'

let now = 1000
clock.now = () => now
/**
 * Time moves in steps of 10 ms, with the director and the timers updated at each step, so delays
 * and fades run through their stages instead of jumping to the end.
 */
const pass = (ms: number) => {
  for (const end = now + ms; now < end; ) {
    now += 10
    director.tick()
    TimerTool.update()
  }
}

const player = { musicOn: true, soundOn: true, voiceOn: true }
const battle = { playRate: 1 }
type Loaded = (error: Error | null, clip: AudioClip | null) => void
let loads: { path: string; done: Loaded }[] = []
const clips = new Map<string, AudioClip>()
const played: string[] = []
const endings: (() => void)[] = []

/** Ends the oldest load of that path. */
function arrive(path: string, found = true): AudioClip | null {
  // The path must have a load waiting. With found set to false, the callback gets an error and no
  // clip.
  const load = loads.find(l => l.path === path)!
  loads = loads.filter(l => l !== load)
  const clip = found ? new AudioClip(path, path) : null
  if (clip) clips.set(path, clip)
  load.done(clip ? null : new Error('missing'), clip)
  return clip
}

beforeEach(() => {
  Object.assign(Game, {
    data: { player, battle },
    res1: { load: (path: string, _type: unknown, done: Loaded) => void loads.push({ path, done }) },
  })
  Object.assign(player, { musicOn: true, soundOn: true, voiceOn: true })
  audio.output = {
    play(clip, { ended }): Voice {
      played.push(clip.path)
      endings.push(ended)
      return { setVolume() {}, pause() {}, resume() {}, stop() {} }
    },
  }
  loads = []
  // Both arrays are emptied in place, because the fake output and the tests hold on to the same
  // ones.
  played.length = endings.length = 0
})

test('the topmost window chooses the music; changes settle first', () => {
  MusicTool.playMusic('A', 'a')
  MusicTool.playMusic('B', 'b')
  pass(1200)
  // Both requests fell within the settling time, so a is not even loaded.
  expect(loads.map(l => l.path)).toEqual(['music/music/b'])
  const b = arrive('music/music/b')!
  pass(1000)
  expect([played, audio.musicVolume, b.refCount]).toEqual([['music/music/b'], 1, 1])
  // Another window asks for the music already playing and leaves again. The result is the same
  // music, so nothing is loaded anew.
  MusicTool.playMusic('B2', 'b')
  MusicTool.stopMusic('B2')
  pass(1500)
  expect(loads).toEqual([])
  MusicTool.stopMusic('B')
  pass(1200)
  // With B gone, the request of A below it counts again. The clip of b is given up and a is
  // loaded.
  expect(b.isValid).toBe(false)
  arrive('music/music/a')
  MusicTool.stopMusic('A')
  pass(2000)
  // When the last request is withdrawn, the music that is playing goes on.
  expect([played.at(-1), audio.musicPlaying]).toEqual(['music/music/a', true])
})

test('music that loads after its successor is released unheard', () => {
  MusicTool.realPlayMusic('slow')
  pass(1100)
  MusicTool.realPlayMusic('quick')
  pass(1100)
  const quick = arrive('music/music/quick')!
  // This clip was asked for first but arrives when its successor already plays, so it must be
  // released without replacing it.
  const slow = arrive('music/music/slow')!
  expect([played, slow.isValid, quick.refCount]).toEqual([['music/music/quick'], false, 1])
})

test('music that loads while the next one is being chosen does not keep it away', () => {
  MusicTool.realPlayMusic('first')
  pass(1100)
  MusicTool.realPlayMusic('second')
  // Arrives while 'second' is chosen but not yet loading. This late arrival must not cancel the
  // pending change.
  arrive('music/music/first')
  pass(1100)
  expect(loads.map(l => l.path)).toEqual(['music/music/second'])
  arrive('music/music/second')
  pass(1000)
  expect([played.at(-1), audio.musicVolume]).toEqual(['music/music/second', 1])
})

test('music that could not be loaded is loaded by the next request for it', () => {
  const logged = vi.spyOn(console, 'error').mockImplementation(() => {})
  MusicTool.playMusic('E', 'e')
  pass(1200)
  arrive('music/music/e', false)
  expect([logged.mock.calls, audio.musicPlaying]).toEqual([[['music/music/e', '播放音乐失败，路径无效']], false])
  // The failed load must not count as the current music, or this request for the same name would
  // be taken as already met.
  MusicTool.playMusic('E2', 'e')
  pass(1200)
  arrive('music/music/e')
  expect(played.at(-1)).toBe('music/music/e')
  logged.mockRestore()
})

test('with the switch off nothing plays, and switching on plays the topmost request', () => {
  MusicTool.playMusic('C', 'c')
  pass(1200)
  player.musicOn = false
  MusicTool.setMusicActive(false)
  // The load was under way when the switch went off, so the clip is released on arrival.
  expect(arrive('music/music/c')!.isValid).toBe(false)
  // A request made while music is off loads nothing but is remembered, and it is the one that
  // loads once the switch is on again.
  MusicTool.playMusic('D', 'd')
  pass(1200)
  expect([loads, played]).toEqual([[], []])
  player.musicOn = true
  MusicTool.setMusicActive(true)
  pass(1200)
  expect(loads.map(l => l.path)).toEqual(['music/music/d'])
})

test('frequent sounds stay loaded, others go after one play', () => {
  MusicTool.playSound('btn_base')
  const kept = arrive('music/sound/btn_base')!
  MusicTool.playSound('btn_base')
  MusicTool.playSound('herocall/cardBlue')
  const once = arrive('music/sound/herocall/cardBlue')!
  // Two plays of btn_base from one load, and one of the other sound.
  expect(played).toHaveLength(3)
  for (const end of endings) end()
  expect([kept.isValid, once.isValid]).toEqual([true, false])
})

test('whoever switched sounds and voices off hears and loads none', () => {
  // Loaded beforehand, so that the test also covers a sound that could play at once without a
  // load.
  MusicTool.playSound('btn_close')
  arrive('music/sound/btn_close')
  played.length = 0
  Object.assign(player, { soundOn: false, voiceOn: false })
  MusicTool.playSound('btn_close')
  MusicTool.playSound('btn_coin')
  MusicTool.playZhandouSound('hit')
  MusicTool.playZhandouSound('cry', true)
  MusicTool.playVoice('x')
  expect([loads, played]).toEqual([[], []])
  // One switch does not turn off the other.
  player.soundOn = true
  // With true as second argument a battle sound follows voiceOn instead of soundOn, so it stays
  // silent here although sounds are on again.
  MusicTool.playZhandouSound('cry', true)
  MusicTool.playSound('btn_close')
  expect([loads, played]).toEqual([[], ['music/sound/btn_close']])
})

test('one copy of a battle sound plays at a time, and a failed one can be asked for again', () => {
  const logged = vi.spyOn(console, 'error').mockImplementation(() => {})
  battle.playRate = 3
  const path = 'music/zhandouSound_x3/hit_x3'
  MusicTool.playZhandouSound('hit')
  // Dropped, because the same sound is still loading. A failed load frees the name again, and so
  // does the end of the play.
  MusicTool.playZhandouSound('hit')
  expect(loads.map(l => l.path)).toEqual([path])
  arrive(path, false)
  expect(logged).toHaveBeenCalledWith(path, '播放战斗音效失败，路径无效')
  MusicTool.playZhandouSound('hit')
  const clip = arrive(path)!
  MusicTool.playZhandouSound('hit')
  expect(loads).toEqual([])
  endings[0]!()
  expect(clip.isValid).toBe(false)
  MusicTool.playZhandouSound('hit')
  MusicTool.playZhandouSound('cry', true)
  // The play rate chooses folder and suffix. At rate 3 the plain sound uses the x3 files, while
  // the one asked for with true uses x2.
  expect(loads.map(l => l.path)).toEqual([path, 'music/zhandouSound_x2/cry_x2'])
  logged.mockRestore()
})

test('a voice cuts the one before it, unless it must not', () => {
  MusicTool.playVoice('x#y#z')
  // The names between the # signs are alternatives, of which one is loaded.
  expect(loads[0]!.path).toMatch(/^music\/voice\/[xyz]$/)
  const first = arrive(loads[0]!.path)!
  // With true the new voice gives way: it is dropped while another one plays. Without it, the
  // running voice is released at once, before the new clip has arrived.
  MusicTool.playVoice('next', true)
  expect([loads, first.isValid]).toEqual([[], true])
  MusicTool.playVoice('next')
  expect(first.isValid).toBe(false)
  expect(arrive('music/voice/next')!.refCount).toBe(1)
})
