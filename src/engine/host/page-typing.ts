import { EditBox, type EditBoxHost } from '../components/edit-box'
import { director } from '../core/director'
import { cssFont } from '../text/css-font'

type Field = HTMLInputElement | HTMLTextAreaElement

let field: Field | null = null

/** Lays a field of the page over an edit box while the player types in it. */
export const pageTyping: EditBoxHost = {
  open(box) {
    const made = document.createElement(box.multiline ? 'textarea' : 'input')
    field = made
    if (made instanceof HTMLInputElement) made.type = box.password ? 'password' : 'text'
    made.value = box.string
    made.placeholder = box.placeholder
    place(made, box)
    const read = () => box.type(made.value)
    // Letters that an input method still puts together are no text yet.
    made.addEventListener('input', event => (event as InputEvent).isComposing || read())
    made.addEventListener('compositionend', read)
    made.addEventListener('keydown', event => {
      const { key, isComposing, shiftKey } = event as KeyboardEvent
      if (isComposing) return
      if (key === 'Enter' && !box.multiline) box.enter()
      else if (key === 'Escape') box.blur()
      else if (key === 'Tab') {
        // The page's own order of fields knows nothing of the boxes.
        event.preventDefault()
        box.tab(shiftKey)
        field?.focus()
      }
    })
    made.addEventListener('blur', () => box.blur())
    document.body.append(made)
    addEventListener('resize', follow)
    showLabels(box, false)
    // The touch that opened the box would otherwise give the focus back to the canvas.
    setTimeout(() => made.focus())
  },
  changed(box) {
    if (field && field.value !== box.string) field.value = box.string
  },
  close(box) {
    const old = field
    field = null
    removeEventListener('resize', follow)
    old?.remove()
    showLabels(box, true)
  },
}

/** The box has its new place a moment after the page. */
function follow(): void {
  setTimeout(() => {
    if (field && EditBox.focused) place(field, EditBox.focused)
  }, 100)
}

function showLabels(box: EditBox, shown: boolean): void {
  for (const label of [box.label, box.placeholderLabel]) if (label?.isValid) label.node.opacity = shown ? 255 : 0
}

function place(element: Field, box: EditBox): void {
  const area = (document.querySelector('canvas') ?? document.body).getBoundingClientRect()
  const { scene } = director
  const scale = area.width / scene.width
  const { label } = box
  const { x, y, width, height } = (label?.node ?? box.node).worldBox()
  Object.assign(element.style, {
    position: 'fixed',
    left: `${area.left + x * scale}px`,
    top: `${area.top + (scene.height - y - height) * scale}px`,
    width: `${width * scale}px`,
    height: `${height * scale}px`,
    font: cssFont(label?.font ?? 'sans', (label?.fontSize ?? 32) * scale),
    color: label?.node.color ?? '#000000',
    textAlign: label?.align ?? 'left',
    zIndex: '10',
    margin: '0',
    padding: '0',
    border: '0',
    outline: 'none',
    resize: 'none',
    background: 'transparent',
  })
}
