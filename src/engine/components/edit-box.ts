import { Node } from '../core/node'
import { TouchArea } from '../touch/area'
import { TouchType } from '../touch/event'
import { Label } from './label'

/** Whatever the player types with: a page's input field, a phone's keyboard, a test. It reads the box's fields. */
export interface EditBoxHost {
  /** The player begins to type. The host calls the box's `type`, `enter`, `tab` and `blur`. */
  open(box: EditBox): void
  close(box: EditBox): void
  /** Code changed the text while the player types. */
  changed?(box: EditBox): void
  /** Runs each frame while there may be a field for the box: it follows wherever the box goes. */
  follow?(box: EditBox): void
  /** A box with `autocomplete` is on the screen: what the browser remembers for it can be filled in. */
  appeared?(box: EditBox): void
  left?(box: EditBox): void
}

/**
 * A text that the player can edit. Sends 'editing-began', 'text-changed', 'editing-return', 'editing-tab' and
 * 'editing-ended' with this component; text set by code sends nothing.
 */
export class EditBox extends TouchArea {
  static host: EditBoxHost | null = null
  /** The box in which the player types. */
  static focused: EditBox | null = null
  multiline = false
  /** What the browser's own password store keeps of this box. */
  autocomplete: '' | 'username' | 'current-password' = ''
  private _string = ''
  private _placeholder = ''
  private _maxLength = 0
  private _password = false
  private _label: Label | null = null
  private _placeholderLabel: Label | null = null

  get string() {
    return this._string
  }
  set string(text: string) {
    this.write(text)
    if (this.editing || this.autocomplete) EditBox.host?.changed?.(this)
  }
  get placeholder() {
    return this._placeholder
  }
  set placeholder(text: string) {
    this._placeholder = text
    this.show()
  }
  /** The most characters the box holds; 0: no limit. */
  get maxLength() {
    return this._maxLength
  }
  set maxLength(count: number) {
    this._maxLength = count
    this.string = this._string
  }
  /** Shows dots in place of the text. */
  get password() {
    return this._password
  }
  set password(value: boolean) {
    this._password = value
    this.show()
  }
  /** Shows the text; a box without one makes its own when it loads. */
  get label() {
    return this._label
  }
  set label(label: Label | null) {
    this._label = label
    this.show()
  }
  get placeholderLabel() {
    return this._placeholderLabel
  }
  set placeholderLabel(label: Label | null) {
    this._placeholderLabel = label
    this.show()
  }

  get editing(): boolean {
    return EditBox.focused === this
  }

  designedKeys(): readonly string[] {
    return ['multiline', 'autocomplete', 'maxLength', 'string', 'placeholder', 'password', 'label', 'placeholderLabel']
  }

  onLoad(): void {
    this._label ??= this.makeLabel('text', '#333333')
    this._placeholderLabel ??= this.makeLabel('placeholder', '#999999')
    this.show()
    this.node.on(TouchType.End, this.tapped, this)
  }

  private makeLabel(name: string, color: string): Label {
    const node = new Node(name)
    node.color = color
    node.setSize(this.node.width, this.node.height)
    node.setPosition(this.node.width * (0.5 - this.node.anchorX), this.node.height * (0.5 - this.node.anchorY))
    const verticalAlign = this.multiline ? 'top' : 'center'
    this.node.addChild(node)
    return node.addComponent(Label, { overflow: 'clamp', align: 'left', verticalAlign })
  }

  onEnable(): void {
    if (this.autocomplete) EditBox.host?.appeared?.(this)
  }

  onDisable(): void {
    this.blur()
    if (this.autocomplete) EditBox.host?.left?.(this)
  }

  update(): void {
    if (this.editing || this.autocomplete) EditBox.host?.follow?.(this)
  }

  private tapped(): void {
    if (!this.enabled) return
    // A page that was in the background never gave its field the keys: touches would have gone to the field itself.
    this.blur()
    this.focus()
  }

  focus(): void {
    if (this.editing || !this.running) return
    EditBox.focused?.blur()
    EditBox.focused = this
    EditBox.host?.open(this)
    this.node.emit('editing-began', this)
  }

  blur(): void {
    if (!this.editing) return
    EditBox.focused = null
    EditBox.host?.close(this)
    this.node.emit('editing-ended', this)
  }

  /** The player changed the whole text to this. */
  type(text: string): void {
    if (!this.editing) return
    const before = this._string
    this.write(text)
    if (this._string !== text) EditBox.host?.changed?.(this)
    if (this._string !== before) this.node.emit('text-changed', this)
  }

  /** The player pressed the return key. */
  enter(): void {
    if (!this.editing) return
    this.node.emit('editing-return', this)
    this.blur()
  }

  /** The player pressed the tab key, `back` with shift. */
  tab(back: boolean): void {
    if (this.editing) this.node.emit('editing-tab', this, back)
  }

  private write(text: string): void {
    text = String(text ?? '')
    if (!this.multiline) text = text.replace(/[\r\n]+/g, ' ')
    if (this._maxLength > 0 && text.length > this._maxLength) text = [...text].slice(0, this._maxLength).join('')
    this._string = text
    this.show()
  }

  private show(): void {
    if (this._label) this._label.string = this._password ? '●'.repeat([...this._string].length) : this._string
    if (!this._placeholderLabel) return
    this._placeholderLabel.string = this._placeholder
    this._placeholderLabel.node.active = this._string === ''
  }
}
