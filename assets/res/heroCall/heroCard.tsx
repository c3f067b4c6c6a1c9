import { prefab } from '#engine'
import { HCHeroCard } from '#game/play/heroCall/HCHeroCard'
import { Image, ListRow, Row, Text } from '#kit'

/** A hero of a row: `<Cell of={heroCard} ref={view.cards[0]} />`. */
export const heroCard = prefab(HCHeroCard, view => (
  <ListRow width={240} height={400} frame="slot">
    <Image ref={view.head} width={216} height={328} top={12} centerX={0} />
    <Image ref={view.camp} width={56} height={56} left={6} top={6} />
    <Row gap={-4} bottom={66} centerX={0}>
      {[0, 1, 2, 3, 4].map(index => (
        <Image ref={view.stars[index]} width={40} height={40} />
      ))}
    </Row>
    <Row gap={6} bottom={12} centerX={0}>
      <Image ref={view.job} width={40} height={40} />
      <Text ref={view.labName} size={28} />
    </Row>
  </ListRow>
))
