/*
 * Provides the parts from which windows about a skill are put together: a head with picture, name
 * and kind, and a list of the skill's effects. Both take the same view and share two widths, so
 * that they line up beneath each other.
 */
import { type Fields, type LayoutNode, prefab } from '#engine'
import type { SkillInfoView } from '#game/play/hero/skill/SkillInfoView'
import { SkillBuffCell } from '#game/play/hero/skill/SkillTipView'
import { Area, type Children, Column, Divider, FullList, Image, Rich, Row, Text } from '#kit'

/** The room within a window about a skill, and that of its texts. */
export const SKILL_WIDTH = 736
/**
 * 736 - 56 = 680, which leaves 28 on each side when centred.
 */
export const SKILL_TEXT = SKILL_WIDTH - 56

/**
 * The head and the effects each use a part of these, but a view has to bring them all to use
 * either.
 */
type SkillFields = Pick<
  Fields<SkillInfoView<never>>,
  'icon' | 'labName' | 'labLevel' | 'labType' | 'labCD' | 'labUnlock' | 'buffNode' | 'buffs'
>

/** The skill's picture, name and kind. `children` lie behind the picture. */
export const SkillHead = ({ view, children }: { view: SkillFields; children?: Children }): LayoutNode => (
  <Row width={SKILL_WIDTH} gap={24} cross="start">
    <Area width={144} height={144}>
      {children}
      <Image ref={view.icon} width={112} height={112} />
    </Area>
    <Column gap={12} cross="start">
      <Row gap={16}>
        <Text ref={view.labName} look="heading" />
        <Text ref={view.labLevel} look="note" />
      </Row>
      <Text ref={view.labType} look="note" />
      <Row gap={24}>
        <Rich ref={view.labCD} look="note" />
        <Rich ref={view.labUnlock} look="note" />
      </Row>
    </Column>
  </Row>
)

/**
 * The description gets what the picture and the gap leave: 680 - 56 - 16 = 608, hence the 72. A
 * change to either must be carried over there.
 */
const buffCell = prefab(SkillBuffCell, view => (
  <Row width={SKILL_TEXT} gap={16} cross="start">
    <Image ref={view.icon} width={56} height={56} />
    <Column gap={4} cross="start">
      <Text ref={view.labName} size={26} />
      <Rich ref={view.labDesc} look="note" width={SKILL_TEXT - 72} />
    </Column>
  </Row>
))

/** The effects that the skill speaks of. */
export const SkillBuffs = ({ view }: { view: SkillFields }): LayoutNode => (
  <Column node={view.buffNode} gap={16} cross="start">
    <Divider width={SKILL_TEXT} />
    <FullList ref={view.buffs} cell={buffCell} flow="column" gap={16} cross="start" />
  </Column>
)
