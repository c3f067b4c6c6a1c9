/*
 * Lays out the whole reveal: ten small cards in one layer, a single large one in another, the
 * title, the page of a great hero, the summoning scene and a white sheet. Later elements cover
 * earlier ones, so the scene hides the cards and the white sheet can flash over everything. The
 * cards have no `ref`: the view is handed only their layers.
 */
import { type LayoutNode, local, type Node, prefab, use } from '#engine'
import { HCHeroCallAniView } from '#game/play/heroCall/CallAni/HCHeroCallAniView'
import { SummonScene } from '#game/play/heroCall/CallAni/SummonScene'
import { CommonSuccTitle } from '#game/play/notice/CommonSuccTitle'
import { Area, Backdrop, Cell, Effect, palette, skin, Text, Title } from '#kit'
import { cardCell, summonCard } from './card'
import { heroPage } from './heroPage'

/** The pot stands on the round hearth of this yard. */
export const Yard = ({ children }: { children?: LayoutNode }): LayoutNode => (
  <Area>
    <Backdrop url="img/heroCall/yard" />
    {children}
  </Area>
)
/**
 * Height of the hearth in the yard's picture, measured from the middle; it must follow that
 * picture.
 */
export const HEARTH = -320

/**
 * The stove comes after the dark sheet, not inside `Yard`, so that it stays bright. The hint
 * stands outside `stage` and is not moved or hidden with it.
 */
const scene = prefab(SummonScene, view => (
  <Area width={1080} height={2400}>
    <Area node={view.stage}>
      <Yard />
      <Area width={1080} height={2600} color="#140c24" opacity={135} add={[skin('white')]} />
      <Effect ref={view.stove} y={HEARTH} />
    </Area>
    <Area node={view.hint} x={400} y={-860}>
      <Text look="onDark">点击跳过</Text>
    </Area>
  </Area>
))

/** Rows of three, four and three. */
const places = [3, 4, 3].flatMap((count, row) =>
  Array.from({ length: count }, (_, index) => ({
    x: (index - (count - 1) / 2) * (summonCard.width + 20),
    y: (1 - row) * (summonCard.height + 28),
  })),
)

/** Who came, for the window of a call and for shared results. */
export const reveal = prefab(HCHeroCallAniView, view => {
  // Joins two elements: `Title` fills it with its node, and `CommonSuccTitle` on the area around
  // it receives that node.
  const title = local<Node>()
  return (
    <Area width={1080} height={1920} left={0} right={0} top={0} bottom={0}>
      <Area node={view.layer} y={40}>
        {places.map(place => (
          <Cell of={cardCell} {...place} />
        ))}
      </Area>
      <Area node={view.layer1} y={40} scale={1.8}>
        <Cell of={cardCell} />
      </Area>
      <Area width={560} height={104} top={150} centerX={0} add={[use(CommonSuccTitle, { title }, view.title)]}>
        <Title node={title} title="恭喜获得" width={560} />
      </Area>
      <Cell of={heroPage} ref={view.layerHero} />
      <Cell of={scene} ref={view.video} />
      <Area node={view.aniWhite} width={1080} height={2600} color={palette.white} add={[skin('white')]} />
    </Area>
  )
})
