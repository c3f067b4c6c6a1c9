/*
 * Measures how far the device's safe-area insets reach into the canvas and answers SafeArea.query
 * with the rest, in world units. An invisible element with those insets is compared with the
 * canvas when either changes size; the shares are stored, so a query measures nothing.
 */
import { SafeArea } from '../components/safe-area'
import { director } from '../core/director'

const edges = ['top', 'right', 'bottom', 'left'].map(edge => `env(safe-area-inset-${edge}, 0px)`)

/** Keeps windows off the notch and the home line, where they reach into the canvas. */
export function heedSafeArea(canvas: HTMLCanvasElement): void {
  const free = document.createElement('div')
  free.style.cssText = `position:fixed;inset:${edges.join(' ')};visibility:hidden;pointer-events:none`
  document.body.append(free)
  /** Covered shares of the canvas. */
  const covered = { left: 0, right: 0, top: 0, bottom: 0 }
  const measure = () => {
    const all = canvas.getBoundingClientRect()
    const rest = free.getBoundingClientRect()
    // A canvas edge that lies inside the free area gives a negative distance, which counts as 0.
    const share = (pixels: number, of: number) => Math.max(0, pixels) / (of || 1)
    covered.left = share(rest.left - all.left, all.width)
    covered.right = share(all.right - rest.right, all.width)
    covered.top = share(rest.top - all.top, all.height)
    covered.bottom = share(all.bottom - rest.bottom, all.height)
  }
  const observer = new ResizeObserver(measure)
  observer.observe(canvas)
  observer.observe(free)
  // If the free area starts 40 pixels into a canvas 800 wide, left is 0.05, and in a scene 1280
  // wide x becomes 64.
  SafeArea.query = () => {
    const { width, height } = director.scene
    const { left, right, top, bottom } = covered
    return {
      x: left * width,
      y: bottom * height,
      width: (1 - left - right) * width,
      height: (1 - top - bottom) * height,
    }
  }
}
