import { EditBox } from './components/edit-box'
import { director } from './core/director'
import type { Point } from './core/node'
import { heedSafeArea } from './host/page-safe-area'
import { pageTyping } from './host/page-typing'
import { Stage } from './render/stage'
import { screen } from './screen'
import { declareFonts } from './text/css-font'
import { input } from './touch/input'

const FRAME = 1000 / 60
const HIDDEN_FRAME = 10000
/** More device pixels than this for each design unit cost time and show nothing. */
const FINEST = 4 / 3

/** Pixels in what a mouse wheel counts: pixels, lines or pages. */
const wheelUnits = [1, 40, 600]

/** Runs the engine in a page: draws the scene into the host element, feeds touches and keys in, and starts the frames. */
export async function startBrowser(host: HTMLElement = document.body): Promise<void> {
  const canvas = document.createElement('canvas')
  canvas.style.cssText = 'display:block;width:100%;height:100%;touch-action:none;outline:none'
  host.append(canvas)
  declareFonts()
  const stage = new Stage()
  const pixels = () => {
    const { clientWidth, clientHeight } = canvas
    screen.fit(clientWidth, clientHeight)
    const scale = Math.min(devicePixelRatio, (screen.width * FINEST) / (clientWidth || 1))
    return [Math.max(1, Math.round(clientWidth * scale)), Math.max(1, Math.round(clientHeight * scale))] as const
  }
  await stage.start(canvas, ...pixels())
  screen.snapshot = (scale, blur) => stage.snapshot(scale, blur)
  new ResizeObserver(() => {
    stage.resize(...pixels())
    // A canvas loses its picture with its size, and the page is shown before the next frame is drawn.
    director.arrange(0)
    stage.draw()
  }).observe(canvas)
  heedSafeArea(canvas)
  director.draw = () => stage.draw()
  EditBox.host = pageTyping
  listen(canvas)
  if (!director.scene.activeInHierarchy) director.scene.enterScene()
  runFrames()
}

/** At most 60 frames a second: some motion counts frames. */
function runFrames(): void {
  let due = 0
  const frame = (time: number) => {
    requestAnimationFrame(frame)
    if (time < due - 1) return
    due = Math.max(due + FRAME, time)
    director.tick()
  }
  requestAnimationFrame(frame)
  // Browsers draw no frames of a hidden page. Its heart must beat on, or the server takes the player for gone.
  setInterval(() => document.hidden && director.tick(), HIDDEN_FRAME)
}

function listen(canvas: HTMLCanvasElement): void {
  const place = (event: MouseEvent): Point => {
    const area = canvas.getBoundingClientRect()
    return {
      x: ((event.clientX - area.left) / area.width) * screen.width,
      y: (1 - (event.clientY - area.top) / area.height) * screen.height,
    }
  }
  canvas.addEventListener('pointerdown', event => {
    if (event.button !== 0) return
    canvas.setPointerCapture(event.pointerId)
    input.down(event.pointerId, place(event))
  })
  canvas.addEventListener('pointermove', event => input.move(event.pointerId, place(event)))
  canvas.addEventListener('pointerup', event => input.up(event.pointerId, place(event)))
  canvas.addEventListener('pointercancel', event => input.cancel(event.pointerId))
  canvas.addEventListener(
    'wheel',
    event => {
      // With the control key it changes the size of the page.
      if (event.ctrlKey) return
      event.preventDefault()
      const unit = wheelUnits[event.deltaMode]! * (screen.width / (canvas.clientWidth || 1))
      input.wheel(place(event), event.deltaX * unit, event.deltaY * unit)
    },
    { passive: false },
  )
  canvas.addEventListener('contextmenu', event => event.preventDefault())
  const typing = (event: KeyboardEvent) => event.target instanceof HTMLElement && 'value' in event.target
  addEventListener('keydown', event => {
    if (!event.repeat && !typing(event)) input.keyDown(event.key)
  })
  addEventListener('keyup', event => {
    if (!typing(event)) input.keyUp(event.key)
  })
  addEventListener('blur', () => input.leavePage())
}
