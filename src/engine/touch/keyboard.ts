/*
 * Turns presses and releases reported by key name into events for listeners, through one shared
 * `keyboard`. The set of held keys changes before the event goes out. Pressing Shift therefore
 * sends `shift: true`, and releasing it sends `shift: false`.
 */
import { Listeners } from '../core/events'
import { guarded } from '../errors'

export interface KeyEvent {
  /** As browsers name it, single letters in upper case. */
  key: string
  shift: boolean
  ctrl: boolean
}

class Keyboard {
  private listeners = new Listeners()
  private held = new Set<string>()

  on(type: 'keydown' | 'keyup', fn: (event: KeyEvent) => void, receiver?: unknown): void {
    this.listeners.add(type, fn, receiver)
  }

  off(type: 'keydown' | 'keyup', fn?: (event: KeyEvent) => void, receiver?: unknown): void {
    this.listeners.remove(type, fn, receiver)
  }

  press(key: string): void {
    // `press` and `release` must name keys alike: 'a' and 'A' are one entry, so letting go of
    // Shift before the letter leaves nothing held.
    key = nameOf(key)
    this.held.add(key)
    this.send('keydown', key)
  }

  release(key: string): void {
    key = nameOf(key)
    this.held.delete(key)
    this.send('keyup', key)
  }

  /** Forgets held keys without an event. */
  releaseAll(): void {
    this.held.clear()
  }

  private send(type: string, key: string): void {
    const event: KeyEvent = { key, shift: this.held.has('Shift'), ctrl: this.held.has('Control') }
    guarded(`${type} ${key}`, () => this.listeners.send(type, [event]))
  }
}

const nameOf = (key: string) => (key.length === 1 ? key.toUpperCase() : key)

export const keyboard = new Keyboard()
