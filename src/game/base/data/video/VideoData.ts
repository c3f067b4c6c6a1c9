import { clock } from '#engine'

const SHARE_PAUSE_MS = 30000

/** What the player likes among the replays, and when one was last shared. */
export class VideoData {
  admireUids: string[] = []
  /** On the device's clock. */
  lastShareTime = 0

  checkIsAdmire(uid: string): boolean {
    return this.admireUids.includes(uid)
  }

  /** Whether enough time has passed to share again; a yes begins the next wait. */
  checkCanShare(): boolean {
    const now = clock.now()
    if (now - this.lastShareTime <= SHARE_PAUSE_MS) return false
    this.lastShareTime = now
    return true
  }
}
