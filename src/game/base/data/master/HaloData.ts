/*
 * Keeps the leader's halos and their levels and raises a dot when a step can be paid. `init` and
 * `unlock` change the list and rebuild `itemDics` from it, while `upgrade` and `reborn` alter the
 * level in the shared record. Attributes are computed from `items` by the rules when asked for.
 */
import { MsgCliPlayer } from '#game/base/msg/MsgDef'
import type { AttrDic } from '#game/base/rules/attrs'
import { haloStep, teamHaloAttr, totalLevel, yokeAttr } from '#game/base/rules/halos'
import { TplType } from '#game/base/tpl/TplType'
import { DotType } from '#game/base/util/def/DotType'
import { FuncId } from '#game/base/util/def/FuncId'
import { DotTool } from '#game/base/util/tool/DotTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import { MasterHaloUpMan } from '#game/play/master/halo/MasterHaloUpMan'
import type { HaloRecord } from './records'

const DOT = '主角光环页签'

type HaloBody = { data: HaloRecord }

/** The leader's halos, as the server tells of them. */
export class HaloData {
  items: HaloRecord[] = []
  /** The same records by type. */
  itemDics: Record<number, HaloRecord | undefined> = {}
  /**
   * False until `init` has run; without it every halo would look like level 0 and the dot could
   * light too early.
   */
  private known = false

  get totalLevel(): number {
    return totalLevel(this.items)
  }

  init({ data }: { data: { items?: HaloRecord[] } }): void {
    this.items = data.items ?? []
    this.known = true
    this.index()
  }

  unlock({ data }: HaloBody): void {
    const halo = this.itemDics[data.type]
    // A halo already in the list only takes the new level, so its type is not listed twice.
    if (halo) halo.level = data.level
    else this.items.push(data)
    this.index()
    Game.msg.sendCli(MsgCliPlayer.HaloUnlock, { haloId: data.type })
  }

  private index(): void {
    this.itemDics = Object.fromEntries(this.items.map(halo => [halo.type, halo]))
    this.checkHaloRedDot()
  }

  upgrade({ data: { type, level } }: HaloBody): void {
    const halo = this.itemDics[type]
    if (halo) {
      halo.level = level
      Game.msg.sendCli(MsgCliPlayer.HaloUpgrade)
      MasterHaloUpMan.getIns().open({ type, level })
    }
    this.checkHaloRedDot()
  }

  reborn({ data: { type, level } }: HaloBody): void {
    const halo = this.itemDics[type]
    if (!halo) return
    halo.level = level
    Game.msg.sendCli(MsgCliPlayer.HaloReborn)
  }

  getHaloLv(type: number): number {
    // A halo not yet won counts as level 0, from which `canStep` looks for its next step.
    return this.itemDics[type]?.level ?? 0
  }

  /** What a halo adds to each hero of a team that carries it. */
  getUpAttr(type: number): AttrDic {
    return teamHaloAttr(Game.tpl, this.items, type)
  }

  /** What all halos add together. */
  getHaloYokeAttr(): AttrDic {
    return yokeAttr(Game.tpl, this.items)
  }

  /** Whether the next step of a halo exists and can be paid. */
  canStep(type: number): boolean {
    const step = haloStep(Game.tpl, type, this.getHaloLv(type))
    return !!step && ItemTool.checkEnough(step.cost)
  }

  checkHaloRedDot(): void {
    const open = this.known && Game.play.func.checkOpen(FuncId.halo, false)
    // Goes through the halos of the table, not just those owned, so one still to be won can light
    // the dot too.
    DotTool.setDot(DotType.HaloEnter, DOT, open && Game.tpl.getInfo(TplType.Halo).some(({ id }) => this.canStep(id)))
  }
}
