/*
 * Lays out a savings page where topping up unlocks stages and their rewards are claimed from a
 * list. The header shows today's amount and a countdown, and two bars compare what is stored with
 * what is claimed. The view class drives the page and the cell class one stage. An input blocker
 * and a trail effect wait inactive at the end of the tree until they are switched on.
 */
import { BlockInput, prefab, use } from '#engine'
import { ActValueStoragCell } from '#game/play/activity/storage/ActValueStoragCell'
import { ActValueStorageView } from '#game/play/activity/storage/ActValueStorageView'
import {
  Area,
  Button,
  Column,
  CountDown,
  Effect,
  Image,
  List,
  ListBox,
  ListRow,
  Progress,
  Rich,
  RoundButton,
  Row,
  rewardCell,
  skin,
  Text,
  Veil,
} from '#kit'

/**
 * The reward list ends at 24 + 620 = 644 and the state area begins at 1008 - 36 - 264 = 708, so 64
 * units stay free between them.
 */
const ROW = { width: 1008, height: 216 }

/**
 * The claim button, the top-up block, the locked text and the claimed text share the area on the
 * right. The cell class picks which to show, and two active at once would overlap. Here tip is the
 * row's text, while in the page view the same name is the help button.
 */
const stage = prefab(ActValueStoragCell, view => (
  <ListRow {...ROW} frame="panel">
    <Rich ref={view.tip} left={36} top={20} />
    <List
      ref={view.content}
      cell={rewardCell}
      horizontal
      nested
      width={620}
      height={128}
      gap={14}
      pad={8}
      left={24}
      bottom={20}
    />
    <Area width={264} height={160} right={36} centerY={2}>
      <Button node={view.receive} size="small">
        领取
      </Button>
      <Area node={view.shop} width={264} height={160}>
        <Progress ref={view.bar} label={view.lab} width={264} y={48} />
        <Button node={view.goShop} size="small" kind="quiet" y={-28} width={208}>
          前往充值
        </Button>
      </Area>
      <Text node={view.noOpen} look="faint">
        未解锁
      </Text>
      <Area node={view.receiveOver} width={184} height={84}>
        <Text look="note">已领取</Text>
      </Area>
    </Area>
  </ListRow>
))

/**
 * Shared by both bars, so equal fractions end at the same horizontal position and can be compared
 * by eye.
 */
const BAR = 760

/**
 * The mask reaches 200 units beyond the page at the top and bottom, so it also blocks input around
 * it. It starts inactive because the page could not be used otherwise. It follows the list, so it
 * lies over the list, and the trail effect follows the mask so that it is drawn above both.
 */
export default prefab(ActValueStorageView, view => (
  <Area width={1080} height={1634} left={0} right={0} top={0} bottom={0}>
    <Image url="img/activity/storage" left={0} right={0} top={-40} height={480} />
    <Area centerX={10} top={554}>
      <Effect ref={view.ui} url="activity/bank" />
    </Area>
    <Column left={36} top={24} cross="start" gap={12}>
      <Text look="title" size={64}>
        超值储存
      </Text>
      <Veil>
        <Text look="onDark">今日充值</Text>
        <Text ref={view.moneyNum} look="count" size={38} color="#ffda59" />
        <Text look="onDark">元，存下一份</Text>
      </Veil>
      <Veil>
        <Text look="onDark" size={26}>
          活动倒计时：
        </Text>
        <CountDown ref={view.time} look="onDark" size={26} />
      </Veil>
    </Column>
    <RoundButton face="help" node={view.tip} right={20} top={20} />
    <Area width={1040} height={168} top={330} centerX={0} add={[skin('panel')]}>
      <Row gap={20} top={24} centerX={0}>
        <Text look="note">已存</Text>
        <Progress ref={view.unlocked} width={BAR} height={26} />
      </Row>
      <Row gap={20} top={62} centerX={0}>
        <Text look="note">已领</Text>
        <Progress ref={view.claimed} label={view.num} color="green" width={BAR} height={36} />
      </Row>
      <Text look="note" size={24} bottom={22} centerX={0}>
        储蓄碎钻将通过邮件发放
      </Text>
    </Area>
    <ListBox flow="free" left={12} right={12} top={512} bottom={12}>
      <List ref={view.list} cell={stage} left={12} right={12} top={10} bottom={12} gap={14} pad={[14, 0, 14, 12]} />
    </ListBox>
    <Area node={view.mask} active={false} left={0} right={0} top={-200} bottom={-200} add={[use(BlockInput)]} />
    <Effect ref={view.guiji} active={false} url="activity/trail" />
  </Area>
))
