/** How a window covers what lies below it. */
export const UIShowType = {
  /** Hides every window below it. */
  FullScreen: 0,
  /** Stands on a blurred picture of the screen and hides the windows below it. */
  BgBlur: 1,
  /** Darkens what lies below it. */
  BgBlack: 2,
  None: 3,
} as const
export type UIShowType = (typeof UIShowType)[keyof typeof UIShowType]

/** How a window comes in. */
export const UITweenType = { None: 0, Scale: 1 } as const
export type UITweenType = (typeof UITweenType)[keyof typeof UITweenType]

/** The layers of windows; any number between them works too. */
export const UIZindex = {
  Preload: 0,
  Login: 1,
  DevLogin: 2,
  City: 3,
  Z0: 1000,
  Z1: 2000,
  /** Popups, dialogs and tips. */
  Z2: 3000,
  BottomBar: 3001,
  TopBar: 3002,
  Battle: 3003,
  CreateRole: 3004,
  Bulletin: 3005,
  MsgBox: 3006,
  Toast: 3007,
  LevelUp: 3008,
  Tip: 3009,
  Stats: 3010,
  InitDataMask: 3011,
} as const

/** For what must be read whatever stands there, even a guide or a mask. */
export const IN_FRONT = UIZindex.InitDataMask + 1

/** First digit: the window closes others when it opens. Second digit: such a window closes it. */
export const UIExclude = { E11: 0, E10: 1, E01: 2, E00: 3 } as const
export type UIExclude = (typeof UIExclude)[keyof typeof UIExclude]

/** Events that nodes of the interface send; the last two go through the message bus. */
export const UIEventType = {
  UIClose: 'uiClose',
  UISelectChange: 'uiSelectChange',
  UIFoldChange: 'uiFoldChange',
  UICellClick: 'uiCellClick',
  UIHoldDownClick: 'uiHoldDownClick',
  UIHoldDown: 'uiHoldDown',
  UISpineAnimation: 'uiSpineAnimation',
  UIManClose: 'uiManClose',
  UIManOpen: 'uiManOpen',
} as const

declare module '#game/base/msg/message' {
  interface MsgBodies {
    [UIEventType.UIManOpen]: { prefab: string }
    [UIEventType.UIManClose]: { prefab: string }
  }
}

/** How the framework treats a window. Read anew each time it is needed, so a manager may change it at any time. */
export interface UIInfo {
  /** Path of the layout below "prefab/"; it also names the window. */
  prefab: string
  zIndex: number
  showType: UIShowType
  /** Of the black mask, 0 to 255. */
  bgOpacity: number
  /** A touch beside the window closes it. */
  bgClose: boolean
  tweenType: UITweenType
  /** Milliseconds that a closed window stays loaded; below 0 for ever. */
  destroyDelay: number
  /** Keeps touches from the windows below. */
  blockEvent: boolean
  exclude: UIExclude
  /** Shows the city's bars above this window while it is the topmost full-screen one. */
  topBar: boolean | null
  bottomBar: boolean | null
  /** From the request to open it until it closes, other windows wait. */
  gobbleWindow: boolean | null
  /** Those that need not wait. */
  gobbleWindowExtra: readonly object[] | null
  /** Its feature, which must be open to the player. */
  funcId?: number | null
  musicName?: string | null
  soundName?: string | null
}

/** What a manager gives; the rest gets its usual value. */
export type UISettings = Pick<UIInfo, 'prefab'> & { [K in keyof UIInfo]?: UIInfo[K] | null }

export function fillUIInfo(given: UISettings): UIInfo {
  const showType = given.showType ?? UIShowType.FullScreen
  const info = given as UIInfo
  info.zIndex ??= UIZindex.Z0
  info.showType = showType
  info.bgOpacity ??= 200
  info.bgClose ??= true
  info.tweenType ??= showType === UIShowType.BgBlack ? UITweenType.Scale : UITweenType.None
  info.destroyDelay ??= 10000
  info.blockEvent ??= true
  info.exclude ??= UIExclude.E01
  // A null here means no.
  if (info.topBar === undefined) info.topBar = true
  if (info.bottomBar === undefined) info.bottomBar = true
  if (info.gobbleWindow === undefined) info.gobbleWindow = false
  if (info.gobbleWindowExtra === undefined) info.gobbleWindowExtra = []
  return info
}
