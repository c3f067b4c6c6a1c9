import { AudioClip, audio, stopTweens, tween } from '#engine'
import { Game } from '#game/Game'
import { TimerTool } from './TimerTool'
import { MathTool } from './tool/MathTool'

/** Interface sounds that stay loaded once they have been heard. */
export const soundType = {
  btn_base: 'btn_base',
  btn_close: 'btn_close',
  btn_coin: 'btn_coin',
  btn_box: 'btn_box',
  btn_page: 'btn_page',
  btn_battle: 'btn_battle',
  btn_hall: 'btn_hall',
  open_gongxihuode: 'open_gongxihuode',
  open_zhanlitisheng: 'open_zhanlitisheng',
  open_beibao: 'open_beibao',
} as const

const QUIET = 0.2
/** Requests that follow each other within this time (one window closes, another opens) change the music once. */
const SETTLE_MS = 50

/** Everything that sounds: the music of the topmost request, interface and battle sounds, voices. */
export class MusicTool {
  /** Who asked for which music; the last entry plays. */
  private static musicList: { url: string; key: string }[] = []
  private static currentUrl = ''
  private static musicClip: AudioClip | null = null
  /** Loads of music are numbered: one that ends after a newer one has ended comes too late. */
  private static lastLoad = 0
  private static lastEnded = 0
  private static fadingOut = false
  private static soundList = new Map<string, AudioClip>()
  /** Battle sounds now playing or loading. */
  private static soundDefList = new Set<string>()
  private static voiceAudioID = 0
  private static releaseVoice: (() => void) | null = null
  private static level = QUIET

  static get musicVolome(): number {
    return MusicTool.level
  }
  static set musicVolome(level: number) {
    MusicTool.level = level
    audio.musicVolume = level
  }

  static playMusic(key: string, name: string): void {
    MusicTool.setUrl(key, name)
    MusicTool.refreshSoon()
  }

  static stopMusic(key: string): void {
    MusicTool.musicList = MusicTool.musicList.filter(entry => entry.key !== key)
    MusicTool.refreshSoon()
  }

  static setMusicActive(on: boolean): void {
    if (on) MusicTool.setResumeMusic()
    else MusicTool.setPauseMusic()
  }

  static setPauseMusic(): void {
    if (audio.musicPlaying) audio.pauseMusic()
  }

  static setResumeMusic(): void {
    if (audio.musicPlaying) return
    MusicTool.currentUrl = ''
    MusicTool.refreshPlayMusic()
    audio.resumeMusic()
  }

  static setUrl(key: string, name: string): void {
    MusicTool.musicList.push({ url: name, key })
  }

  /** An empty list leaves the last music playing. */
  static refreshPlayMusic(): void {
    const top = MusicTool.musicList.at(-1)
    if (top) MusicTool.realPlayMusic(top.url)
  }

  private static refreshSoon(): void {
    TimerTool.once(SETTLE_MS, MusicTool, MusicTool.refreshPlayMusic)
  }

  static realPlayMusic(name: string): void {
    if (name === MusicTool.currentUrl) return
    MusicTool.currentUrl = name
    if (!Game.data.player.musicOn) return
    stopTweens(MusicTool)
    MusicTool.fadingOut = true
    tween(MusicTool)
      .to(MusicTool.musicVolome, { musicVolome: QUIET })
      .call(() => MusicTool.loadMusic(`music/music/${name}`))
      .start()
  }

  private static loadMusic(path: string): void {
    MusicTool.fadingOut = false
    MusicTool.dropMusic()
    const load = ++MusicTool.lastLoad
    Game.res1.load(path, AudioClip, (_error: unknown, clip: AudioClip | null) => {
      const late = load < MusicTool.lastEnded
      MusicTool.lastEnded = Math.max(load, MusicTool.lastEnded)
      if (!clip) {
        console.error(path, '播放音乐失败，路径无效')
        // What played before is gone. The next request is to load anew, for the same music too.
        if (load === MusicTool.lastLoad && !MusicTool.fadingOut) {
          MusicTool.currentUrl = ''
          audio.stopMusic()
        }
        return
      }
      clip.addRef()
      if (late || !Game.data.player.musicOn) {
        clip.decRef()
        return
      }
      MusicTool.dropMusic()
      MusicTool.musicClip = clip
      audio.playMusic(clip, true)
      // The fade before the next music goes on: it loads that music at its end.
      if (MusicTool.fadingOut) return
      stopTweens(MusicTool)
      tween(MusicTool)
        .to(1 - MusicTool.musicVolome, { musicVolome: 1 })
        .start()
    })
  }

  private static dropMusic(): void {
    MusicTool.musicClip?.decRef()
    MusicTool.musicClip = null
  }

  /** An interface sound; the name may hold a subfolder. */
  static playSound(name: string): void {
    if (!Game.data.player.soundOn) return
    const kept = MusicTool.soundList.get(name)
    if (kept) {
      audio.playEffect(kept)
      return
    }
    loadClip(`music/sound/${name}`, '播放音效失败，路径无效', clip => {
      if (!Object.hasOwn(soundType, name)) {
        playOnce(clip)
        return
      }
      if (!MusicTool.soundList.has(name)) MusicTool.soundList.set(name, clip.addRef())
      audio.playEffect(clip)
    })
  }

  /** Battle sounds are recorded for each speed; one copy of each plays at a time. */
  static playZhandouSound(name: string, isVoice = false): void {
    const { player, battle } = Game.data
    if (isVoice ? !player.voiceOn : !player.soundOn || MusicTool.soundDefList.has(name)) return
    const rate = isVoice ? Math.min(battle.playRate, 2) : battle.playRate
    const ended = () => void (isVoice || MusicTool.soundDefList.delete(name))
    if (!isVoice) MusicTool.soundDefList.add(name)
    loadClip(
      `music/zhandouSound_x${rate}/${name}_x${rate}`,
      '播放战斗音效失败，路径无效',
      clip => playOnce(clip, ended),
      ended,
    )
  }

  /** One of several voices, joined by "#". It cuts the voice before it, or is dropped with `noInterrupt`. */
  static playVoice(names: string, noInterrupt = false): void {
    if (!Game.data.player.voiceOn || !names) return
    if (MusicTool.voiceAudioID && audio.isPlaying(MusicTool.voiceAudioID)) {
      if (noInterrupt) return
      audio.stopEffect(MusicTool.voiceAudioID)
      MusicTool.voiceAudioID = 0
      MusicTool.releaseVoice?.()
    }
    const parts = names.split('#')
    const name = parts[MathTool.randomInt(0, parts.length - 1)]!
    loadClip(`music/voice/${name}`, '播放语音失败，路径无效', clip => {
      const { id, release } = playOnce(clip)
      MusicTool.voiceAudioID = id
      MusicTool.releaseVoice = release
    })
  }
}

function loadClip(path: string, failure: string, loaded: (clip: AudioClip) => void, failed?: () => void): void {
  Game.res1.load(path, AudioClip, (_error: unknown, clip: AudioClip | null) => {
    if (clip) {
      loaded(clip)
      return
    }
    console.error(path, failure)
    failed?.()
  })
}

/** Holds the clip until it has ended, or until `release` when it is cut short. */
function playOnce(clip: AudioClip, ended?: () => void): { id: number; release: () => void } {
  clip.addRef()
  let held = true
  const release = () => {
    if (!held) return
    held = false
    clip.decRef()
    ended?.()
  }
  return { id: audio.playEffect(clip, release), release }
}
