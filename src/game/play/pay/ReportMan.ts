/*
 * Reports choosing a server, creating a role, entering and levelling up to the platform. A report
 * is built, kept under a running number and sent to the game server as text to sign; the answer
 * carries the same number back, and only then does the report go to the platform with its
 * signature. Several reports can therefore wait at once, and their answers may come in any order.
 */
import { MsgCliLogin, MsgCliPlayer, MsgSrvCommon, MsgSrvLogin } from '#game/base/msg/MsgDef'
import { MsgProxy } from '#game/base/msg/MsgProxy'
import type { MsgHandlers } from '#game/base/msg/message'
import { Game } from '#game/Game'
import { SIGNING_KEY_MARK } from './messages'

const ReportType = { SelectServer: 1, CreateRole: 2, EnterServer: 3, LevelUp: 4 } as const
type ReportType = (typeof ReportType)[keyof typeof ReportType]

/** As the platform takes it: JSON with its fields in this order. */
interface RoleReport {
  type: ReportType
  serverindex?: string
  serverid: string
  servername: string
  roleID: string
  roleName: string
  roleLevel: string
  roleCombatVal?: string
  roleCreateTime?: string
  props: number
  /**
   * Absent until the server answers; being assigned last, it also comes last in the JSON.
   */
  signature?: string
}

/** Tells the platform what happens to the role. The game server signs each report first. */
export class ReportMan extends MsgProxy {
  /**
   * Remembers a creation until the role data arrives, as the report needs the role's uid and name
   * from there.
   */
  private createRole = false
  private createRoleReported = false
  /** Reports by the number under which the server signs them. */
  private readonly keyObj: Record<string, RoleReport> = {}
  private keyIndex = 1

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliLogin.CreateRoleOk]: () => {
        this.createRole = true
      },
      [MsgSrvLogin.RoleDataInitRec]: () => this.enterReport(),
      [MsgCliPlayer.LevelChange]: ({ init }) => {
        // The level set while the data is first loaded is no level-up.
        if (!init) this.report(roleReport(ReportType.LevelUp))
      },
      [MsgSrvCommon.SignatureRes]: body => this.submit(body),
    }
  }

  /** The player chose a server, with or without a role there. */
  selectReport(): void {
    const { gameSrv, roleId } = Game.data.login
    const srvId = String(gameSrv?.srvId)
    this.report({
      type: ReportType.SelectServer,
      serverid: srvId,
      servername: `S${srvId}`,
      roleID: roleId || '',
      roleName: '',
      roleLevel: '',
      props: 1,
    })
  }

  private enterReport(): void {
    // The role data can arrive more than once in a run; the second flag keeps the creation to a
    // single report, while entering is reported each time.
    if (this.createRole && !this.createRoleReported) {
      this.createRoleReported = true
      this.report(roleReport(ReportType.CreateRole))
    }
    this.report(roleReport(ReportType.EnterServer))
  }

  private report(record: RoleReport): void {
    const { openId, gameId } = Game.data.login
    const context = String(this.keyIndex++)
    // Stored before the request leaves, so that the answer finds it: the first report waits under
    // "1", the next under "2".
    this.keyObj[context] = record
    const { serverid, roleID, roleLevel, props } = record
    // Repeats values of the stored record, so the two must not drift apart. For a choice of server
    // the level is empty and the text has "level=&props=1".
    const input = `openid=${openId}&gameid=${gameId}&serverid=${serverid}&roleid=${roleID}&level=${roleLevel}&props=${props}&${SIGNING_KEY_MARK}`
    this.sendSrv(MsgSrvCommon.SignatureReq, { gameId, context, input })
  }

  private submit({ context, output }: { context: string; output: string }): void {
    const record = this.keyObj[context]
    // An answer whose number belongs to no report is ignored.
    if (!record) return
    record.signature = output
    kvsdk.submit(record)
  }
}

/**
 * Reads the player's state at the moment of the call, so that must be filled already. The creation
 * time goes from milliseconds to whole seconds, rounded up: 1500 becomes "2", and a missing one
 * "0".
 */
function roleReport(type: ReportType): RoleReport {
  const { srvId, uid, name, level, cp, status } = Game.data.player
  return {
    type,
    ...(type !== ReportType.CreateRole && { serverindex: String(srvId) }),
    serverid: String(srvId),
    servername: `S${srvId}`,
    roleID: uid,
    roleName: name,
    roleLevel: String(level),
    roleCombatVal: String(cp),
    roleCreateTime: String(Math.ceil((status?.createTime ?? 0) / 1000)),
    props: 1,
  }
}
