/**
 * Names the message ids for chat, friends, mail and tasks. Managers use such ids as keys of the
 * table that `getHandlers` returns, and MsgProxy registers each key with MsgModule when the
 * manager is created. Two names with the same value would become one key in such a table, and the
 * later handler would replace the earlier.
 */
export const MsgSrvChat = {
  MyChatDataResp: '11.1',
  MyLastChatTimeResp: '11.2',
  ChatSendPublicReq: '11.3',
  ChatPublicItemResp: '11.4',
  ChatSendPrivateReq: '11.5',
  ChatPrivateItemResp: '11.6',
  ChatPrivateDeleteReq: '11.7',
  ChatPublicHistoryReq: '11.8',
  ChatPublicHistoryResp: '11.9',
} as const

export const MsgCliChat = {
  Open: 'chat.open',
  DelPrivate: 'chat.delprivate',
  updateChatPublicItem: 'chat.updateChatPublicItem',
  updateChatPrivateItem: 'chat.updateChatPrivateItem',
  chatPublicAt: 'chat.chatPublicAt',
  chatPublicGetAt: 'chat.chatPublicGetAt',
  chatNewMsgNum: 'chat.chatNewMsgNum',
} as const

/**
 * '8.1' and '8.10' are separate ids, as are '8.2' and '8.20'.
 */
export const MsgSrvFriend = {
  FriendDataRec: '8.1',
  FriendRecReq: '8.2',
  FriendRecRec: '8.3',
  FriendSeaReq: '8.4',
  FriendSeaRec: '8.5',
  FriendAddReq: '8.6',
  FriendAddRec: '8.7',
  FriendApplyReq: '8.8',
  FriendApplyRec: '8.9',
  FriendNewAddRec: '8.10',
  FriendDelReq: '8.11',
  FriendDelRec: '8.12',
  GiveReq: '8.13',
  GiveRec: '8.14',
  GiftRec: '8.15',
  ReceiveReq: '8.16',
  ReceiveRec: '8.17',
  ReceivedGift: '8.18',
  Onekeygive: '8.19',
  AddblackReq: '8.20',
  AddblackRec: '8.21',
  DelblackReq: '8.22',
  DelblackRec: '8.23',
  refuse: '8.24',
  FriendUpData: '8.25',
} as const

/**
 * MsgModule gives the prefix no meaning: 'Help.MyHelp' and 'help.data' are matched letter by
 * letter, capitals included.
 */
export const MsgCliFriend = {
  FriendChange: 'friend.Change',
  FriendAdm: 'friend.adm',
  MsgMyHelp: 'Help.MyHelp',
  HelpUpData: 'help.data',
} as const

/**
 * Entries are reached by name, so their order, here '6.6' before '6.4', changes nothing.
 */
export const MsgSrvMail = {
  MainListReq: '6.1',
  MaillListRec: '6.2',
  MailAdd: '6.3',
  MailDelReq: '6.6',
  MailDelRec: '6.7',
  MailopoReq: '6.4',
  MailopoRec: '6.5',
} as const

export const MsgCliMail = {
  MailChange: 'mail.mailChange',
} as const

export const MsgSrvTask = {
  DataRec: '100.1',
  GroupRec: '100.2',
  ChangeRec: '100.3',
  OnePrizeReq: '100.10',
  ActiveRec: '100.11',
  BoxPrizeReq: '100.12',
  BoxPrizeRec: '100.13',
  FuncIdAllPrizeReq: '100.14',
  WeekActiveRec: '100.15',
  WeekBoxPrizeReq: '100.16',
  WeekBoxPrizeRec: '100.17',
} as const

export const MsgCliTask = {
  TaskInit: 'task.init',
  TaskChange: 'task.change',
} as const
