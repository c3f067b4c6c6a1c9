/*
 * Shows the kit's elements with fixed sample values, to judge their looks side by side. It is
 * built with `null` for a view, so no view class drives it, and the empty objects passed as
 * `back`, `help`, `dot` or `more` merely switch a part on. Six sections stand in two columns at
 * half size, and two sample windows below them at 0.46. Each scaled area is anchored at the corner
 * it is aligned to, so it shrinks towards that corner and its margin holds.
 */
import { Include, type LayoutNode, Mask, prefab, use } from '#engine'
import {
  Area, Avatar, Bubble, Button, Card, Check, Chest, Clock, Column, Cost, Divider, Empty, Heading, IconButton, Input,
  ListBox, Panel, Progress, Purse, Rich, RoundButton, Row, Screen, Slide, Stars, Stepper, TabFace,
  Tag, Text, Title, Veil,
} from '#kit' // biome-ignore format: a list
import { icons } from './samples/icons'
import Shop from './samples/Shop'
import { Slot } from './samples/Slot'
import TaskList from './samples/TaskList'

/**
 * The width is made for two columns: twice 1048 and twice the margin of 24 make 2144 of the 2160
 * that are halved to the screen's 1080.
 */
const Section = ({ name, children }: { name: string; children: LayoutNode | LayoutNode[] }): LayoutNode => (
  <Panel width={1048} gap={24} cross="center">
    <Heading>{name}</Heading>
    {children}
  </Panel>
)

/**
 * Without `kind` and `size` a button is main and normal. Three large ones take 960, hence the gap
 * of only 4. The one with an icon goes another way through `Button`: its caption stands in a row
 * after a picture of 40 and is not fitted to the width. The faces "round" and "roundQuiet" are
 * left out, as they are blank grounds for an icon.
 */
const Buttons = () => (
  <Section name="按钮">
    <Row gap={4}>
      <Button size="large">开始挑战</Button>
      <Button kind="quiet" size="large">
        再想想
      </Button>
      <Button disabled size="large">
        未解锁
      </Button>
    </Row>
    <Row gap={16}>
      <Button dot={{}}>领取</Button>
      <Button kind="quiet">取消</Button>
      <Button kind="danger">放弃</Button>
    </Row>
    <Row gap={16}>
      <Button size="small">前往</Button>
      <Button size="small" kind="quiet">
        详情
      </Button>
      <Button size="small" icon={icons.gemSmall}>
        120
      </Button>
      <Button size="small" kind="danger">
        删除
      </Button>
    </Row>
    <Row gap={12}>
      {(['back', 'close', 'help', 'search', 'settings', 'plus', 'minus', 'arrow'] as const).map(face => (
        <RoundButton face={face} />
      ))}
    </Row>
  </Section>
)

/**
 * The rich text is a string in braces because JSX would read its angle brackets as elements. The
 * second price shows the look for a player who has too little, 80 of 120; the look is set by hand
 * and not worked out from the text.
 */
const Texts = () => (
  <Section name="文字">
    <Row gap={32}>
      <Title title="获得奖励" />
      <Text look="heading">食灵图鉴</Text>
    </Row>
    <Column cross="start" gap={12}>
      <Text>正文：慢火炖出来的汤，最暖人心。</Text>
      <Text look="note">说明：每天五点刷新，最多保留三天。</Text>
      <Rich width={920}>
        {
          '<color=#e8640c>坊主</color>送来了<color=#a865e6>【热腾腾的见识】</color>，快去<color=#2f86c9><u>看看</u></color>吧！'
        }
      </Rich>
    </Column>
    <Row gap={24}>
      <Tag>限时</Tag>
      <Tag color="#4ea72e">已拥有</Tag>
      <Tag color="#3f9fe6">稀有</Tag>
      <Clock>02:15:30</Clock>
      <Veil>
        <Text look="onDark">第 3 章</Text>
      </Veil>
    </Row>
    <Divider />
    <Row gap={40}>
      <Cost icon={icons.goldSmall}>8000</Cost>
      <Cost icon={icons.gemSmall} look="bad">
        80/120
      </Cost>
      <Purse icon={icons.goldSmall} more={{}}>
        128.6K
      </Purse>
    </Row>
  </Section>
)

/**
 * Covers the variants of a slot: five qualities, with and without a count, and the empty one with
 * a plus. The avatars have levels of one and of two digits to show how the badge copes with both.
 */
const Items = () => (
  <Section name="物品与头像">
    <Row gap={8}>
      <Slot quality={1} icon={icons.basket}>
        3
      </Slot>
      <Slot quality={2} icon={icons.jar}>
        12
      </Slot>
      <Slot quality={3} icon={icons.pot}>
        99
      </Slot>
      <Slot quality={4} icon={icons.medal} />
      <Slot quality={5} icon={icons.gift} />
      <Slot plus />
    </Row>
    <Row gap={32}>
      <Avatar url={icons.head} level={68} />
      <Avatar url={icons.head2} level={7} />
      <Column gap={8}>
        <Stars count={3} />
        <Stars count={5} size={52} />
      </Column>
      <IconButton icon={icons.gift} dot={{}}>
        礼包
      </IconButton>
      <IconButton icon={icons.crown}>排行</IconButton>
    </Row>
  </Section>
)

/**
 * The fill and the caption of a bar are separate: 0.45 goes with 45/100 and 0.8 with 8000/10000,
 * so change both together.
 */
const Values = () => (
  <Section name="进度与数量">
    <Row gap={32}>
      <Progress progress={0.45} width={440}>
        45/100
      </Progress>
      <Progress progress={0.8} width={440} color="green" height={40}>
        8000/10000
      </Progress>
    </Row>
    <Stepper width={880} />
    <Row gap={48}>
      <Slide width={400} progress={0.6} />
      <Chest>20</Chest>
      <Chest opened>40</Chest>
    </Row>
  </Section>
)

/**
 * `TabFace` is only the look of a tab. Which one is selected is written here, and nothing in this
 * section switches it.
 */
const Inputs = () => (
  <Section name="输入">
    <Row gap={24}>
      <Input placeholder="给食灵起个名字" width={520} />
      <Check checked>自动</Check>
      <Check>跳过</Check>
    </Row>
    <Row gap={8}>
      <TabFace selected>每日</TabFace>
      <TabFace>每周</TabFace>
      <TabFace>成就</TabFace>
    </Row>
  </Section>
)

/**
 * Cards of 920 leave 20 at either side of their box of 960. The first has `on` and the second
 * doesn't, to compare the two states. Each `Text` in the bubble is a line of its own.
 */
const Rest = () => (
  <Section name="列表与提示">
    <ListBox width={960}>
      <Card on width={920} align="between">
        <Text>第一名 · 小满</Text>
        <Text look="good">+120</Text>
      </Card>
      <Card width={920} align="between">
        <Text>第二名 · 阿福</Text>
        <Text look="bad">-30</Text>
      </Card>
    </ListBox>
    <Row gap={64}>
      <Bubble>
        <Text>火候到了，</Text>
        <Text>再等一小会儿。</Text>
      </Bubble>
      <Empty>还没有收到邮件</Empty>
    </Row>
  </Section>
)

/** Every element of the kit in one picture, and a window made of them. */
export default prefab(null, () => (
  <Screen title="厨房里的一切" back={{}} help={{}}>
    <Area width={2160} height={1800} scale={0.5} anchorX={0} anchorY={1} left={0} top={0}>
      <Column gap={8} left={24} top={24}>
        <Buttons />
        <Texts />
        <Items />
      </Column>
      <Column gap={8} right={24} top={24}>
        <Values />
        <Inputs />
        <Rest />
      </Column>
    </Area>
    <Area width={1080} height={1920} scale={0.46} anchorX={0} anchorY={0} left={16} bottom={12}>
      <Area centerX={0} centerY={0}>
        <Include prefab={TaskList} />
      </Area>
    </Area>
    <Area width={1080} height={1920} scale={0.46} anchorX={1} anchorY={0} right={24} bottom={12} add={[use(Mask)]}>
      <Include prefab={Shop} />
    </Area>
  </Screen>
))
