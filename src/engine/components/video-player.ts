/*
 * Plays a video in an overlay opened by the host and passes its callbacks on as node events. The
 * volume is kept here, so the next overlay starts with it.
 */
import { setTimer } from '../core/timers'
import { host } from '../host/host'
import type { VideoOverlay } from '../host/overlays'
import { OverlayComponent } from './overlay-component'

/** Sent by the node of a video. A video that cannot be shown completes at once. */
export const VideoEvent = { Clicked: 'video-clicked', Completed: 'video-completed', Stopped: 'video-stopped' } as const

export class VideoPlayer extends OverlayComponent<VideoOverlay> {
  address = ''
  private _volume = 1

  get volume() {
    return this._volume
  }
  /** 0 to 1. */
  set volume(value: number) {
    this._volume = value
    if (this.overlay) this.overlay.volume = value
  }

  /** Seconds played. */
  get playTime(): number {
    return this.overlay?.time ?? 0
  }

  play(): void {
    let shown: VideoOverlay | null = null
    const end = () => {
      // An end from an overlay since replaced is ignored; when none could be opened, both are null
      // and the end counts.
      if (this.overlay !== shown || !this.node.isValid) return
      this.show(null)
      this.node.emit(VideoEvent.Completed)
    }
    shown =
      (this.address &&
        host.video?.open(this.address, { clicked: () => this.node.emit(VideoEvent.Clicked), completed: end })) ||
      null
    this.show(shown)
    // By timer, so that the event comes after `play` has returned and its caller can still add a
    // listener.
    if (!shown) setTimer(end, 0)
    else {
      shown.volume = this._volume
      shown.play()
    }
  }

  stop(): void {
    if (!this.overlay) return
    this.show(null)
    this.node.emit(VideoEvent.Stopped)
  }
}
