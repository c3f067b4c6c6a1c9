import type { EditBox, EditBoxHost } from '../components/edit-box'
import { director } from '../core/director'
import { cssFont } from '../text/css-font'

type Field = HTMLInputElement | HTMLTextAreaElement

let field: Field | null = null

/**
 * Boxes that the browser's password store knows have their field from the start, in a form of the page. It can't be seen
 * or touched until the player types in it: windows may lie over it. `page.css` shows what the browser filled in.
 */
const kept = new Map<EditBox, HTMLInputElement>()
const form = typeof document === 'undefined' ? null : document.createElement('form')
form?.addEventListener('submit', event => event.preventDefault())

const OF_INPUT_METHOD = 229

/** Writes what the box made of the text, and leaves the caret between the letters where it stood. */
function rewrite(own: Field, text: string): void {
  const focused = document.activeElement === own
  const caret = own.selectionStart ?? own.value.length
  const behind = own.value.slice(caret)
  own.value = text
  if (!focused) return
  const place = text.endsWith(behind) ? text.length - behind.length : Math.min(caret, text.length)
  own.setSelectionRange(place, place)
}

function make(box: EditBox): Field {
  const made = document.createElement(box.multiline ? 'textarea' : 'input')
  if (made instanceof HTMLInputElement) made.type = box.password ? 'password' : 'text'
  if (box.maxLength > 0) made.maxLength = box.maxLength
  const read = () => box.type(made.value)
  // Letters that an input method still puts together are no text yet.
  made.addEventListener('input', event => (event as InputEvent).isComposing || read())
  made.addEventListener('compositionend', read)
  made.addEventListener('keydown', event => {
    const { key, isComposing, keyCode, shiftKey } = event as KeyboardEvent
    // The key that ends a composition belongs to the input method. Safari tells it by the number alone.
    if (isComposing || keyCode === OF_INPUT_METHOD) return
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
  return made
}

const fieldOf = (box: EditBox): Field | null => kept.get(box) ?? (box.editing ? field : null)

/** Lays a field of the page over an edit box while the player types in it. */
export const pageTyping: EditBoxHost = {
  open(box) {
    const made = kept.get(box) ?? make(box)
    field = made
    made.value = box.string
    made.placeholder = box.placeholder
    place(made, box)
    if (!made.isConnected) document.body.append(made)
    showLabels(box, false)
    // The touch that opened the box would otherwise give the focus back to the canvas.
    setTimeout(() => made.focus())
  },
  follow(box) {
    const own = fieldOf(box)
    if (own) place(own, box)
  },
  changed(box) {
    const own = fieldOf(box)
    if (own && own.value !== box.string) rewrite(own, box.string)
  },
  close(box) {
    const old = field
    field = null
    if (kept.has(box)) old?.blur()
    else old?.remove()
    showLabels(box, true)
  },
  appeared(box) {
    const made = make(box) as HTMLInputElement
    made.name = made.autocomplete = box.autocomplete
    made.value = box.string
    // Filled in by the browser, which tells it at the first touch of the page.
    made.addEventListener('change', () => {
      if (!box.editing) box.string = made.value
      made.classList.add('read')
    })
    kept.set(box, made)
    form!.append(made)
    document.body.append(form!)
    place(made, box)
  },
  left(box) {
    kept.get(box)?.remove()
    kept.delete(box)
    // A form that goes after its login tells the browser to offer to remember it.
    if (!kept.size) form!.remove()
  },
}

function showLabels(box: EditBox, shown: boolean): void {
  for (const label of [box.label, box.placeholderLabel]) if (label?.isValid) label.node.opacity = shown ? 255 : 0
}

/** Where each field was put last. */
const places = new WeakMap<Field, string>()

function place(element: Field, box: EditBox): void {
  const area = (document.querySelector('canvas') ?? document.body).getBoundingClientRect()
  const { scene } = director
  const scale = area.width / scene.width
  const { label } = box
  const { x, y, width, height } = (label?.node ?? box.node).worldBox()
  const now = [area.left, area.top, scale, scene.height, x, y, width, height].join()
  if (places.get(element) === now) return
  places.set(element, now)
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
