/*
 * Shows a hero from a stored record and not from the player's own bag. On opening, `readSnapshot`
 * turns the record and its background into a hero, attributes, power and added attributes, which
 * are kept in `shown` for the attribute button. The labels are filled from that, and the worn
 * things go through `packed` into lists of fixed length, whose cells draw the empty places too.
 */
import type { Label, Node } from '#engine'
import type { FullList } from '#game/base/ui/comp/FullList'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { ItemType } from '#game/base/util/def/Type'
import { GridTool, type Shown } from '#game/base/util/grid/GridTool'
import { AttrTool } from '#game/base/util/tool/AttrTool'
import { HeroTool } from '#game/base/util/tool/HeroTool'
import type { SnapshotBackground } from '#game/base/util/tool/hero/lineups'
import { LangTool } from '#game/base/util/tool/LangTool'
import { StrTool } from '#game/base/util/tool/StrTool'
import { HeroAttrMan } from '../attr/HeroAttrMan'
import { BASE_ATTRS, levelCap } from '../growth'
import type { SkillRef } from '../skill/skillRef'
import { type HeroDisplay, packed, readSnapshot, type Snapshot } from './snapshot'

/** An empty place names only the kind that belongs there. */
export type Place = Shown | { type: number; tid?: undefined }

/**
 * Length of the talent list, filled or not.
 */
const TALENTS = 4

export class HeroOBView extends UIView<{ hero: HeroDisplay; bg: SnapshotBackground }> {
  labName!: Label
  labGrade!: Label
  labType!: Label
  labLevel!: Label
  labMaxLevel!: Label
  ctn!: Node
  labCP!: Label
  /** Of the four base attributes. */
  attrs!: Label[]
  equips!: FullList<Place>
  badges!: FullList<Place>
  spices!: FullList<Place>
  skills!: FullList<SkillRef>
  talents!: FullList<{ tid: number }>
  btnClose!: Node
  btnAttr!: Node
  private shown!: Snapshot

  override getActions(): ClickActions {
    return [
      [this.btnClose, () => this.emitClose()],
      [this.btnAttr, () => HeroAttrMan.getIns().open({ attr: this.shown.attr, addArr: this.shown.addArr })],
    ]
  }

  override onOpen(request: { hero: HeroDisplay; bg: SnapshotBackground }): void {
    this.shown = readSnapshot(request.hero, request.bg)
    const { hero, attr, power } = this.shown
    const { name, name1, type } = hero.tpl
    this.labName.string = LangTool.getStr('{s0}({s1})', [LangTool.getStr(name1), LangTool.getStr(name)])
    this.labGrade.string = LangTool.getStr('{s0}阶', [StrTool.getChineseNum(hero.showGrade)])
    this.labType.string = LangTool.getStr(type)
    this.labLevel.string = String(hero.showLevel)
    // The cap depends on the hero's grade, so both come from the same snapshot.
    this.labMaxLevel.string = LangTool.getStr('/{s0}级', [levelCap(hero, hero.showGrade)])
    GridTool.addItemGrid(hero, this.ctn).touchEnabled = false
    this.labCP.string = String(power)
    // Labels and `BASE_ATTRS` are matched by index, so there must not be more labels than the four
    // attributes. A missing attribute shows as 0, and 1234.7 is cut to 1234.
    this.attrs.forEach((label, index) => {
      const attrType = BASE_ATTRS[index]!
      label.string = AttrTool.getValueStr(attrType, Math.floor(attr[attrType] ?? 0))
    })
    // `packed` closes gaps: with pieces in slots 1 and 3 the list is piece, piece, empty, empty.
    // The place in the list is therefore not the slot number.
    this.equips.datas = packed<Place>(hero.equipDic, 4, { type: ItemType.Equip })
    this.badges.datas = packed<Place>(hero.badgeDic, 2, { type: ItemType.Badge })
    this.spices.datas = packed<Place>(hero.spicesDic, 8, { type: ItemType.Spices })
    this.skills.datas = HeroTool.getHeroAllBaseSkills(hero)
    // Slots with a tid of 0 are dropped before packing, or they would take places ahead of real
    // talents. A map of 1: 0 and 3: 31 gives 31, 0, 0, 0.
    const talents = Object.entries(hero.talent?.map ?? {}).filter(([, tid]) => tid > 0)
    const worn = Object.fromEntries(talents.map(([pos, tid]) => [pos, { tid }]))
    this.talents.datas = packed(worn, TALENTS, { tid: 0 })
  }
}
