/*
 * Checks how long music and sound effects count as playing, by the clock alone. Clips carry
 * nothing but a length, and `pass` moves the time on and ticks the director, which is when ends
 * are noticed. The whole test is one sequence, so each expectation depends on the time spent
 * before it.
 */
import { expect, test } from 'vitest'
import { AudioClip, audio, clock, director } from '#engine'

let now = 1000
clock.now = () => now
const pass = (ms: number) => {
  now += ms
  director.tick()
}
const clip = (seconds: number) => Object.assign(new AudioClip('c', 'c'), { seconds })

test('music plays on, pauses and is replaced; sounds end after their length unless stopped', () => {
  audio.playMusic(clip(3), true)
  const ended: string[] = []
  const long = audio.playEffect(clip(2), () => ended.push('long'))
  const cut = audio.playEffect(clip(1), () => ended.push('cut'))
  const empty = audio.playEffect(clip(0), () => ended.push('empty'))
  // Even a clip of length 0 counts as playing until the next tick, so its end is not called from
  // within `playEffect`.
  expect([long, cut, empty].map(id => audio.isPlaying(id))).toEqual([true, true, true])
  audio.stopEffect(cut)
  pass(1500)
  // `cut` would have been over after 1 s, but a stopped sound does not call its end; `long` has
  // half a second to go.
  expect(ended).toEqual(['empty'])
  pass(3000)
  // 4.5 s have passed: the sound of 2 s is over, while the looping music of 3 s plays on past its
  // length.
  expect([ended, audio.isPlaying(long), audio.musicPlaying]).toEqual([['empty', 'long'], false, true])
  audio.pauseMusic()
  expect(audio.musicPlaying).toBe(false)
  audio.playMusic(clip(1), false)
  pass(900)
  audio.pauseMusic()
  // Time spent paused does not count. 900 of 1000 ms are played, so 100 remain after resuming and
  // the last 200 use them up.
  pass(900)
  audio.resumeMusic()
  expect(audio.musicPlaying).toBe(true)
  pass(200)
  expect(audio.musicPlaying).toBe(false)
})
