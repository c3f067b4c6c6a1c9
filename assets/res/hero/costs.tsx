/*
 * Draws two kinds of places for heroes used as payment, and the hint for an empty list. Both hold
 * an item spot and a plus, but in opposite order. In the cost slot the veil and plus lie over the
 * item and go away only when `grid` is switched off; in the payer's face the plus lies beneath, so
 * an item covers it.
 */
import { type LayoutNode, type Node, prefab, type Sink } from '#engine'
import { HeroCostCell } from '#game/play/hero/upStar/HeroCostCell'
import { Area, Empty, Frame, ItemSpot, press, skin, Text } from '#kit'

const SIZE = 144

/** A place for heroes that pay for something: `<Cell of={heroCostSlot} ref={view.heroCostCells[0]} />`. */
export const heroCostSlot = prefab(HeroCostCell, view => (
  <Area width={220} height={224} add={[press()]}>
    <Area width={SIZE} height={SIZE} top={0} centerX={0}>
      <ItemSpot node={view.ctn} size={SIZE} />
      <Area node={view.grid} width={SIZE} height={SIZE}>
        <Frame frame="veil" width={SIZE - 8} height={SIZE - 8} opacity={110} />
        <Frame frame="plus" width={60} height={62} />
      </Area>
    </Area>
    <Text ref={view.labName} look="note" size={24} width={220} fit align="center" top={148} centerX={0} />
    <Text ref={view.labNum} size={28} bottom={0} centerX={0} />
  </Area>
))

/**
 * The veil over a face is 8 smaller, 144, so a rim of 4 stays visible on each side.
 */
const PAYER = 152

interface PayerProps {
  ctn: Sink<Node>
  /**
   * Holds both the veil and the tick, so one switch shows them together. It starts off.
   */
  mask: Sink<Node>
  /**
   * Without this sink no lock is built at all; with it the lock starts hidden.
   */
  lock?: Sink<Node>
}

/** Somebody who may pay: ticked when picked, and a plus where the view shows nobody. */
export const PayerFace = ({ ctn, mask, lock }: PayerProps): LayoutNode => (
  <Area width={PAYER} height={PAYER} add={[press()]}>
    <Area width={PAYER} height={PAYER} add={[skin('slot')]}>
      <Frame frame="plus" width={64} height={66} />
    </Area>
    <ItemSpot node={ctn} size={PAYER} />
    <Area node={mask} active={false} width={PAYER} height={PAYER}>
      <Frame frame="veil" width={PAYER - 8} height={PAYER - 8} opacity={130} />
      <Frame frame="tick" scale={1.4} />
    </Area>
    {lock && <Frame frame="lock" node={lock} active={false} right={4} bottom={4} />}
  </Area>
)

/** For lists that hold nothing but the plus. */
export const NobodyFits = ({ node }: { node: Sink<Node> }): LayoutNode => (
  <Empty node={node} active={false}>
    还没有合适的，点加号看看去哪儿找
  </Empty>
)
