/*
 * Builds the formation page: two tabs, a back button and a list of formation cards. Each card
 * shows a board of ten cells on the left, and on the right its title, three equipment slots and a
 * row of group tabs. One index ties a board cell together, as places, view.positions, view.adds
 * and view.heads are all read with it.
 */
import { prefab } from '#engine'
import { PositionHeadCell } from '#game/play/position/board/PositionHeadCell'
import { PositionGroupPreviewCell } from '#game/play/position/overview/PositionGroupPreviewCell'
import { PositionView } from '#game/play/position/PositionView'
import { Area, Cell, Frame, Image, ItemSpot, List, ListRow, press, RoundButton, Row, skin, Tabs, Text } from '#kit'

/**
 * Side of a board cell. The head is scaled to it as well, so changing it resizes both.
 */
const SIZE = 96
/**
 * Distances between cell centres, leaving 12 between columns and 2 between rows. Column 0 stands
 * at x 108 with y 98, 0 and -98; column 1 at x 0 with y 147, 49, -49 and -147; column 2 at x -108.
 * The indexes run 0 to 2, 3 to 6 and 7 to 9, so reordering the columns would move heads to other
 * cells.
 */
const [STEP_X, STEP_Y] = [108, 98]

/** The board as in the formation window, the first three cells nearest to the opponent. */
const places = [3, 4, 3].flatMap((rows, column) =>
  Array.from({ length: rows }, (_, row) => ({ x: (1 - column) * STEP_X, y: ((rows - 1) / 2 - row) * STEP_Y })),
)

/**
 * Laid out at 140 and then scaled by 96/140, about 0.69, to fit a board cell. The sizes and
 * offsets inside are therefore in the larger measure.
 */
const head = prefab(PositionHeadCell, view => (
  <Area width={140} height={140} scale={SIZE / 140}>
    <Image ref={view.frame} width={140} height={140} />
    <Image ref={view.icon} width={122} height={122} />
    <Image ref={view.camp} width={48} height={48} left={2} top={2} />
    <Text ref={view.labLevel} look="count" size={34} right={12} top={6} />
    <Row gap={-6} bottom={-4} centerX={0}>
      {[0, 1, 2, 3, 4].map(index => (
        <Image ref={view.stars[index]} name={`star${index}`} width={34} height={34} />
      ))}
    </Row>
  </Area>
))

/**
 * The captions under the slots repeat their left edge, width of 124 and gap of 24, and stay
 * aligned only while these agree.
 */
const card = prefab(PositionGroupPreviewCell, view => {
  // Called once in each slot for an element of its own. It comes before the icon or item, which is
  // then drawn over the faint plus.
  const empty = () => <Frame frame="plus" width={40} height={42} opacity={110} />
  // Spread into all three slots, so that they share their size, skin and press response.
  const slot = { width: 124, height: 124, add: [skin('slot'), press()] }
  return (
    <ListRow width={1024} height={452} frame="panel">
      <Area left={40} top={30} width={328} height={392}>
        {places.map((place, index) => (
          <Image ref={view.positions[index]} width={SIZE} height={SIZE} {...place}>
            <Frame node={view.adds[index]} frame="plus" width={40} height={42} opacity={150} />
            <Cell of={head} ref={view.heads[index]} />
          </Image>
        ))}
      </Area>
      <Text ref={view.title} look="heading" size={38} left={420} top={40} />
      <Row left={420} top={124} gap={24}>
        <Area node={view.btnArtifact} {...slot}>
          {empty()}
          <Image ref={view.hallowIcon} width={100} height={100} />
        </Area>
        <Area node={view.btnAura} {...slot}>
          {empty()}
          <Image ref={view.haloIcon} width={100} height={100} />
        </Area>
        <Area node={view.btnVehicle} {...slot}>
          {empty()}
          <ItemSpot node={view.vehicleCtn} size={116} />
        </Area>
      </Row>
      <Row left={420} top={252} gap={24}>
        {['圣器', '光环', '载具'].map(name => (
          <Text look="note" width={124} align="center">
            {name}
          </Text>
        ))}
      </Row>
      <Tabs ref={view.groupTab} labels={['一队', '二队', '三队', '调整']} width={568} gap={8} left={420} bottom={36} />
    </ListRow>
  )
})

/** A page of the hero window. */
export default prefab(PositionView, view => (
  <Area left={0} right={0} top={0} bottom={0}>
    <Tabs ref={view.tab} labels={['进攻编队', '防守编队']} top={0} centerX={0} />
    <RoundButton face="back" node={view.btnClose} left={20} top={-8} />
    <List ref={view.postionList} cell={card} gap={16} pad={[8, 8]} left={20} right={20} top={96} bottom={56} />
  </Area>
))
