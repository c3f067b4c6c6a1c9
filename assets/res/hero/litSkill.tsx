/*
 * Lays out the announcement of something learned: title on top, picture in the middle, name and
 * description in a panel below. The light and the picture share y 130, and the light comes first,
 * so it shines from behind.
 */
import type { Fields, LayoutNode } from '#engine'
import type { LitSkillView } from '#game/play/hero/skill/LitSkillView'
import { Area, type Caption, CloseHint, Image, Panel, Rich, SuccessTitle, Text } from '#kit'

interface LitSkillProps {
  /**
   * Just the five fields used here, so views with different parameters can share the layout.
   */
  view: Pick<Fields<LitSkillView<never>>, 'light' | 'iconNode' | 'icon' | 'labName' | 'labDesc'>
  title: Caption
}

/** Something that was learned, in its light. */
export const LitSkill = ({ view, title }: LitSkillProps): LayoutNode => (
  <Area width={1080} height={720}>
    <Area node={view.light} y={130} />
    <SuccessTitle title={title} top={-52} centerX={0} />
    <Area node={view.iconNode} width={200} height={200} y={130}>
      <Image ref={view.icon} width={200} height={200} />
    </Area>
    <Panel flow="free" width={880} height={320} bottom={0} centerX={0}>
      <Text ref={view.labName} look="heading" size={40} top={32} centerX={0} />
      <Rich ref={view.labDesc} width={800} align="center" centerX={0} centerY={-28} />
    </Panel>
    <CloseHint />
  </Area>
)
