/*
 * Lists the heroes of the main team and shows, area by area, the selected one's scores beside the
 * best ones. Selecting a hero leads to lookUp, which draws at once if the scores are known. If
 * not, ZhuXianHeroData sends a request, the old content stays, and the handler of the answer calls
 * lookUp again.
 */
import type { Label, Node } from '#engine'
import type { HeroData } from '#game/base/data/bag/HeroData'
import { MsgSrvZhuXian } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import { UIEventType } from '#game/base/ui/UIDef'
import { FuncId } from '#game/base/util/def/FuncId'
import { GridTool } from '#game/base/util/grid/GridTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { type HeroScores, paramNames } from './messages'
import type { ShownHero } from './ZhuXianHeroCell'
import { ZhuXianHeroData } from './ZhuXianHeroData'
import type { StrongerArea } from './ZhuXianHeroStrongerCell'

type MaxScore = Extract<keyof HeroScores, `max${string}`>

/** Each hero of the main team, and how far others got with the same one. */
export class ZhuXianHeroStronger extends TabPanelView {
  heroes!: List<ShownHero>
  ctn!: Node
  labName!: Label
  areas!: List<StrongerArea>
  private hero: HeroData | null = null

  override onInit(): void {
    this.heroes.node.on(UIEventType.UISelectChange, this.heroClick, this)
  }

  override getHandlers(): MsgHandlers {
    return {
      [MsgSrvZhuXian.HeroScoreStrategyResp]: body => {
        // Storing comes first, or lookUp would find nothing and ask the server again.
        ZhuXianHeroData.updateZhuXianHeroData(body)
        // The answer may be for a hero selected earlier, so the scores are looked up by the
        // current hero and not taken from the body.
        this.lookUp()
      },
    }
  }

  override onOpen(): void {
    const team = Game.data.position.getHerosInPosition(FuncId.ZhuXian)
    this.heroes.datas = team.map(hero => ({ hero, isHero: true }))
    this.heroes.selectAnew(0)
  }

  private heroClick(index: number): void {
    const shown = index >= 0 ? this.heroes.getData(index) : null
    // An index below 0 means that nothing is selected; the former hero then stays.
    if (!shown?.isHero) return
    this.hero = shown.hero
    this.lookUp()
  }

  private lookUp(): void {
    const scores = this.hero && ZhuXianHeroData.getHeroDic(this.hero.uid!)
    if (scores) this.updateContent(scores)
  }

  private updateContent(scores: HeroScores): void {
    GridTool.addItemGrid(this.hero!, this.ctn)
    this.labName.string = LangTool.getStr(this.hero!.name)
    // Table rows and paramNames are paired by position, so both need the same order and paramNames
    // at least as many entries.
    this.areas.datas = Game.tpl.getInfo(TplType.ZhuXianHeroStronger).map((tpl, index) => {
      const area = paramNames[index]!
      // An area called level would read levelScore, maxLevelScore and levelCount.
      const best = `max${area[0]!.toUpperCase()}${area.slice(1)}Score` as MaxScore
      return {
        tpl,
        score: scores[`${area}Score`] ?? 0,
        maxScore: scores[best] ?? 0,
        count: scores[`${area}Count`] ?? 0,
        totalCount: scores.count,
      }
    })
  }
}
