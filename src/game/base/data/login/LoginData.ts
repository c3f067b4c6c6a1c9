export interface LoginAccount {
  openId: string
  gameId: string
  channelId: string
}

export interface LoginRole {
  id: string
  srvId: number
  srvName: string
  srvStatus: number
  srvRecommend: number
  updateTime: number
  name?: string
  level?: number
  headIcon?: number
}

export interface GameSrv {
  uri: string
  srvId: number
  roleId: string
}

/** What the login road learned: empty at start, filled step by step. */
export class LoginData {
  token?: string
  account?: LoginAccount
  openId?: string
  gameId?: string
  channelId?: string
  roles?: LoginRole[]
  gameSrv?: GameSrv
  roleId?: string
}
