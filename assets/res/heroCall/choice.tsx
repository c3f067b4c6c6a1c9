/*
 * Builds the cell of a hero in a list of choices, with or without a price below the name. Both
 * kinds share one layout and the view class `HCHeroCallCell`; only the type of the choice and the
 * price row differ. The marks for not owned, chosen and fulfilled all lie over the picture, and
 * the view gets a node for each.
 */
import { type LayoutNode, prefab } from '#engine'
import { HCHeroCallCell, type HeroChoice } from '#game/play/heroCall/HCHeroCallCell'
import type { WishChoice } from '#game/play/heroCall/HeroCallChoosen/HCHeroCallChoosenView'
import { Area, Frame, Image, ItemSpot, ListRow, Row, Tag, Text } from '#kit'

/**
 * Without `priced` the view gets no `ndCost`, `niCost` or `lbCostCount` from here.
 */
const cellOf = <Choice extends HeroChoice>(priced: boolean) =>
  prefab(HCHeroCallCell<Choice>, (view): LayoutNode => {
    // The price row is 44 high and stands at the bottom, so in 264 it begins at 220, just where
    // the cell without a price ends.
    const height = priced ? 264 : 220
    return (
      <ListRow width={196} height={height}>
        <ItemSpot node={view.ctn} size={172} top={0} centerX={0} />
        <Area width={172} height={172} top={0} centerX={0}>
          <Tag node={view.maskForUnHaved} color="#8a7360" centerX={0} bottom={-2}>
            未拥有
          </Tag>
          <Area node={view.maskForChoosend}>
            <Frame frame="veil" width={160} height={160} opacity={120} />
            <Frame frame="tick" scale={1.5} />
          </Area>
          <Area node={view.maskForRealizeed}>
            <Frame frame="veil" width={160} height={160} opacity={170} />
            <Tag color="#4ea72e">已实现</Tag>
          </Area>
        </Area>
        <Text ref={view.lbName} look="note" width={192} fit align="center" top={178} centerX={0} />
        {priced && (
          <Row node={view.ndCost} gap={4} bottom={0} centerX={0}>
            <Image ref={view.niCost} width={44} height={44} />
            <Text ref={view.lbCostCount} size={28} />
          </Row>
        )}
      </ListRow>
    )
  })

/** A hero to choose, and one with its price. */
export const choiceCell = cellOf<HeroChoice>(false)
/**
 * The same class at run time as above; `WishChoice` only narrows the type.
 */
export const pricedChoiceCell = cellOf<WishChoice>(true)
