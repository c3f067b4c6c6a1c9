import type { ItemData } from '#game/base/data/bag/ItemData'
import type { ItemRecord } from '#game/base/data/bag/records'
import type { ChatParams } from '#game/base/data/chat/records'
import type { MsgCliNotice, MsgSrvCommon, MsgSrvNotice } from '#game/base/msg/MsgDef'
import type { Cost } from '#game/base/util/cell/costs'
import type { TextParam } from '#game/base/util/tool/LangTool'

export interface ToastRequest {
  text: string
}

/** Fills a marker of a message box's text; type 0 is an item. */
export interface BoxParam {
  type: number
  data?: ItemRecord | ItemData
}

/** Any function will do: it is called with the request's `args`. */
type Answer = (args: never) => unknown

/** A question to the player. */
export interface MsgBoxRequest {
  /** Rich text; the markers "param0", "param1" … are filled by `params`. */
  text: string
  params?: readonly BoxParam[]
  title?: string
  /** 1: yes and no; any other: yes alone. */
  type?: number
  yesText?: string
  noText?: string
  /** Shown within the yes button, before `yesText`. */
  yesCost?: Cost
  /** Seconds until yes can be pressed. */
  yesDelay?: number
  rewards?: string | readonly ItemRecord[]
  /** Names the question: once the player ticks "不再提示", it counts as answered with yes for the rest of the run. */
  notAgain?: string
  /** Nothing goes on until it is answered: it stands in front of guides and masks, too. */
  urgent?: boolean
  /** A touch beside the box closes it without an answer. */
  bgClose?: boolean
  yesCallback?: Answer
  noCallback?: Answer
  /** Receiver and argument of both callbacks. */
  caller?: object
  args?: unknown
}

export interface RewardRequest {
  title?: string | number
  /** Item kind to the uids of items that are in the bag already. */
  instanceMap?: Readonly<Record<number, readonly string[]>>
  reward?: { items?: readonly ItemRecord[] }
  res?: { items?: readonly ItemRecord[] }
}

export interface BulletinRecord {
  /** In the format of chat texts. */
  content?: string
  /** Row of the system notices; 0 is none. */
  contentId?: number
  paramList?: ChatParams
}

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [MsgCliNotice.Toast]: ToastRequest
    [MsgCliNotice.MsgBox]: MsgBoxRequest
    [MsgCliNotice.Bulletin]: BulletinRecord
    [MsgCliNotice.RwdClose]: null
    [MsgSrvNotice.ToastRec]: { contentId?: number; paramList?: TextParam[] }
    [MsgSrvNotice.RwdRec]: RewardRequest
    [MsgSrvNotice.BulletinRec]: BulletinRecord
    [MsgSrvNotice.ShortageRec]: { item: ItemRecord }
    [MsgSrvCommon.HeartbeatReq]: null
  }
}
