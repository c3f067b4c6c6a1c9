/*
 * Lays out the hero picker: a scrolling list, a notice for when it is empty, and a filter bar. The
 * list box stops 108 above the bottom to leave room for the bar.
 */
import { prefab } from '#engine'
import { PositionHeroCell } from '#game/play/position/PositionHeroCell'
import { PositionHeroList } from '#game/play/position/PositionHeroList'
import { Area, Empty, Frame, ItemSpot, List, ListBox, ListRow, palette, skin, Tag } from '#kit'
import { HeroFilterBar } from '../hero/filter'

/**
 * Also sizes the item and the mask, which is 8 smaller and so leaves 4 at each edge.
 */
const SIZE = 156

/**
 * Order matters: the mask darkens the item, while tick, lock and tags come after it and stay
 * bright. The team tag gives its node for hiding and its label for writing.
 */
const heroCell = prefab(PositionHeroCell, view => (
  <ListRow width={SIZE} height={SIZE}>
    <ItemSpot node={view.ctn} size={SIZE} />
    <Area
      node={view.mask}
      width={SIZE - 8}
      height={SIZE - 8}
      color={palette.shade}
      opacity={140}
      add={[skin('whiteRound')]}
    />
    <Frame node={view.tick} frame="tick" scale={1.3} />
    <Frame node={view.lock} frame="lock" width={56} height={56} />
    <Tag node={view.teamMark} ref={view.labTeam} color="#3f9fe6" bottom={22} centerX={0} scale={0.9} />
    <Tag node={view.arrow} left={-4} top={48} scale={0.9}>
      荐
    </Tag>
  </ListRow>
))

/** The lower part of the formation window. */
export const heroes = prefab(PositionHeroList, view => (
  <Area left={0} right={0} top={0} bottom={0}>
    <ListBox flow="free" left={20} right={20} top={0} bottom={108}>
      <List ref={view.list} cell={heroCell} gap={10} pad={[12, 22]} left={0} right={0} top={8} bottom={8} />
      <Empty node={view.empty} centerX={0} centerY={0}>
        这一桌没有合适的食灵
      </Empty>
    </ListBox>
    <HeroFilterBar ref={view.filter} bottom={0} centerX={0} />
  </Area>
))
