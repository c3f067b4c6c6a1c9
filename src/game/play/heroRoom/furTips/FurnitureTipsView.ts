/*
 * Describes one piece of furniture: its region, score, quality, and the bonuses for the camp, job
 * and hero it suits. `onOpen` fills the general part and calls `showLine` once for each bonus. The
 * buttons lead on to strengthening, recycling or the housing window.
 */
import type { Label, Node } from '#engine'
import { furnitureScore, raised } from '#game/base/rules/rooms'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import type { AttrCell } from '#game/base/util/cell/AttrCell'
import { CampType, JobType } from '#game/base/util/def/Type'
import { AttrTool } from '#game/base/util/tool/AttrTool'
import { HeroTool } from '#game/base/util/tool/HeroTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import type { FurnitureTipArgs } from '../FurnitureTipsMan'
import { FurRecoveryMan } from '../FurRecovery/FurRecoveryMan'
import { FurStrengthenMan } from '../FurStrengthen/FurStrengthenMan'

const REGIONS = ['[休息区]', '[储物区]', '[学习区]']
/**
 * Quality 3 lights the first mark, 4 the second and 5 the third; a lower quality lights none.
 */
const PLAINEST_MARK = 3

/** A piece of furniture: whom it serves, and how well. */
export class FurnitureTipsView extends UIView<FurnitureTipArgs> {
  labName!: Label
  labLevel!: Label
  icon!: NativeImg
  labRegion!: Label
  labScore!: Label
  /** Epic, legendary, mythic. */
  marks!: Node[]
  /** For its camp, its job, and the hero that it was made for. */
  lines!: Node[]
  images!: NativeImg[]
  labServes!: Label[]
  attrs!: AttrCell[]
  buttons!: Node
  btnUp!: Node
  btnArrange!: Node
  btnRecycle!: Node
  private args!: FurnitureTipArgs

  override getActions(): ClickActions {
    return [
      [this.btnUp, () => FurStrengthenMan.getIns().open({ furData: this.args.FurData })],
      [this.btnArrange, () => this.arrange()],
      [this.btnRecycle, () => FurRecoveryMan.getIns().open()],
    ]
  }

  override onOpen(args: FurnitureTipArgs): void {
    // Kept before anything is drawn, because `showLine` takes the piece's level from it.
    this.args = args
    const { FurData } = args
    const { level = 0, camp, job, heroProtoId, tpl } = FurData
    this.labName.string = LangTool.getStr(tpl.name)
    this.labLevel.string = `+${level}`
    this.icon.url = `img/icon/jj${tpl.icon}`
    this.labScore.string = String(furnitureScore(Game.tpl, FurData))
    // The remainder keeps the index within the list: region 3 gives 3 % 3 = 0, the first name, and
    // so does a missing region.
    this.labRegion.string = REGIONS[(tpl.region ?? 0) % REGIONS.length]!
    for (const [index, mark] of this.marks.entries()) mark.active = tpl.quality === PLAINEST_MARK + index
    const hero = heroProtoId ? HeroTool.firstForm(heroProtoId) : null
    // A missing or zero camp is passed on in place of a path and hides the line. The text is still
    // built before the call, hence the fallback to 0; job and hero work alike.
    this.showLine(0, camp && `img/base/atlas/camp${camp}`, `${CampType.getName(camp ?? 0)}系使用:`, FurData.campAttrStr)
    this.showLine(1, job && `img/base/atlas/job${job}`, `${JobType.getName(job ?? 0)}使用:`, FurData.jobAttrStr)
    this.showLine(2, hero && `img/icon/head${hero.icon}`, `${LangTool.getStr(hero?.name)}使用:`, FurData.heroAttrStr)
    this.buttons.active = !!args.from
  }

  /**
   * A falsy `url` means that the piece has no such bonus, and the rest of the line is left
   * untouched.
   */
  private showLine(line: number, url: string | number | null | undefined, serves: string, attrs?: string): void {
    this.lines[line]!.active = !!url
    if (!url) return
    this.images[line]!.url = String(url)
    this.labServes[line]!.string = serves
    // The bonus is raised to the piece's level, and only its first attribute is shown. If there is
    // none, the attribute cell is hidden while picture and text stay.
    const [attr] = AttrTool.attrDic2Arr(raised(Game.tpl, attrs, this.args.FurData.level))
    this.attrs[line]!.node.active = !!attr
    if (attr) this.attrs[line]!.data = attr
  }

  private arrange(): void {
    Game.play.bottomBar.ui?.selectCurrent()
    // "Tips" is not "hero", so leaving the housing window leads to the city. No hero is passed, so
    // it opens at building 1.
    Game.play.heroRoom.open({ source: 'Tips' })
    this.emitClose()
  }
}
