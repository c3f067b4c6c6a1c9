/**
 * Names the message ids for what surrounds the single features, such as login, the socket,
 * notices, the change of day and payment. Each object is only a table of strings; MsgModule does
 * the sending and MsgBodies gives the type of a body. Because the values are literal types, an
 * interface can take one as a computed key, as in the example at MsgBodies; with plain `string`
 * values that would not compile.
 */
export const MsgSrvLogin = {
  StartReq: '1.1',
  StartRec: '1.2',
  CreateRoleReq: '1.3',
  CreateRoleRec: '1.4',
  RoleDataInitReq: '1.5',
  RoleDataInitRec: '1.6',
  RemoteLoginRec: '1.7',
} as const

export const MsgCliLogin = {
  Open: 'login.open',
  DevLogin: 'login.devLogin',
  LoginSucc: 'login.loginSucc',
  SrvListRec: 'login.SrvListRec',
  SelectSrv: 'login.selectSrv',
  CreateRoleOk: 'login.CreateRoleOk',
} as const

export const MsgCliMan = {
  ManInit: 'man.manInit',
  UIClose: 'man.uiClose',
} as const

export const MsgCliSocket = {
  Connect: 'socket.connect',
  Open: 'socket.open',
  Close: 'socket.close',
  Error: 'socket.error',
} as const

export const MsgSrvNotice = {
  ToastRec: '3.1',
  RwdRec: '3.2',
  BulletinRec: '3.3',
  ShortageRec: '3.4',
  MiniRwdRec: '3.5',
} as const

export const MsgCliNotice = {
  Toast: 'notice.toast',
  Bulletin: 'notice.bulletin',
  RwdClose: 'notice.RwdClose',
  MsgBox: 'notice.msgBox',
} as const

/**
 * HeartbeatReq '10000.1' and CrossRec '10000.100' would be equal as numbers, so an id must not be
 * parsed as one.
 */
export const MsgSrvCommon = {
  HeartbeatReq: '10000.1',
  HeartbeatRec: '10000.2',
  CrossRec: '10000.100',
  GiftCodeReq: '66666.1',
  SignatureReq: '10000.1001',
  SignatureRes: '10000.1002',
} as const

export const MsgCliCommon = {
  CrossDay: 'common.crossDay',
  CrossWeek: 'common.crossWeek',
  CrossMonth: 'common.crossMonth',
} as const

export const MsgCliFunc = {
  Init: 'func.init',
  Open: 'func.open',
} as const

export const MsgSrvGuide = {
  CompleteReq: '38.1',
  DataRec: '38.2',
  RecordTask: '38.3',
} as const

export const MsgCliCity = {
  firstOpen: 'city.firstOpen',
} as const

export const MsgSrvCoverGirl = {
  DataRes: '99.1',
  SetReq: '99.2',
} as const

/**
 * An id needs no dot or prefix; it only has to differ from the other ids.
 */
export const MsgCliCoverGirl = {
  CoverGilrChange: 'coverGirlChange',
} as const

export const MsgSrvCross = {
  CrossConfigReq: '20000.1',
  CrossConfigRes: '20000.2',
  CrossSrvListReq: '20000.3',
  CrossSrvListRes: '20000.4',
} as const

export const MsgSrvPay = {
  PayOrderReq: '88888.1',
  PayOrderRes: '88888.2',
} as const

export const MsgSrvGM = {
  MenuReq: '99999.2',
  MenuRec: '99999.3',
  ExecuteReq: '99999.4',
} as const
