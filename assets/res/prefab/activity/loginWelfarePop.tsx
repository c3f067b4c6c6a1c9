/*
 * Lays out the seven-day login popup with two tabs, a free one and a paid one. Both tabs reuse one
 * page layout and one day card; they differ in the panel class and in the marker placed on the
 * card. view.tab links the tab bar to the pages, so the order of the included prefabs must match
 * the order of the labels.
 */
import { type Fields, Include, type LayoutNode, prefab } from '#engine'
import { ACTLoAwardPanel, ACTLoPaidPanel } from '#game/play/activity/login/ACTLoAwardPanel'
import { ACTLoDay } from '#game/play/activity/login/ACTLoDay'
import { ACTLoView } from '#game/play/activity/login/ACTLoView'
import {
  Area,
  Button,
  Cell,
  CloseHint,
  Column,
  Frame,
  Grid,
  Image,
  ItemSpot,
  List,
  Popup,
  press,
  propCell,
  RedDot,
  skin,
  TabPages,
  Tabs,
  Tag,
  Text,
} from '#kit'
import { TimeLeft } from '../../activity/parts'

/**
 * Four cards and three gaps of 16 take 4 * 200 + 3 * 16 = 848, which fits the page width of 860,
 * so seven days need two rows.
 */
const CARD = { width: 200, height: 208 }

/**
 * Shared body of a day card. The order of children is the drawing order: the selection skin lies
 * under the content, the veil and tick cover it, and the ready marker passed by the caller comes
 * last so that the veil can't hide it.
 */
const card = (view: Fields<ACTLoDay>, ready: LayoutNode): LayoutNode => (
  <Area {...CARD} add={[press(), skin('row')]}>
    <Area node={view.xuanzhong} {...CARD} add={[skin('rowOn')]} />
    <Text ref={view.labDay} look="note" size={24} top={12} centerX={0} />
    <Image ref={view.icon} width={112} height={112} y={4} />
    <ItemSpot node={view.ctn} size={100} y={-2} />
    <Text ref={view.labName} size={26} width={170} fit align="center" bottom={18} centerX={0} />
    <Area node={view.mask} {...CARD}>
      <Frame frame="veil" left={8} right={8} top={8} bottom={12} opacity={130} />
      <Frame frame="tick" scale={1.4} />
    </Area>
    {ready}
  </Area>
)

/**
 * Binds the red dot to view.shouchong. The paid card binds a tag to the same field, so the day
 * class can switch either marker without knowing which one it has.
 */
const gift = prefab(ACTLoDay, view => card(view, <RedDot node={view.shouchong} right={-2} top={-4} />))
/** Nothing that costs money lights a dot. */
const offer = prefab(ACTLoDay, view =>
  card(
    view,
    <Area node={view.shouchong} right={-6} top={-22}>
      <Tag right={0} top={0} scale={0.8}>
        可购买
      </Tag>
    </Area>,
  ),
)

/**
 * Used for the page and for the area that holds it in the popup, so both change together.
 */
const WIDTH = 860

/**
 * The heights add up to the popup's page area: 300 for the banner, 2 * 208 + 16 = 432 for the
 * cards, 196 for the award strip and two gaps of 16 make 960. A change to one of them needs the
 * 960 below adjusted too. view.days must hold seven entries.
 */
const Page = ({ view, day }: { view: Fields<ACTLoAwardPanel>; day: typeof gift }): LayoutNode => (
  <Column width={WIDTH} gap={16}>
    <Area width={WIDTH} height={300}>
      <Image ref={view.bg} width={WIDTH} height={300} />
      <Text ref={view.labAd1} look="title" size={56} left={40} top={60} />
      <Text ref={view.labAd2} look="count" size={32} left={44} top={150} />
    </Area>
    <Grid width={WIDTH} gap={16}>
      {[0, 1, 2, 3, 4, 5, 6].map(index => (
        <Cell of={day} ref={view.days[index]!} />
      ))}
    </Grid>
    <Area width={WIDTH} height={196} add={[skin('list')]}>
      <Text ref={view.labDay} look="heading" left={32} centerY={0} />
      <List
        ref={view.list}
        center={view.center}
        cell={propCell}
        horizontal
        nested
        width={380}
        height={140}
        gap={14}
        pad={14}
        x={-20}
      />
      <Button ref={view.btnGet} label={view.labGet} right={28} centerY={0} width={240} />
    </Area>
  </Column>
)

const free = prefab(ACTLoAwardPanel, view => <Page view={view} day={gift} />)
/**
 * Page is typed for ACTLoAwardPanel, so the paid panel has to offer the same bound fields.
 */
const paid = prefab(ACTLoPaidPanel, view => <Page view={view} day={offer} />)

export default prefab(ACTLoView, view => (
  <Popup title="七日之约">
    <TimeLeft ref={view.labTime} />
    <Tabs ref={view.tab} labels={['七日登录', '限时追加']} width={640} />
    <Area width={WIDTH} height={960}>
      <TabPages tab={view.tab} left={0} right={0} top={0} bottom={0}>
        <Include prefab={free} />
        <Include prefab={paid} />
      </TabPages>
    </Area>
    <CloseHint />
  </Popup>
))
