/*
 * Shows the outcome of raising stars. A single hero that is found in the bag is compared before
 * and after, by `cp`, base attributes and skill; in other cases the window closes at once. The
 * rewards of the reply are shown after either course. `reply` holds what is still to be shown and
 * is emptied when that is taken.
 */
import type { Label, Node } from '#engine'
import { HeroData } from '#game/base/data/bag/HeroData'
import { UIView } from '#game/base/ui/UIView'
import type { AttrCell } from '#game/base/util/cell/AttrCell'
import { GridTool } from '#game/base/util/grid/GridTool'
import { HeroTool } from '#game/base/util/tool/HeroTool'
import { Game } from '#game/Game'
import { RewardMan } from '../../notice/RewardMan'
import { BASE_ATTRS } from '../growth'
import type { StarUpReply } from './messages'
import { starSkills } from './starSkills'

/** The hero as it was with another star, all else shared. */
function withTid(hero: HeroData, tid: number): HeroData {
  // Built without running the constructor, and shallow: nested objects are still those of the
  // given hero. `updateTid` is called on the copy, not on the hero in the bag.
  const copy = Object.assign(Object.create(HeroData.prototype) as HeroData, hero)
  copy.updateTid(tid)
  return copy
}

/** Celebrates a new star; what came back is shown afterwards. */
export class HeroUpStarSuccView extends UIView<StarUpReply> {
  oldCtn!: Node
  newCtn!: Node
  labOldCP!: Label
  labNewCP!: Label
  attrs!: AttrCell[]
  skillNode!: Node
  skillIndex!: Label
  oldSkillLevel!: Label
  newSkillLevel!: Label
  private reply: StarUpReply | null = null

  override onOpen(reply: StarUpReply): void {
    this.reply = reply
    const [risen, ...others] = reply.list
    const hero = risen && Game.data.bag.hero.getItem(risen.uid)
    if (hero && !others.length) {
      this.compare(withTid(hero, risen.tidOld), hero)
      return
    }
    // Several at once are only listed.
    this.emitClose()
    this.showRewards()
  }

  private compare(old: HeroData, hero: HeroData): void {
    GridTool.addItemGrid(old, this.oldCtn).touchEnabled = false
    GridTool.addItemGrid(hero, this.newCtn).touchEnabled = false
    const [before, after] = [HeroTool.getAttrCP(old), HeroTool.getAttrCP(hero)]
    this.labOldCP.string = String(before.cp)
    this.labNewCP.string = String(after.cp)
    this.attrs.forEach((cell, index) => {
      const type = BASE_ATTRS[index]!
      cell.data = { type, value: before.attr[type] ?? 0, next: after.attr[type] ?? 0 }
    })
    // Looked up by the star before the rise, as the result carries both the old and the new level.
    const skills = starSkills(old.tpl.star)
    this.skillNode.active = !!skills
    if (!skills) return
    this.skillIndex.string = skills.name
    this.oldSkillLevel.string = skills.cur
    this.newSkillLevel.string = skills.next
  }

  override onClose(): void {
    this.showRewards()
  }

  private showRewards(): void {
    const { reply } = this
    // Emptied before anything opens, so the rewards appear once even if closing has already run
    // `onClose` by the time `onOpen` calls this.
    this.reply = null
    if (!reply) return
    const { empty, tplRwd, insRwd } = reply.reward
    const several = reply.list.length > 1
    // A lone hero is not listed among the rewards. Of several, those that the bag does not hold
    // drop out through the empty array.
    const heroes = several ? reply.list.flatMap(({ uid }) => Game.data.bag.hero.getItem(uid) ?? []) : []
    const items = [...heroes, ...(empty ? [] : (tplRwd?.items ?? []))]
    if (items.length) RewardMan.getIns().open({ title: '恭喜获得', instanceMap: insRwd, reward: { items } })
  }
}
