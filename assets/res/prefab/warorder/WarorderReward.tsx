/*
 * Gives an overview of all rewards in two boxes, the free ones and those of the war order. Both
 * boxes use the same component and the same item cell.
 */
import { type LayoutNode, prefab, type Sink } from '#engine'
import type { FullList as FullListPart } from '#game/base/ui/comp/FullList'
import {
  type OverviewItem,
  WarorderAdRewardCell,
  WarorderRewardView,
} from '#game/play/warorder/levels/WarorderRewardView'
import { Area, CloseHint, Column, FullList, Heading, ItemSpot, ListBox, ListRow, Popup, Tag } from '#kit'

/**
 * The item fills the whole cell and the 豪华 mark overlaps its upper left corner. The mark has its
 * own node so it can be hidden for other items.
 */
const item = prefab(WarorderAdRewardCell, view => (
  <ListRow width={124} height={124}>
    <ItemSpot node={view.ctn} size={124} />
    <Area node={view.mark} left={-8} top={-10}>
      <Tag left={0} top={0} scale={0.9}>
        豪华
      </Tag>
    </Area>
  </ListRow>
))

/**
 * The box of 848 less 24 at both sides leaves 800 for the grid. Six items need 6 * 124 + 5 * 10 =
 * 794, so a row holds six.
 */
const Rewards = ({
  list,
  children,
}: {
  /**
   * Entries may be null, so the item cell has to cope with one that has no item.
   */
  list: Sink<FullListPart<OverviewItem | null>>
  children: string
}): LayoutNode => (
  <Column gap={12}>
    <Heading>{children}</Heading>
    <ListBox width={848} pad={[20, 24, 24, 24]}>
      <FullList ref={list} cell={item} flow="grid" width={800} gap={10} />
    </ListBox>
  </Column>
)

export default prefab(WarorderRewardView, view => (
  <Popup title="奖励总览" close={view.btnClose}>
    <Rewards list={view.baseList}>【免费奖励】</Rewards>
    <Rewards list={view.passList}>【战令奖励】</Rewards>
    <CloseHint />
  </Popup>
))
