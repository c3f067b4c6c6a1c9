import { clock } from '#engine'
import { MsgCliSocket } from '#game/base/msg/MsgDef'
import { StorageTool, StorageTypeAccount } from '#game/base/util/StorageTool'
import { Game } from '#game/Game'
import type { PlatformConfig } from '#game/kvcfg'
// The client reports to the application that carries it as soon as a role plays.
import '../src/launcher/kvsdk'

/** A role that may play, as the local server answers it. */
export interface Session {
  address: string
  token: string
  srvId: number
  roleId: string
}

/** The platform record of a client that plays against a local server. */
export const localConfig = (address: string): PlatformConfig => ({
  debug: false,
  loginType: 2,
  lang: 'cn',
  loginUrl: `${address}/account/login`,
  srvListUrl: `${address}/game/srv/list`,
  gameSrvUrl: `${address}/game/srv/connect/target`,
  announceUrl: `${address}/client/config/announce/list`,
  errorReportUrl: `${address}/client/err/upload`,
  httpVideoUrl: `${address}/replay/find/`,
})

/** Connects a client that has its tables, without the road through the login windows. */
export function enterPlay({ address, token, srvId, roleId }: Session, openId = ''): void {
  const gameSrv = { uri: address.replace('http', 'ws'), srvId, roleId }
  Object.assign(Game.data.login, { token, openId, gameId: '1', channelId: '1', gameSrv, roleId })
  // The login's answer would bring it.
  Game.data.server.nowTime = clock.now()
  // Offers that open by themselves would stand over what is looked at.
  Game.data.flashGift.addPop = () => {}
  StorageTool.instance.setUserID(roleId)
  StorageTool.instance.setConfigData(StorageTypeAccount.firstPayWindowLastOpenTime, clock.now())
  Game.msg.sendCli(MsgCliSocket.Connect)
}
