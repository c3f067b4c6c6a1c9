/*
 * Draws a hero's card in layers: the quality picture, then the head, both covering the card, then
 * camp, stars, rank picture and level. The caller's children come last.
 */
import type { Fields, LayoutNode } from '#engine'
import type { HeroCardCell } from '#game/play/hero/HeroCardCell'
import { Image, ListRow, type Place, palette, Row, skin, Text } from '#kit'

/**
 * The two large pictures keep this size even if a caller passes another, since `place` overrides
 * it on the row only.
 */
export const cardSize = { width: 190, height: 240 } as const

/** A hero in a list of cards. Marks of the list's own come as children; they lie on top. */
export const HeroCard = ({
  view,
  children,
  ...place
}: Place & { view: Omit<Fields<HeroCardCell>, 'data'> }): LayoutNode => (
  <ListRow {...cardSize} {...place}>
    <Image ref={view.imgQuality} {...cardSize} />
    <Image ref={view.imgHead} {...cardSize} />
    <Image ref={view.imgCamp} width={52} height={52} left={4} top={3} />
    <Row gap={-6} bottom={12} left={10}>
      {[0, 1, 2, 3, 4].map(index => (
        <Image ref={view.stars[index]} width={32} height={32} />
      ))}
    </Row>
    <Image ref={view.imgPinji} width={84} height={44} left={6} bottom={42} />
    <Row pad={[0, 12]} right={10} bottom={46} color={palette.cream} opacity={235} add={[skin('whiteRound')]}>
      <Text ref={view.labLevel} size={26} />
    </Row>
    {children}
  </ListRow>
)
