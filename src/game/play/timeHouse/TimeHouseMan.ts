/*
 * Brings hero records up to date after the server has answered a rebirth or a return, and lights
 * the red dots of the time house. A record is stored first and then announced to the client. The
 * dots are worked out from the whole bag through TimeHouseTool, so changes of heroes lead to one
 * update on the next frame, while opening the house updates them at once.
 */
import type { HeroRecord } from '#game/base/data/bag/records'
import { MsgCliBag, MsgCliFunc, MsgCliHero, MsgSrvHero } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import { UIMan } from '#game/base/ui/UIMan'
import { DotType } from '#game/base/util/def/DotType'
import { FuncId } from '#game/base/util/def/FuncId'
import { ItemType } from '#game/base/util/def/Type'
import { TimerTool } from '#game/base/util/TimerTool'
import { DotTool } from '#game/base/util/tool/DotTool'
import { Game } from '#game/Game'
import { TimeHouseTool } from './TimeHouseTool'
import type { TimeHouseView } from './TimeHouseView'

/** As many plain heroes as this want to leave. */
const CROWD = 1006
/**
 * Heroes of up to this many stars count as plain.
 */
const PLAIN_STAR = 3

/** The house where heroes awake, leave or begin anew. */
export class TimeHouseMan extends UIMan<TimeHouseView> {
  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'timeHouse/TimeHouse',
      funcId: FuncId.TimeHous,
      bottomBar: false,
      soundName: 'open_zhaohuan',
    }
  }

  override getHandlers(): MsgHandlers {
    return {
      [MsgSrvHero.RebornDataRec]: ({ reborn }) => Game.data.TimeHouseData.init(reborn),
      [MsgSrvHero.RebornRec]: ({ uid, hero }) => {
        // Sent after the record is stored, so that listeners read the new values, and left out
        // when the bag has no such hero.
        if (this.renew(uid, hero)) this.sendCli(MsgCliHero.BaseChange, { uid })
      },
      [MsgSrvHero.HeroBackResp]: ({ uid, hero }) => {
        if (this.renew(uid, hero)) this.sendCli(MsgCliHero.TidChange, { uid })
      },
      [MsgCliBag.ItemChangeNum]: ({ type }) => {
        // One message may come for each hero; waiting a frame counts the bag once for all of them.
        if (type === ItemType.Hero) TimerTool.frameOnce(1, this, this.updateDot)
      },
      [MsgCliFunc.Init]: () => this.updateDot(),
      [MsgCliFunc.Open]: ({ funcId }) => {
        if (funcId === FuncId.TimeHous) this.updateDot()
      },
    }
  }

  /** `index`: the tab to begin with. */
  override open(param: { index?: number } | null = null): void {
    super.open(param)
    this.updateDot()
  }

  private renew(uid: string, record: HeroRecord): boolean {
    const hero = Game.data.bag.hero.getItem(uid)
    // An unknown `uid` changes nothing and gives false.
    hero?.init(record)
    return !!hero
  }

  updateDot(): void {
    // While the house is closed to the player, the dots stay as they were.
    if (!this.checkOpen(null, false)) return
    // These rows are the results of an awakening; the tool finds the hero to start from through
    // `prevId`.
    const awakened = Game.tpl.getInfo(TplType.Hero, null, { awaken: 1 })
    const ready = awakened.some(row => {
      const { haveNum, needNum } = TimeHouseTool.getHeroValueByDot(row)
      // The hero itself counts on both sides: a price of 2 and 3 others needs 6.
      return haveNum >= needNum
    })
    // A lowest star of 0 is no bound, so this counts every hero of 3 stars or fewer.
    const crowded = TimeHouseTool.getHeroList(0, PLAIN_STAR).length >= Number(Game.tpl.getGlobal(CROWD))
    const { TimeHouse_Enter, TimeHouse_Tab_Awaken, TimeHouse_Tab_Exile, TimeHouse_OnClick } = DotType
    // The entrance is set under three reasons, one for each cause, while each tab gets just its
    // own.
    const set = (reason: string, on: boolean, dots: readonly number[]) => {
      for (const dot of dots) DotTool.setDot(dot, reason, on)
    }
    set('拥有可觉醒食灵', ready, [TimeHouse_Enter, TimeHouse_Tab_Awaken])
    set('可放逐食灵数量达标', crowded, [TimeHouse_Enter, TimeHouse_Tab_Exile])
    // The tool gives false, not an empty list, when no awakening can be planned.
    const oneKey = !!TimeHouseTool.getFourHeroList()
    set('一键觉醒', oneKey, [TimeHouse_Enter, TimeHouse_Tab_Awaken, TimeHouse_OnClick])
  }
}
