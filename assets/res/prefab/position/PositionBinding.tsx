/*
 * Builds the formation bond popup. A column of text sections comes first, followed by a panel
 * whose seven tabs pick one special formation to describe. The panel creates the tab cell
 * references itself and gives the same ones to the Tab component and to the cells, which is how
 * the component finds the cells it switches. PositionBindingSkillPanel receives that Tab along
 * with the title and description to fill.
 */
import { local, prefab, type Source, use } from '#engine'
import { Tab } from '#game/base/ui/comp/Tab'
import type { TabCell } from '#game/base/ui/comp/TabCell'
import { PositionBindingCell } from '#game/play/position/bindings/PositionBindingCell'
import { PositionBindingSkillPanel } from '#game/play/position/bindings/PositionBindingSkillPanel'
import { PositionBindingTabCell } from '#game/play/position/bindings/PositionBindingTabCell'
import { PositionBindingView } from '#game/play/position/bindings/PositionBindingView'
import {
  Area,
  Cell,
  CloseHint,
  Column,
  FullList,
  Grid,
  Image,
  ListBox,
  Popup,
  press,
  Rich,
  Row,
  skin,
  Text,
} from '#kit'
import { Leaves } from '../../position/leaves'

const WIDTH = 848
/**
 * Room left inside a box after its side padding of 28 twice: 848 - 56 = 792.
 */
const INNER = WIDTH - 56
const TABS = 7

const section = prefab(PositionBindingCell, view => (
  <ListBox width={WIDTH} pad={[20, 28, 24, 28]} gap={8} cross="start">
    <Row gap={8}>
      <Image ref={view.icon} width={48} height={48} />
      <Text ref={view.title} look="heading" />
    </Row>
    <Rich ref={view.content} width={INNER} />
  </ListBox>
))

/**
 * Four tabs and three gaps fill a grid row exactly: 4 × 189 + 3 × 12 = 792, so seven tabs take a
 * row of four and a row of three. The selected look is a separate overlay that starts inactive, so
 * a tab appears unselected until something turns it on.
 */
const tabCell = prefab(PositionBindingTabCell, view => (
  <Area width={189} height={64} add={[skin('tabOff'), press()]}>
    <Area node={view.selectNode} active={false} left={0} right={0} top={0} bottom={0} add={[skin('tabOn')]} />
    <Leaves ref={view.bindCell} scale={0.62} y={2} />
  </Area>
))

const skills = prefab(PositionBindingSkillPanel, view => {
  // Created inside the builder so that each panel has its own references; at module level, two
  // panels would share them. The order of this array is both the order on screen and the order the
  // Tab component gets.
  const cells = Array.from({ length: TABS }, () => local<PositionBindingTabCell>())
  // The cast widens the specific tab cells to the TabCell type that Tab takes. The description
  // column has a fixed height of 100, so the box keeps its size when the text changes.
  return (
    <ListBox width={WIDTH} pad={[20, 28, 24, 28]} gap={12} cross="start">
      <Text look="note">特殊阵容，会触发特殊效果</Text>
      <Grid width={INNER} gap={12} add={[use(Tab, { cells: cells as Source<TabCell>[] }, view.tab)]}>
        {cells.map(cell => (
          <Cell of={tabCell} ref={cell} />
        ))}
      </Grid>
      <Text ref={view.title} look="heading" />
      <Column node={view.content} width={INNER} height={100}>
        <Rich ref={view.desc} width={INNER} />
      </Column>
    </ListBox>
  )
})

export default prefab(PositionBindingView, view => (
  <Popup title="阵容羁绊">
    <FullList ref={view.sections} cell={section} flow="column" gap={16} />
    <Cell of={skills} ref={view.skillPanel} />
    <CloseHint />
  </Popup>
))
