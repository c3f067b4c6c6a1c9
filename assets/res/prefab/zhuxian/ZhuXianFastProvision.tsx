/*
 * Lays out the quick supply popup: a question, the sure and the possible gains, a button with its
 * price, and notes on remaining times and privileges. The view fills both lists through their
 * refs, each with its own kind of cell.
 */
import { prefab } from '#engine'
import { ZhuXianFastProvisionView } from '#game/play/zhuXian/ZhuXianFastProvisionView'
import {
  Area,
  buttonPrice,
  Cell,
  CloseHint,
  Column,
  Heading,
  ItemRich,
  itemCell,
  LinkText,
  List,
  ListBox,
  Popup,
  press,
  Rich,
  skin,
  Text,
} from '#kit'
import { dropCell } from '../../zhuxian/drops'

/**
 * Width of the content. The popup adds 112 around it, making 920; the lists take off 32 for the
 * box's two 16 pads, making 776.
 */
const WIDTH = 808

/**
 * The button's label and its price are both placed at y 5, so they overlap if shown together.
 */
export default prefab(ZhuXianFastProvisionView, view => (
  <Popup title="快速补给" width={WIDTH + 112} gap={20}>
    <ItemRich items={view.question} width={WIDTH} align="center" />
    <ListBox pad={[20, 16, 24, 16]} gap={16}>
      <Heading>资源收益</Heading>
      <List ref={view.income} cell={itemCell} width={WIDTH - 32} height={148} gap={16} pad={[0, 8]} />
      <Heading>概率掉落</Heading>
      <List ref={view.drops} cell={dropCell} width={WIDTH - 32} height={148} gap={16} pad={[0, 8]} />
    </ListBox>
    <Area node={view.btnQuick} width={340} height={112} add={[skin('button'), press()]}>
      <Text ref={view.labQuick} look="button" size={36} y={5} />
      <Cell of={buttonPrice} ref={view.cost} y={5} />
    </Area>
    <Rich ref={view.labTimes} look="note" />
    <Column width={WIDTH} pad={[14, 24, 18, 24]} add={[skin('veil')]}>
      <LinkText ref={view.labPrivilege} look="onDark" size={26} width={WIDTH - 48} align="center" />
    </Column>
    <CloseHint />
  </Popup>
))
