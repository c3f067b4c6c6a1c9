import { SpriteFrame } from './assets/asset'
import { director } from './core/director'
import { Listeners } from './core/events'

const WIDTH = 1080
const HEIGHT = 1920

/** The visible area in design units. */
class Screen {
  width = WIDTH
  height = HEIGHT
  private readonly listeners = new Listeners()
  /** Takes a picture of what is shown, for blurred backgrounds; `blur` in pixels of that picture. Its memory goes with the frame. */
  snapshot: (scale: number, blur: number) => SpriteFrame = scale => {
    const frame = new SpriteFrame('', 'snapshot')
    frame.width = Math.ceil(this.width * scale)
    frame.height = Math.ceil(this.height * scale)
    return frame
  }

  /** Fits the design into a frame of any size: narrow ones show its full width and more height, wide ones its full height and more width. */
  fit(frameWidth: number, frameHeight: number): void {
    if (!(frameWidth > 0 && frameHeight > 0)) return
    const tall = frameHeight / frameWidth > HEIGHT / WIDTH
    this.width = tall ? WIDTH : Math.round((HEIGHT * frameWidth) / frameHeight)
    this.height = tall ? Math.round((WIDTH * frameHeight) / frameWidth) : HEIGHT
    director.scene.setSize(this.width, this.height)
    this.listeners.send('resize', [])
  }

  on(type: 'resize', fn: () => void, receiver?: unknown): void {
    this.listeners.add(type, fn, receiver)
  }

  off(type: 'resize', fn: () => void, receiver?: unknown): void {
    this.listeners.remove(type, fn, receiver)
  }
}

export const screen = new Screen()
