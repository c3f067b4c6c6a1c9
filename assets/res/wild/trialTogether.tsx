/*
 * Shows the trial for teams: a header with buttons, a horizontal list of selectable bouts, a panel
 * with wave progress and three rewards, a short ranking of three places, and the challenge button.
 * The bouts come from the list, while rewards and ranking places are fixed cells bound by index 0
 * to 2. The sections are stacked by fixed offsets: the list runs from 240 to 800, the panels from
 * 820 to 1120 and from 1136 to 1356, so a change of one height means moving what follows.
 */
import { type Fields, type LayoutNode, Mask, prefab, use } from '#engine'
import { TrialAllLevelCell } from '#game/play/wild/trial/TrialAllLevelCell'
import { TrialAllRankCell } from '#game/play/wild/trial/TrialAllRankCell'
import { TrialAllRewardCell } from '#game/play/wild/trial/TrialAllRewardCell'
import { TrialAllView } from '#game/play/wild/trial/TrialAllView'
import {
  Area,
  Button,
  Cell,
  Column,
  Frame,
  Image,
  ItemSpot,
  List,
  ListRow,
  Panel,
  Progress,
  press,
  RedDot,
  RoundButton,
  Row,
  skin,
  Tag,
  Text,
  Veil,
} from '#kit'

/**
 * The list is 560 high: these 520 and a pad of 20 above and below.
 */
const CARD = { width: 324, height: 520 }

/**
 * The mask cuts the portrait to 296 by 488, so that it stays inside the frame. The glow has the
 * full size of the card and comes after the portrait, hence above it. Button, finished tag and
 * unlock tip all sit at the foot and belong to different states. The total of 30 waves is fixed
 * text here; the cell fills in only the number before it.
 */
const bout = prefab(TrialAllLevelCell, view => (
  <ListRow {...CARD} frame="row">
    <Area width={296} height={488} add={[use(Mask)]}>
      <Image ref={view.portrait} width={296} height={488} />
    </Area>
    <Area node={view.faguang} {...CARD} add={[skin('img/city/atlas/chosen')]} />
    <RedDot node={view.dot} right={4} top={4} />
    <Veil top={20} centerX={0}>
      <Text ref={view.cnum} look="title" size={32} />
    </Veil>
    <Veil node={view.bnum} bottom={112} centerX={0} gap={0}>
      <Text look="onDark" size={26}>
        波数:
      </Text>
      <Text ref={view.sy} look="onDark" size={26} />
      <Text look="onDark" size={26}>
        /30
      </Text>
    </Veil>
    <Button node={view.btnFighting} size="small" bottom={20} centerX={0}>
      挑战
    </Button>
    <Tag node={view.over} color="#9a8468" bottom={32} centerX={0}>
      已通关
    </Tag>
    <Frame node={view.suo} frame="lock" width={64} height={64} bottom={84} centerX={0} />
    <Veil node={view.tip} bottom={32} centerX={0}>
      <Text look="onDark" size={24}>
        通关前一场可解锁
      </Text>
    </Veil>
  </ListRow>
))

/**
 * The tick comes after the item, so it is painted over it.
 */
const wave = prefab(TrialAllRewardCell, view => (
  <Area width={144} height={190}>
    <ItemSpot node={view.ctn} top={0} centerX={0} />
    <Frame node={view.mask} frame="tick" top={40} centerX={0} />
    <Text ref={view.name1} look="count" size={26} bottom={0} centerX={0} />
  </Area>
))

/**
 * Has the same size as the area that holds it. The name starts at 72 because the medal beside it,
 * drawn by that area, reaches from 8 to 60.
 */
const place = prefab(TrialAllRankCell, view => (
  <Area width={640} height={52}>
    <Text ref={view.name1} width={320} fit left={72} centerY={0} />
    <Text ref={view.num} look="number" size={28} right={16} centerY={0} />
  </Area>
))

/**
 * A plain function and not a prefab: its nodes fill fields of the same TrialAllView as the rest of
 * the screen. The middle button has an area around it so that the time can hang 36 above its top
 * edge without taking part in the row's layout.
 */
const Head = ({ view }: { view: Fields<TrialAllView> }): LayoutNode => (
  <Area left={0} right={0} top={0} height={232}>
    <Veil left={32} top={28} pad={[12, 28]}>
      <Text ref={view.labName} look="title" size={44} />
    </Veil>
    <RoundButton face="help" node={view.tip} right={28} top={24} />
    <Row left={28} top={132} gap={16}>
      <Button node={view.btnReward} kind="quiet" size="small" width={236}>
        奖励预览
      </Button>
      <Area width={260} height={84}>
        <Button node={view.btnNext} kind="quiet" size="small" width={236}>
          下期预告
        </Button>
        <Veil top={-36} centerX={0} pad={[2, 12]}>
          <Text ref={view.labTime} look="onDark" size={24} />
        </Veil>
      </Area>
      <Button node={view.btnChum} kind="quiet" size="small" width={236}>
        好友助战
      </Button>
    </Row>
  </Area>
)

/** Bouts for teams of one camp. */
export default prefab(TrialAllView, view => (
  <Area width={1080} height={1640} left={0} right={0} top={0} bottom={0}>
    <Head view={view} />
    <List
      ref={view.list}
      cell={bout}
      select
      horizontal
      left={20}
      right={20}
      height={560}
      top={240}
      gap={20}
      pad={[20, 16]}
    />
    <Panel flow="free" left={24} right={24} height={300} top={820}>
      <Progress ref={view.progress} width={920} height={30} top={28} centerX={0} />
      <Row gap={140} bottom={24} centerX={0}>
        {[0, 1, 2].map(index => (
          <Cell of={wave} ref={view.rewards[index]!} add={[press()]} width={144} height={190} />
        ))}
      </Row>
    </Panel>
    <Panel flow="free" left={24} right={24} height={220} top={1136}>
      <Column left={24} top={24} gap={8}>
        {[0, 1, 2].map(index => (
          <Area width={640} height={52}>
            <Image url={`img/rank/sub/atlas/${index + 1}`} width={52} height={52} left={8} centerY={0} />
            <Cell of={place} ref={view.ranking[index]!} />
          </Area>
        ))}
      </Column>
      <Button node={view.btnMore} kind="quiet" size="small" right={32} centerY={0}>
        查看更多
      </Button>
    </Panel>
    <Button node={view.btnChallenge} size="large" bottom={24} centerX={0}>
      挑战
    </Button>
  </Area>
))
