/*
 * Lays out the VIP page from top to bottom: current level with progress, a sideways strip of VIP
 * levels, the list of powers, the daily welfare and the gift pack on sale. The strip is a
 * selecting list, while the title, powers, welfare and gift below it are fields the view fills.
 * The level and power cells have their own classes, and rewards use the shared offer cell.
 */
import { prefab } from '#engine'
import { STOVipCell, STOVipPowerCell } from '#game/play/store/vip/STOVipCells'
import { STOVipView } from '#game/play/store/vip/STOVipView'
import {
  Area,
  Button,
  Column,
  Frame,
  guideKey,
  Heading,
  Image,
  List,
  ListBox,
  PriceButton,
  Progress,
  palette,
  press,
  RedDot,
  Rich,
  Row,
  skin,
  Tag,
  Text,
} from '#kit'
import { offerItem } from '../../store/parts'

/**
 * The level text exists twice in the same spot, once on the normal row and once inside the select
 * area, whose skin covers the whole cell; both labels need the same text or it would change on
 * selection. The select area is tied by its name and not by a view field, so keep that name. Icon,
 * lock and dot come later and stay visible over the selected skin. The ctn area is left empty for
 * the cell class to fill.
 */
const level = prefab(STOVipCell, view => (
  <Area width={176} height={216} add={[press()]}>
    <Area left={0} right={0} top={0} bottom={0} add={[skin('row')]} />
    <Text ref={view.labels[0]!} look="heading" size={34} top={12} centerX={0} />
    <Area name="select" left={0} right={0} top={0} bottom={0}>
      <Area left={0} right={0} top={0} bottom={0} add={[skin('rowOn')]} />
      <Text ref={view.labels[1]!} look="number" size={34} top={12} centerX={0} />
    </Area>
    <Area node={view.ctn} width={104} height={104} y={2} />
    <Text ref={view.labName} look="note" size={22} width={156} fit align="center" bottom={16} centerX={0} />
    <Frame node={view.lock} frame="lock" width={44} height={44} right={10} top={8} />
    <RedDot node={view.dot} right={-2} top={-4} />
  </Area>
))

/**
 * The text area ends at 48 + 800 = 848 and the New tag's area begins at 960 - 16 - 80 = 864, so
 * the two keep 16 apart.
 */
const power = prefab(STOVipPowerCell, view => (
  <Area width={960} height={52}>
    <Frame frame="tick" width={28} height={28} left={8} centerY={0} />
    <Area width={800} height={40} left={48} centerY={0}>
      <Rich ref={view.text} size={28} left={0} centerY={0} />
    </Area>
    <Area node={view.fresh} width={80} height={40} right={16} centerY={0}>
      <Tag centerX={0} centerY={0}>
        New
      </Tag>
    </Area>
  </Area>
))

/**
 * The powers box is the one block anchored at both top and bottom, so it takes up any change in
 * page height; at 1634 it is 1634 - 412 - 560 = 662 high. Its bottom of 560 clears the welfare
 * panel, which reaches 288 + 260 = 548, and that in turn clears the gift panel, which ends at 12 +
 * 268 = 280. Making either lower panel taller means raising the offsets above it. The recharge
 * link and the crown are not buttons but get their taps from press().
 */
export default prefab(STOVipView, view => (
  <Area width={1080} height={1634} left={0} right={0} top={0} bottom={0}>
    <Area width={1032} height={140} top={16} centerX={0} add={[skin('panel')]}>
      <Image
        node={view.btnPoints}
        url="img/icon/itemcrown_gold"
        width={96}
        height={96}
        left={28}
        centerY={4}
        add={[press()]}
      />
      <Text ref={view.labLevel} look="heading" left={140} top={26} />
      <Progress ref={view.bar} label={view.labBar} width={540} height={36} left={140} bottom={28} />
      <Area node={view.btnCharge} width={232} height={64} right={28} centerY={2} add={[press()]}>
        <Text color={palette.link}>前往充值&gt;</Text>
      </Area>
    </Area>
    <List
      ref={view.levels}
      cell={level}
      select
      horizontal
      width={1048}
      height={232}
      gap={8}
      pad={[12, 8, 0, 8]}
      top={164}
      centerX={0}
    />
    <ListBox flow="free" left={20} right={20} top={412} bottom={560}>
      <Heading ref={view.labTitle} top={12} centerX={0} />
      <List ref={view.powers} cell={power} left={20} right={20} top={76} bottom={16} arrow />
    </ListBox>
    <Area width={1040} height={260} bottom={288} centerX={0} add={[skin('panel')]}>
      <Column left={36} top={28} cross="start">
        <Text look="heading">专属福利</Text>
        <Text look="note">每日可领</Text>
      </Column>
      <List
        ref={view.welfare}
        cell={offerItem}
        horizontal
        width={560}
        height={140}
        gap={12}
        pad={8}
        left={232}
        centerY={2}
      />
      <Button
        ref={view.btnWelfare}
        dot={view.dotWelfare}
        size="small"
        right={32}
        centerY={2}
        add={[guideKey('vip_lingqu')]}
      >
        领取
      </Button>
    </Area>
    <Area width={1040} height={268} bottom={12} centerX={0} add={[skin('panel')]}>
      <Column left={36} top={28} cross="start" gap={6}>
        <Text look="heading">超值购买</Text>
        <Row gap={4}>
          <Text look="note">原价</Text>
          <Image ref={view.oldIcon} width={40} height={40} />
          <Text ref={view.oldPrice} look="note" />
        </Row>
      </Column>
      <List
        ref={view.gift}
        center={view.giftCenter}
        cell={offerItem}
        horizontal
        width={440}
        height={140}
        gap={12}
        pad={8}
        x={-30}
      />
      <Area width={264} height={120} right={24} centerY={0}>
        <PriceButton ref={view.btnGift} price={view.price} width={256}>
          购买
        </PriceButton>
      </Area>
    </Area>
  </Area>
))
