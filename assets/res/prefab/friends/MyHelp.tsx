/*
 * Lays out the player's own lending slots over a fixed backdrop of six empty seats, with two notes
 * below. The seats are placed by hand and must land exactly under the list's cells, so both sets
 * of numbers change together.
 */
import { prefab } from '#engine'
import { MyHelpCell } from '#game/play/friend/help/MyHelpCell'
import { MyHelpView } from '#game/play/friend/help/MyHelpView'
import { Area, Button, Frame, List, ListRow, Row, skin, Text } from '#kit'
import { cardSize, HeroCard } from '../../hero/card'

/**
 * The hero card and the "plus" face overlap at the same size inside head, and MyHelpCell picks
 * which one shows. The seat step of 272 is this width 220 plus gap 52, and 368 is height 352 plus
 * 16. Seat 4 lands at left 128 + 272 = 400, top 24 + 368 = 392.
 */
const slot = prefab(MyHelpCell, view => (
  <ListRow width={220} height={352}>
    <Area node={view.head} {...cardSize} top={0} centerX={0}>
      <HeroCard view={view} node={view.chosen} />
      <Area node={view.free} {...cardSize} add={[skin('row')]}>
        <Frame frame="plus" width={92} height={96} y={36} />
        <Text look="note" width={160} align="center" y={-64}>
          点击设置助战食灵
        </Text>
      </Area>
    </Area>
    <Button node={view.btnRequests} size="small" kind="quiet" bottom={8} centerX={0}>
      助战申请
    </Button>
  </ListRow>
))

/** Six heroes can be lent in a week: the seats that are left, behind the list. */
const seats = Array.from({ length: 6 }, (_, index) => ({
  left: 128 + (index % 3) * 272,
  top: 24 + Math.floor(index / 3) * 368,
}))

/** A part of the page of borrowed heroes. */
export default prefab(MyHelpView, view => (
  <Area left={0} right={0} top={0} bottom={0}>
    {seats.map(seat => (
      <Area width={220} height={352} {...seat}>
        <Area {...cardSize} top={0} centerX={0} opacity={110} add={[skin('slot')]} />
      </Area>
    ))}
    <List ref={view.list} cell={slot} gap={[52, 16]} pad={[8, 16]} left={112} right={112} top={16} bottom={100} />
    <Row bottom={32} centerX={0} gap={48}>
      <Text ref={view.labHeroes} look="note" />
      <Text ref={view.labPoints} look="note" />
    </Row>
  </Area>
))
