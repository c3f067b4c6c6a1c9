/*
 * Builds the cells for choosing among items, with the veil and tick that mark a chosen one. One
 * layout serves both exported cells, which differ in their class and in what is added to the outer
 * area.
 */
import { type LayoutNode, prefab, use } from '#engine'
import { HoldDownClick } from '#game/base/ui/comp/HoldDownClick'
import { ChooseCell } from '#game/play/bag/ChooseCell'
import { FragGiftZxCell } from '#game/play/bag/frag/FragGiftZxCell'
import { Area, Frame, ItemSpot, type Place, Text } from '#kit'

/** Four to a row. */
export const SLOT = { width: 176, height: 200 }
/**
 * Room for three full rows: 704 by 600.
 */
export const LIST = { width: 4 * SLOT.width, height: 3 * SLOT.height }

/** Covers what is chosen. */
export const ChosenMark = (place: Place): LayoutNode => (
  <Area width={144} height={144} top={4} centerX={0} {...place}>
    <Frame frame="veil" width={138} height={138} opacity={130} />
    <Frame frame="tick" scale={1.4} />
  </Area>
)

/**
 * `add` goes on the whole slot, so a component given there covers the name as well as the item.
 */
const option = (cell: new () => ChooseCell, add: Parameters<typeof Area>[0]['add'] = []) =>
  prefab(cell, view => (
    <Area {...SLOT} add={add}>
      <ItemSpot node={view.ctn} top={4} centerX={0} />
      <ChosenMark node={view.mark} />
      <Text ref={view.labName} look="note" width={168} fit align="center" bottom={8} centerX={0} />
    </Area>
  ))

/**
 * Nothing is added here, so this cell has no hold handling of its own.
 */
export const chooseResultCell = option(FragGiftZxCell)
/** A long press tells about the item. */
export const chooseOrLookCell = option(ChooseCell, [use(HoldDownClick)])
