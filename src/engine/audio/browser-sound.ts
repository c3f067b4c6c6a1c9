import { Howl, Howler } from 'howler'
import type { AudioClip } from '../assets/asset'
import { setTimer } from '../core/timers'
import type { SoundOutput, Voice } from './audio'
import { silence } from './silent-sound'

/** Opened clips by address; they live as long as their asset. */
const howls = new Map<string, Howl>()
const broken = new Set<string>()

function open(clip: AudioClip): Howl {
  const known = howls.get(clip.url)
  if (known) return known
  const howl = new Howl({ src: [clip.url] })
  howls.set(clip.url, howl)
  clip.onRelease = () => {
    howls.delete(clip.url)
    // The callback that released the clip may still run within the player.
    setTimer(() => howl.unload(), 0)
  }
  return howl
}

/** Browsers hold sound back until the first touch. */
function heldBack(): boolean {
  // Else a long silence would look the same. Asking for the volume makes the player open its output.
  Howler.autoSuspend = false
  Howler.volume()
  return Howler.ctx?.state === 'suspended'
}

/** Nothing sounds before the first touch, and opening the output takes long: it must not hold up what is touched first. */
const untouched = () => navigator.userActivation?.hasBeenActive === false

const touches = ['pointerdown', 'pointerup', 'keydown']

/** Nothing sounds while the page is hidden. Phones may stop the sound by themselves, and allow it again at a touch only. */
function followPage(): void {
  if (document.hidden) void Howler.ctx?.suspend()
  else Howler.ctx?.resume().catch(() => {})
}

if (typeof document !== 'undefined') {
  document.addEventListener('visibilitychange', followPage)
  for (const touch of touches) addEventListener(touch, followPage)
}

/** A sound that begins as soon as the player has touched the page. */
function onceTouched(start: (volume: number) => Voice, volume: number): Voice {
  let voice: Voice | null = null
  let paused = false
  const leave = () => {
    for (const touch of touches) removeEventListener(touch, begin)
  }
  const begin = () => {
    if (untouched()) return
    leave()
    voice = start(volume)
    if (paused) voice.pause()
  }
  for (const touch of touches) addEventListener(touch, begin)
  return {
    setVolume: to => {
      volume = to
      voice?.setVolume(to)
    },
    pause: () => {
      paused = true
      voice?.pause()
    },
    resume: () => {
      paused = false
      voice?.resume()
    },
    stop: () => {
      leave()
      voice?.stop()
    },
  }
}

/** Plays through the browser. What it holds back is made up for if it is music; other sounds are left out. */
export const browserSound: SoundOutput = {
  play(clip, options) {
    if (untouched()) {
      if (!options.canWait) return silence(clip.seconds, options)
      return onceTouched(volume => browserSound.play(clip, { ...options, volume }), options.volume)
    }
    if (broken.has(clip.url)) return silence(0, options)
    if (heldBack() && !options.canWait) return silence(clip.seconds, options)
    const howl = open(clip)
    // Without the name of the whole clip the player would take up a paused sound of the same clip.
    const id = howl.play('__default')
    howl.volume(options.volume, id)
    howl.loop(options.loop, id)
    let over = false
    const leave = () => {
      over = true
      howl.off('end', end, id)
      howl.off('playerror', fail, id)
      howl.off('loaderror', miss)
    }
    const end = () => {
      if (over || options.loop) return
      leave()
      options.ended()
    }
    const fail = (_: number, reason: unknown) => {
      if (over) return
      if (!broken.has(clip.url)) console.warn(`sound '${clip.path}' cannot be played: ${reason}`)
      broken.add(clip.url)
      leave()
      options.ended()
    }
    howl.on('end', end, id)
    /** It may come the next time. */
    const miss = () => {
      if (over) return
      console.warn(`sound '${clip.path}' cannot be loaded`)
      if (howls.get(clip.url) === howl) howls.delete(clip.url)
      setTimer(() => howl.unload(), 0)
      leave()
      options.ended()
    }
    howl.on('playerror', fail, id)
    howl.on('loaderror', miss)
    return {
      setVolume: volume => void howl.volume(volume, id),
      pause: () => void howl.pause(id),
      resume: () => {
        if (!over && !howl.playing(id)) howl.play(id)
      },
      stop: () => {
        if (over) return
        leave()
        howl.stop(id)
      },
    }
  },
}
