/*
 * Maps keys to actions for developers: opening windows, logging data, calling `starChange` or
 * sending a message. `GMMan` looks up the released key here and calls its entry, if there is one.
 * Entries reach into `Game` when they run, not when this module loads, so the table can exist
 * before a role plays.
 */
import { MsgSrvWarOrder } from '#game/base/msg/MsgDef'
import { FuncId } from '#game/base/util/def/FuncId'
import { ItemType, JobType } from '#game/base/util/def/Type'
import { Game } from '#game/Game'
import { ClassicGiftMan } from '#game/play/sports/classic/ClassicGiftMan'
import { ClassicInvitationMan } from '#game/play/sports/classic/ClassicInvitationMan'
import { ClassicNoticeMan } from '#game/play/sports/classic/ClassicNoticeMan'
import { ClassicTool } from '#game/play/sports/classic/ClassicTool'
import { BattleWinMan } from '../battle/win/BattleWinMan'
import { TimeHouseTool } from '../timeHouse/TimeHouseTool'

const DELETE_FRIEND = '删除好友'
/**
 * Lives as long as the module, so each press of Z shows a text one piece longer than the last.
 */
let zText = ''

/**
 * Returns a function instead of logging at once, so the amount is read at the key press.
 * `logWealth(11)` logs 11 and the amount held of it.
 */
const logWealth = (tid: number) => () => console.log(tid, Game.data.bag.getNum(ItemType.Wealth, tid))

/** What a key does for developers while Shift is held. One whose state is not there yet does nothing. */
export const shortcuts: Readonly<Record<string, () => void>> = {
  Q: () => Game.data.SportsData.SportStage.starChange(-1),
  W: () => Game.data.SportsData.SportStage.starChange(1),
  E: () => Game.play.battleRoyale.open(),
  R: () => {
    const { rank } = Game.data.SportsData.Point.data
    // Compared with undefined, so that a rank of 0 would still open the window.
    if (rank !== undefined) ClassicInvitationMan.getIns().open({ rank })
  },
  T: () => ClassicTool.openGuessTips(),
  Y: logWealth(11),
  X: logWealth(3),
  U: () => {
    // Without a battle window, or without a play in it, the chain ends in undefined and nothing
    // opens.
    const record = Game.play.battle.ui?.play?.origin
    if (record) BattleWinMan.getIns().open({ funcId: record.story.funcId, play: record })
  },
  I: () => Game.msg.sendSrv(MsgSrvWarOrder.WarOrderReq, { funcId: FuncId.WarOrder }),
  P: () => Game.play.SportStage.open(),
  A: () => console.log(Game.data.resonateTreeData.getBlessingAttr(JobType.J2)),
  S: () => Game.play.resonateTree.open({ index: 1 }),
  D: () => Game.play.hero.open(),
  F: () => {
    const classic = Game.data.SportsData.Classic
    // The check comes before `GetSeasonTime()`, so the season's times are not asked for while the
    // data are absent.
    if (classic.data) ClassicNoticeMan.getIns().open({ time: classic.GetSeasonTime().matchTime })
  },
  M: () => console.log(TimeHouseTool.getHeroList(5, 0, 30, 50)),
  L: () => console.log(Game.data.SportsData.Classic),
  Z: () => {
    zText += '哈哈世界发阿斯蒂芬哈哈哈世界'
    Game.play.notice.showMsgBox({ text: zText, notAgain: DELETE_FRIEND })
  },
  N: () => {
    const classic = Game.data.SportsData.Classic
    if (classic.data) ClassicGiftMan.getIns().open({ IsTrue: classic.IsTween })
  },
  O: () => Game.play.heroRoom.open(),
}
