/*
 * Shows videos and web pages as page elements fixed over the canvas. Both hosts create an element
 * and hand it to lay, which appends it to the body and returns the functions that position and
 * remove it. Only place sets the position, so it has to be called again when the box or the canvas
 * moves.
 */
import { director } from '../core/director'
import type { Rect } from '../core/node'
import type { Overlay, VideoHost, VideoOverlay, WebViewHost } from './overlays'

/** Puts an element of the page above the canvas. */
function lay(element: HTMLElement): Overlay {
  Object.assign(element.style, { position: 'fixed', border: '0', zIndex: '10' })
  document.body.append(element)
  return {
    place({ x, y, width, height }: Rect) {
      const area = (document.querySelector('canvas') ?? document.body).getBoundingClientRect()
      const { scene } = director
      const across = area.width / scene.width
      const down = area.height / scene.height
      element.style.left = `${area.left + x * across}px`
      // World y counts up from the bottom edge, page pixels down from the top: in a scene 640
      // high, a box at y 100 and 40 high begins 500 units below the canvas's upper edge.
      element.style.top = `${area.top + (scene.height - y - height) * down}px`
      element.style.width = `${width * across}px`
      element.style.height = `${height * down}px`
    },
    close: () => element.remove(),
  }
}

export const pageVideo: VideoHost = {
  open(address, events): VideoOverlay {
    const video = document.createElement('video')
    video.playsInline = true
    video.src = address
    video.onclick = () => events.clicked()
    video.onended = video.onerror = () => events.completed()
    const { place, close } = lay(video)
    return {
      place,
      close() {
        video.pause()
        // The close that lay returned, not this method again.
        close()
      },
      get time() {
        return video.currentTime
      },
      get volume() {
        return video.volume
      },
      set volume(value) {
        // The element accepts 0 to 1 and throws for anything outside.
        video.volume = value
      },
      play() {
        // A browser may refuse to play before the first touch. Closing the video ends here too, to no effect.
        video.play().catch(() => events.completed())
      },
    }
  },
}

export const pageWebView: WebViewHost = {
  open(address) {
    const frame = document.createElement('iframe')
    frame.src = address
    return lay(frame)
  },
}
