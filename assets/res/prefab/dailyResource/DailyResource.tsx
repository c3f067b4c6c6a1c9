/*
 * Builds the page for the daily resource packs: a banner with title, remaining time, help, score
 * and a button to the exchange shop, above a list of packs for sale. DailyResourceView receives
 * the countdown, the score and the list, whose entries come from the pack prefab.
 */
import { prefab } from '#engine'
import { DailyResourceCell } from '#game/play/dailyResource/DailyResourceCell'
import { DailyResourceView } from '#game/play/dailyResource/DailyResourceView'
import {
  Area,
  Button,
  Cell,
  CountDown,
  Image,
  ItemSpot,
  List,
  ListBox,
  ListRow,
  ownedCellOnDark,
  PayButton,
  RoundButton,
  Row,
  skin,
  Tag,
  Text,
  Veil,
} from '#kit'

/**
 * The special tag is wrapped in its own node, so the cell can hide it through spTag and set its
 * wording through spLab.
 */
const pack = prefab(DailyResourceCell, view => (
  <ListRow width={500} height={348} frame="panel">
    <Text ref={view.itemName} width={440} fit align="center" top={24} centerX={0} />
    <Row gap={20} top={72} centerX={0}>
      <ItemSpot node={view.ctn1} size={128} />
      <ItemSpot node={view.ctn2} size={128} />
    </Row>
    <Text ref={view.desc} look="note" size={24} width={230} left={32} bottom={52} />
    <PayButton ref={view.payBtn} right={24} bottom={32} />
    <Area node={view.spTag} left={4} top={-6}>
      <Tag ref={view.spLab} left={0} top={0} />
    </Area>
  </ListRow>
))

/**
 * The list is 1080 - 24 - 24 = 1032 wide. Two packs with their gap need 500 + 16 + 500 = 1016, and
 * the padding of 8 centres the pair.
 */
export default prefab(DailyResourceView, view => (
  <Area width={1080} height={1634} left={0} right={0} top={0} bottom={0}>
    <Image url="img/store/daily" left={20} right={20} top={16} height={300} />
    <Text look="title" size={52} left={60} top={48}>
      每日资源超值购
    </Text>
    <Text look="count" size={32} left={60} top={128}>
      祝福兑换随心配
    </Text>
    <Veil left={52} top={192}>
      <Text look="onDark">剩余时间:</Text>
      <CountDown ref={view.cdLab} look="onDark" />
    </Veil>
    <RoundButton face="help" node={view.btnTip} right={36} top={28} />
    <Area width={236} height={60} right={296} top={228} add={[skin('currency')]}>
      <Cell of={ownedCellOnDark} ref={view.scoreNum} />
    </Area>
    <Button kind="quiet" node={view.btnShop} width={240} right={40} top={208}>
      祝福商城
    </Button>
    <ListBox flow="free" left={12} right={12} top={332} bottom={12}>
      <List ref={view.rwdList} cell={pack} left={12} right={12} top={10} bottom={12} gap={16} pad={[14, 0, 14, 8]} />
    </ListBox>
  </Area>
))
