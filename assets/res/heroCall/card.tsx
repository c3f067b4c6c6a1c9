/*
 * Builds the card that turns up in a reveal, stacked from back to front: shade and glow, the
 * card's back, the faces, then the label and two empty effect nodes. A face is a prefab of its
 * own, built once for one portrait and once for two, and both lie on the same spot of the card.
 * Nothing here hides either face, so `HCHeroCallAniCardCell` has to decide which one shows.
 */
import { Mask, prefab, use } from '#engine'
import { CardFace } from '#game/play/heroCall/CallAni/CardFace'
import { HCHeroCallAniCardCell } from '#game/play/heroCall/CallAni/HCHeroCallAniCardCell'
import { Area, Cell, Effect, Image, Row, skin, Tag } from '#kit'

/**
 * The reveal also spaces its rows by this size, so a change here moves all its cards.
 */
export const summonCard = { width: 232, height: 354 } as const
/** The frame covers the portrait's corners. */
const EDGE = 7

/** The upper side, with one portrait or two halves. */
const faceOf = (heads: 1 | 2) =>
  prefab(CardFace, view => {
    // Inside the edge 218 are left: one portrait takes all of it, each of two takes 109. Two
    // halves sit at x -54.5 and 54.5 and are masked to 105, so 4 of the brown strip behind them
    // stay visible as a seam.
    const width = (summonCard.width - 2 * EDGE) / heads
    // The portrait is 340 high and, at 420 to 640, about 223 wide, so the mask trims its sides and
    // it is not squeezed.
    const height = summonCard.height - 2 * EDGE
    return (
      <Area {...summonCard}>
        {heads > 1 && <Area width={EDGE} height={height} color="#3a1710" add={[skin('white')]} />}
        {Array.from({ length: heads }, (_, index) => (
          <Area x={(index - (heads - 1) / 2) * width} width={width - (heads - 1) * 4} height={height} add={[use(Mask)]}>
            <Image ref={view.portraits[index]} width={(height * 420) / 640} height={height} />
          </Area>
        ))}
        <Image ref={view.bg} {...summonCard} />
        <Effect ref={view.lizi} url="ui/heroCall/lizi" />
        <Effect ref={view.lizi_xin} url="ui/heroCall/lizi_xin" />
        <Image ref={view.camp} width={56} height={56} left={4} top={4} />
        <Image ref={view.pinji} width={96} height={50} right={8} top={8} />
        <Row gap={-5} bottom={14} centerX={0}>
          {[0, 1, 2, 3, 4].map(index => (
            <Image ref={view.stars[index]} width={42} height={42} />
          ))}
        </Row>
      </Area>
    )
  })
const [single, twins] = [faceOf(1), faceOf(2)]

/** A card of a reveal. */
export const cardCell = prefab(HCHeroCallAniCardCell, view => (
  <Area {...summonCard}>
    <Area node={view.shade} width={3000} height={5000} color="#0d0918" active={false} add={[skin('white')]} />
    <Image url="img/heroCall/gleam" node={view.omen} width={328} height={450} active={false} />
    <Area node={view.halo} active={false}>
      <Effect url="ui/heroCall/halo" />
    </Area>
    <Image url="img/heroCall/cardback" {...summonCard} />
    <Cell of={single} ref={view.hero} />
    <Cell of={twins} ref={view.hero_2} />
    <Tag node={view.labDouble} color="#e0568a" centerX={0} bottom={66}>
      双生之灵
    </Tag>
    <Area node={view.saoguang} />
    <Area node={view.double} />
  </Area>
))
