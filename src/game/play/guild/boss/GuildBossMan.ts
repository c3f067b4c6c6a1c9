/*
 * Links the guild boss to the general fight handling of FightModeMan: it passes server news to the
 * guild's data, lays the health window over the battle and shows the result. Entry needs a guild,
 * the inherited conditions and a high enough guild level. The red dot follows the same check plus
 * the attempts left, so each message that may change either one runs checkDot again.
 */
import { MsgCliBattle, MsgCliFunc, MsgCliGuild, MsgSrvBuy, MsgSrvGuild } from '#game/base/msg/MsgDef'
import type { MsgBody, MsgHandlers } from '#game/base/msg/message'
import { UIExclude } from '#game/base/ui/UIDef'
import { DotType } from '#game/base/util/def/DotType'
import { FuncId } from '#game/base/util/def/FuncId'
import { DotTool } from '#game/base/util/tool/DotTool'
import { Game } from '#game/Game'
import { FightModeMan } from '../../battle/FightModeMan'
import { BattleWinMan } from '../../battle/win/BattleWinMan'
import { GuildTool } from '../GuildTool'
import { bossAttempts } from './attempts'
import { GuildBossBattleMan } from './GuildBossBattleMan'
import type { GuildBossView } from './GuildBossView'

const funcId = FuncId.GuildBoss

/** The boss that a whole guild fights: its window, its fights, and what the server says about them. */
export class GuildBossMan extends FightModeMan<GuildBossView> {
  protected readonly fights = { funcId }

  override initUIInfo(): void {
    this.uiInfo = { prefab: 'guild/boss/GuildBoss', funcId, exclude: UIExclude.E01, bottomBar: false }
  }

  override getHandlers(): MsgHandlers {
    const { guild } = Game.data
    const checkDot = () => this.checkDot()
    return {
      ...super.getHandlers(),
      // The data is updated first, because checkDot counts the attempts from what is stored.
      [MsgSrvGuild.BossMyDataRes]: body => {
        guild.myGuildData.updateBoss(body)
        checkDot()
      },
      // Purchases for other functions come through the same message and are passed over.
      [MsgSrvBuy.butNumToFinctionRec]: body => {
        if (body.funcId !== funcId) return
        guild.myGuildData.updateBossTimes(body)
        checkDot()
      },
      [MsgCliGuild.TalentInit]: checkDot,
      [MsgCliGuild.UpdateBasic]: checkDot,
      [MsgCliFunc.Init]: checkDot,
      [MsgCliFunc.Open]: checkDot,
      [MsgSrvGuild.BossDataRes]: body => guild.updateBoss(body),
      [MsgSrvGuild.BossFightRes]: body => this.fought(body),
      // Battles of every kind are announced here, so funcId picks out the boss fights; closing is
      // filtered in the same way.
      [MsgCliBattle.OnBattleOpen]: fight => {
        if (fight.funcId === funcId) GuildBossBattleMan.getIns().open()
      },
      [MsgCliBattle.OnBattleClose]: fight => {
        if (fight.funcId === funcId) GuildBossBattleMan.getIns().close()
      },
    }
  }

  override checkOpen(param?: unknown, toast = true): boolean {
    // The checks run from guild to level and stop at the first that fails, so the later ones add
    // no toast of their own.
    const mayEnter = Game.play.guild.checkMember(toast) && super.checkOpen(param, toast)
    return mayEnter && GuildTool.checkFuncOpen(GuildTool.FuncBoss, toast)
  }

  /** Nobody loses here: all harm counts. */
  private fought({ mop, win, damage, reward }: MsgBody<typeof MsgSrvGuild.BossFightRes>): void {
    // A mopped-up fight has no battle to look back on, so its reward is shown directly and
    // takeFight is left alone.
    if (mop) return void Game.play.notice.showReward({ reward })
    const result = { funcId, reward, win, play: this.takeFight(), damage }
    BattleWinMan.getIns().open(result)
  }

  private checkDot(): void {
    // Runs on incoming messages rather than on a tap, so the check is told to stay silent.
    const on = this.checkOpen(null, false) && bossAttempts().left > 0
    // Both entrances get the same state under the same key, so the hint leads from the guild's
    // entrance to the boss.
    for (const dot of [DotType.GuildBossEnter, DotType.GuildEnter]) DotTool.setDot(dot, '协会BOSS', on)
  }
}
