import { TimerTool } from '#game/base/util/TimerTool'

/** Seconds without a word after which a server that was asked something is asked for a sign of life. */
const DOUBT = 5
/** Seconds after which it is not there any more. */
const GONE = 20
/** At the start of play it has more to do. */
const GONE_AT_START = 30

interface Wishes {
  askForSign(): void
  giveUp(): void
}

/**
 * Notices a server that fell silent although the connection never ended. Whatever comes from it proves that it is there.
 * Seconds are counted by frames: hardly any passes while the page is hidden, the device sleeps or the client is busy.
 */
export class ServerWatch {
  /** The server still tells the role's data: it must go on, whatever came already. */
  starting = false
  private asked = false
  private silence = 0

  constructor(private readonly wishes: Wishes) {
    TimerTool.loop(1000, this, this.tick)
  }

  /** A request left. */
  sent(): void {
    this.asked = true
  }

  heard(): void {
    this.asked = false
    this.silence = 0
  }

  /** There is no connection to watch. */
  rest(): void {
    this.heard()
    this.starting = false
  }

  private tick(): void {
    if (!this.asked && !this.starting) return
    this.silence++
    if (this.silence >= (this.starting ? GONE_AT_START : GONE)) this.wishes.giveUp()
    else if (this.silence === DOUBT && !this.starting) this.wishes.askForSign()
  }
}
