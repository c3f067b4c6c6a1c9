/*
 * Provides the square slots for a hero's gear, all of one size. In each, the item lies at the
 * bottom with the lock and the plus above it, and both of those start visible, so the view has to
 * switch off what doesn't apply. Only the red dots start hidden.
 */
import { type Fields, type LayoutNode, prefab } from '#engine'
import type { GearSlot } from '#game/play/hero/upLevel/GearSlot'
import { HeroBadgeCell, HeroSpiritCell, HeroTreasureCell, HeroUpLevelEquipCell } from '#game/play/hero/upLevel/slots'
import { Area, Frame, Image, ItemSpot, press, RedDot, skin, Text } from '#kit'

export const SLOT = 128

const Plus = (): LayoutNode => <Frame frame="plus" width={56} height={58} />

/**
 * Its background is a picture that the view sets, unlike the fixed skin of the others.
 */
export const equipSlot = prefab(HeroUpLevelEquipCell, view => (
  <Area width={SLOT} height={SLOT} add={[press()]}>
    <Image ref={view.bg} width={SLOT} height={SLOT} />
    <ItemSpot node={view.ctn} size={SLOT} />
    <Frame frame="lock" node={view.lock} />
    <Area node={view.jia}>
      <Plus />
    </Area>
    <RedDot node={view.dot} active={false} right={-6} top={-6} />
  </Area>
))

/**
 * The lock is an area because it also carries a text below the symbol.
 */
export const badgeSlot = prefab(HeroBadgeCell, view => (
  <Area width={SLOT} height={SLOT} add={[skin('slot'), press()]}>
    <ItemSpot name="ctn" node={view.ctn} size={SLOT} />
    <Area node={view.lock} width={SLOT} height={SLOT}>
      <Frame frame="lock" y={24} scale={0.8} />
      <Text name="lab" ref={view.labLock} look="small" size={20} y={-32} />
    </Area>
    <Area node={view.jia}>
      <Plus />
    </Area>
    <RedDot name="dot" node={view.dot} active={false} right={-6} top={-6} />
  </Area>
))

/**
 * Takes only the three fields that both kinds below have in common, and has no red dot.
 */
const plain = (view: Pick<Fields<GearSlot>, 'ctn' | 'lock' | 'jia'>): LayoutNode => (
  <Area width={SLOT} height={SLOT} add={[skin('slot'), press()]}>
    <ItemSpot node={view.ctn} size={SLOT} />
    <Frame frame="lock" node={view.lock} />
    <Area node={view.jia}>
      <Plus />
    </Area>
  </Area>
)

export const spiritSlot = prefab(HeroSpiritCell, plain)
export const treasureSlot = prefab(HeroTreasureCell, plain)
