/*
 * Lays out the privilege page as one scrolling list, with a wide panel for each privilege. A panel
 * shows an icon, title, remaining time, description, rewards and a price button, all filled by the
 * cell class.
 */
import { prefab, use } from '#engine'
import { STOPrivilegeListCell } from '#game/play/store/privilege/STOPrivilegeListCell'
import { STOPrivilegeView } from '#game/play/store/privilege/STOPrivilegeView'
import { STORichTextClickAction } from '#game/play/store/STORichTextClickAction'
import { Area, Frame, Image, List, ListRow, PriceButton, press, Rich, Tag, Text } from '#kit'
import { offerItem } from '../../store/parts'

/**
 * The reward list ends at 276 + 440 = 716 and the price button starts at 1032 - 28 - 272 = 732, so
 * widening either soon makes them touch. The reward list is marked nested because it scrolls
 * sideways inside another list. The description is pinned to the top left of its area, so short
 * texts start at the same height as long ones.
 */
const cell = prefab(STOPrivilegeListCell, view => (
  <ListRow width={1032} height={368} frame="panel">
    <Image ref={view.icon} width={220} height={220} left={32} top={28} add={[press()]}>
      <Frame node={view.light} frame="glow" width={280} height={280} opacity={120} />
    </Image>
    <Text ref={view.title} look="heading" left={280} top={32} />
    <Text ref={view.lastTime} look="good" size={26} right={36} top={40} />
    <Area width={700} height={110} left={280} top={88}>
      <Rich ref={view.desc} size={27} width={700} left={0} top={0} add={[use(STORichTextClickAction)]} />
    </Area>
    <List
      ref={view.rewards}
      center={view.center}
      cell={offerItem}
      horizontal
      nested
      width={440}
      height={148}
      gap={12}
      pad={12}
      left={276}
      bottom={24}
    />
    <PriceButton ref={view.btn} price={view.cost} label={view.labBtn} width={272} right={28} bottom={52} />
    <Area node={view.recommend} left={4} top={-8}>
      <Tag left={0} top={0}>
        推荐
      </Tag>
    </Area>
  </ListRow>
))

/**
 * At the 1080 design width the list is 1056 wide, and the left padding of 12 centres the 1032 wide
 * panels.
 */
export default prefab(STOPrivilegeView, view => (
  <Area width={1080} height={1634} left={0} right={0} top={0} bottom={0}>
    <List ref={view.list} cell={cell} left={12} right={12} top={12} bottom={12} gap={20} pad={[20, 0, 20, 12]} />
  </Area>
))
