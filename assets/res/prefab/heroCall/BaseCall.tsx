/*
 * Lays out the page for calling characters, with a friendship pool and a super pool as two tabbed
 * pages under shared tabs and a rules button. Each page stands on the same stove and has a pair of
 * call buttons. The super page adds three wishes with a hint and a blessing with a progress ring.
 * HCBaseCallView holds the tabs, and each page has a view of its own for the rest.
 */
import { type Fields, Include, type LayoutNode, local, type Node, prefab, use } from '#engine'
import { DotType } from '#game/base/util/def/DotType'
import { HCFriendshipCallBtnInfo, HCSuperCallBtnInfo } from '#game/play/heroCall/callBtn/pools'
import { HCDesireBtn } from '#game/play/heroCall/DesireHero/HCDesireBtn'
import { HCDesireHeroSpuerBtn } from '#game/play/heroCall/DesireHeroSuper/HCDesireHeroSpuerBtn'
import { HCBaseCallView } from '#game/play/heroCall/HCBaseCallView'
import { HCFriendshipCallView } from '#game/play/heroCall/HCFriendshipCallView'
import { HCSuperCallView } from '#game/play/heroCall/HCSuperCallView'
import { HCTipAni } from '#game/play/heroCall/HCTipAni'
import {
  Area,
  Bubble,
  Cell,
  Column,
  Effect,
  Frame,
  Image,
  type Place,
  press,
  Rich,
  RoundButton,
  Row,
  skin,
  TabPages,
  Tabs,
  Tag,
  Text,
} from '#kit'
import { CallButton } from '../../heroCall/callButton'
import { pie } from '../../heroCall/pie'
import { HEARTH } from '../../heroCall/reveal'
import { wishCell } from '../../heroCall/wish'

/** The hearth of the yard, as this page sees it: it stands between the bars. */
const STOVE = HEARTH - 7

/**
 * The plus lies beneath the wish cell, so a filled cell covers it. The opacity is set on the inner
 * Area, which keeps the wish itself from being faded along with the slot.
 */
const desireButton = prefab(HCDesireBtn, view => (
  <Area width={148} height={148} add={[press(undefined, 1.08)]}>
    <Area width={148} height={148} opacity={225} add={[skin('slot')]}>
      <Frame frame="plus" width={60} height={62} />
    </Area>
    <Cell of={wishCell} ref={view.cell} />
  </Area>
))

/**
 * The portrait of 128 lies centred over the pie of 168, so the pie shows as a ring 20 wide. The
 * plus has the same offset as the portrait, and view.add lets the view hide it.
 */
const blessing = prefab(HCDesireHeroSpuerBtn, view => (
  <Area width={180} height={260} add={[press(undefined, 1.08)]}>
    <Area width={168} height={168} top={0} centerX={0}>
      <Image url="img/kit/atlas/round_quiet" width={168} height={172} />
      <Area width={168} height={172} add={[pie('round', view.bar, 0.25)]} />
      <Image ref={view.hero} round width={128} height={128} y={3} />
      <Frame node={view.add} frame="plus" width={64} height={66} y={3} />
      <Tag node={view.isRealize} color="#4ea72e" centerX={0} bottom={0}>
        已实现
      </Tag>
    </Area>
    <Text ref={view.label} look="count" width={180} align="center" bottom={0} centerX={0} />
  </Area>
))

/** Bobs beside the wishes until there are some. */
const Invitation = (place: Place): LayoutNode => {
  // HCTipAni gets this inner node, while the caller's node and position go to the outer Area
  // through place. The bobbing and the placing therefore act on different nodes and don't disturb
  // each other.
  const bubble = local<Node>()
  return (
    <Area width={300} height={90} {...place} add={[use(HCTipAni, { bubble })]}>
      <Bubble node={bubble} arrow="none">
        <Text size={26}>前往设置心愿食灵</Text>
      </Bubble>
    </Area>
  )
}

/**
 * Both pages build their own stove at the same height, so it stays in place when the tab changes.
 */
const Pot = (): LayoutNode => (
  <Area y={STOVE}>
    <Effect url="ui/heroCall/stove" />
  </Area>
)

/**
 * Takes the fields of the super page's view, so the help button and the three wish buttons are
 * bound straight to that view, the buttons by slot from 0 to 2.
 */
const Wishes = ({ view }: { view: Fields<HCSuperCallView> }): LayoutNode => (
  <Column left={24} top={112} gap={14}>
    <Row gap={8}>
      <Text look="count" size={30}>
        心愿食灵
      </Text>
      <RoundButton face="help" node={view.desireTipBtn} width={56} height={58} />
    </Row>
    {[0, 1, 2].map(slot => (
      <Cell of={desireButton} ref={view.desireBtns[slot]} />
    ))}
  </Column>
)

/**
 * The hint in the veil and the invitation have separate nodes, desireTip and desireTip2, so the
 * view can show one without the other. The guide key call_ten sits on the button for ten calls.
 */
const superPage = prefab(HCSuperCallView, view => (
  <Area left={0} right={0} top={0} bottom={0}>
    <Pot />
    <Wishes view={view} />
    <Row node={view.desireTip} centerX={0} top={112} pad={[8, 28]} add={[skin('veil')]}>
      <Rich ref={view.desireTipRT} look="onDark" />
    </Row>
    <Invitation node={view.desireTip2} left={190} top={214} />
    <Cell of={blessing} ref={view.superDesireBtn} right={24} top={180} />
    <Column centerX={0} bottom={28} gap={20}>
      <Row gap={6}>
        <Rich ref={view.labFloor} look="onDark" size={34} />
        <Text look="count" size={34}>
          5星食灵
        </Text>
      </Row>
      <Row gap={40}>
        <CallButton of={HCSuperCallBtnInfo} ref={view.btnInfo1} />
        <CallButton of={HCSuperCallBtnInfo} ref={view.btnInfo10} main sale="9折" guide="call_ten" />
      </Row>
    </Column>
  </Area>
))

const friendshipPage = prefab(HCFriendshipCallView, view => (
  <Area left={0} right={0} top={0} bottom={0}>
    <Pot />
    <Column centerX={0} bottom={28} gap={20}>
      <Text look="count" size={34}>
        随机召唤3-5星食灵
      </Text>
      <Row gap={40}>
        <CallButton of={HCFriendshipCallBtnInfo} ref={view.btnInfo1} />
        <CallButton of={HCFriendshipCallBtnInfo} ref={view.btnInfo10} main />
      </Row>
    </Column>
  </Area>
))

/**
 * Labels, dot types and pages pair by position: friendship is 0 and carries the red dot, super is
 * 1 and has none. TabPages names view.tab ahead of the Tabs that fill it; the tabs come later so
 * that they lie above the pages.
 */
export default prefab(HCBaseCallView, view => (
  <Area left={0} right={0} top={0} bottom={0}>
    <TabPages tab={view.tab} left={0} right={0} top={0} bottom={0}>
      <Include prefab={friendshipPage} />
      <Include prefab={superPage} />
    </TabPages>
    <Tabs
      ref={view.tab}
      labels={['友情召唤', '高级召唤']}
      dotTypes={[[DotType.HeroCallFriendEnter], undefined]}
      top={12}
      centerX={0}
    />
    <RoundButton face="help" node={view.btnRule} right={20} top={8} />
  </Area>
))
