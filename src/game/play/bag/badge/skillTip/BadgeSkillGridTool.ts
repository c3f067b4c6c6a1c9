/*
 * Fills a node with one badge skill, as bracketed text in its tier's colour or as a framed icon,
 * and binds a tap that opens the skill's tip. Drawing comes first and the tap is bound after it,
 * so one node can be filled repeatedly for different skills. A skill without a table row draws
 * nothing and leaves the node's old content, though the tap is still bound to the new id.
 */
import { Label, type Node, Sprite, TouchType, Widget } from '#engine'
import { TplType } from '#game/base/tpl/TplType'
import { NativeImg } from '#game/base/ui/comp/NativeImg'
import { SweepLight } from '#game/base/ui/comp/SweepLight'
import { addImage } from '#game/base/util/grid/gridParts'
import { MusicTool } from '#game/base/util/MusicTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { skillIcon } from '#game/play/hero/skill/skillRef'
import { BadgeSkillTipMan } from './BadgeSkillTipMan'

const TEXT = 1
const colors: Readonly<Record<number, string>> = { 1: '#008074', 2: '#1E8EFF', 3: '#FFB70E', 4: '#D94242' }

/** Draws the skills of badges, as a name or as an icon. A tap on either explains the skill. */
export class BadgeSkillGridTool {
  /** `mode` 1: the name, in the colour of its tier. */
  static initGrid(skillId: number, node: Node, mode?: number): void {
    if (mode === TEXT) drawName(skillId, node)
    else drawIcon(skillId, node)
    // Without this a refilled node would gather listeners, and one tap would also open the tips of
    // the skills it showed before.
    BadgeSkillGridTool.offClick(node)
    node.on(TouchType.End, () => BadgeSkillGridTool.clickHandle(skillId))
  }

  static offClick(node: Node): void {
    node.off(TouchType.End)
  }

  static clickHandle(skillId: number): void {
    MusicTool.playSound('btn_box')
    BadgeSkillTipMan.getIns().open(skillId)
  }

  /**
   * Tiers 1 to 4 have a colour; a tier outside them, such as 5, comes out black.
   */
  static getColor(tier: number): string {
    return colors[tier] ?? '#000000'
  }
}

function drawName(skillId: number, node: Node): void {
  const skill = Game.tpl.getInfo(TplType.Skill, skillId)
  if (!skill) return
  const text = LangTool.getStr('[{s0}]', [LangTool.getStr(skill.name)])
  // A SweepLight or Label already on the node is reused, and a plain Label is added when it has
  // neither.
  const label = node.getComponent(SweepLight) ?? node.getComponent(Label) ?? node.addComponent(Label)
  label.string = text
  node.color = BadgeSkillGridTool.getColor(skill.level)
}

function drawIcon(skillId: number, node: Node): void {
  const skill = Game.tpl.getInfo(TplType.Skill, skillId)
  if (!skill) return
  // Clears the icon and tag of the former skill. The list is copied because destroying a child may
  // change it during the walk.
  for (const child of [...node.children]) child.destroy()
  if (!node.getComponent(Sprite)) node.addComponent(Sprite, { sizeMode: 'custom' })
  const frame = node.getComponent(NativeImg) ?? node.addComponent(NativeImg)
  frame.url = 'img/base/atlas/grid/skill_grid0'
  addImage(node, skillIcon(skill), 0, 0, node.width - 10)
  // A skill without a score row counts as not rare and gets no corner tag.
  if (!Game.tpl.getInfo(TplType.BadgeSkillScore, skillId)?.rare) return
  const tag = addImage(node, 'img/hero/badge/atlas/xiyou')
  tag.node.addComponent(Widget, { left: 0, top: 0 })
}
