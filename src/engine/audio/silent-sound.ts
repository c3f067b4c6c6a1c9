/*
 * Stands in for a playing sound with one timer, which pausing stops and resuming starts again for
 * the time left.
 */
import { clock } from '../clock'
import { clearTimer, setTimer } from '../core/timers'
import type { SoundOptions, SoundOutput, Voice } from './audio'

/** Plays nothing, but ends after a time on the client's clock. */
export function silence(seconds: number, { loop, ended }: Pick<SoundOptions, 'loop' | 'ended'>): Voice {
  // With 0 seconds, as for a clip that cannot be played, even a loop reports its end.
  const endless = loop && seconds > 0
  let left = seconds * 1000
  let since = 0
  let timer = 0
  const resume = () => {
    if (endless || timer) return
    since = clock.now()
    timer = setTimer(ended, left)
  }
  const pause = () => {
    if (!timer) return
    // 3000 ms paused after 1000 leave 2000 for the next resume.
    left -= clock.now() - since
    clearTimer(timer)
    timer = 0
  }
  resume()
  return { setVolume: () => {}, pause, resume, stop: pause }
}

export const silentSound: SoundOutput = { play: (clip, options) => silence(clip.seconds, options) }
