/*
 * Lays out a full screen of bosses: a horizontal list to choose from, the model and name in the
 * middle, and a panel with the recommended power, the enemies and the rewards above the action
 * buttons. bossCell and rewardCell serve two of the lists, and the enemies use the kit's item
 * cell. The upper pieces hang from the top edge and the others stand on the bottom edge, so a
 * taller screen widens the space between the two groups.
 */
import { prefab } from '#engine'
import { BattleRoyaleBossCell } from '#game/play/battleRoyale/BattleRoyaleBossCell'
import { BattleRoyaleRwdCell } from '#game/play/battleRoyale/BattleRoyaleRwdCell'
import { BattleRoyaleView } from '#game/play/battleRoyale/BattleRoyaleView'
import {
  Area,
  Backdrop,
  Button,
  buttonPrice,
  Cell,
  Check,
  Clock,
  Column,
  Effect,
  Frame,
  FullList,
  Image,
  ItemSpot,
  itemCell,
  List,
  Panel,
  palette,
  press,
  RedDot,
  RoundButton,
  Row,
  skin,
  Tabs,
  Tag,
  Text,
  Title,
  Veil,
} from '#kit'

/**
 * The slot and the plate behind it are derived from this: 152 + 12 = 164 and 152 + 32 = 184.
 */
const HEAD = 152
/**
 * The width equals the plate of a chosen boss, so neighbours don't overlap. The height with the
 * list's pad of 16 above and below makes 216 + 32 = 248, the list's own height.
 */
const CELL = { width: 184, height: 216 }

/**
 * The order is the stacking: the plate for the chosen boss comes first and lies under the slot,
 * the cover dims the portrait, and the tag and the red dot stay clear above it. The plate is 20
 * larger than the slot and starts 10 higher, which leaves an even rim of 10 all round. The plate
 * and the dot start hidden.
 */
const bossCell = prefab(BattleRoyaleBossCell, view => (
  <Area {...CELL}>
    <Area
      node={view.chosen}
      active={false}
      width={HEAD + 32}
      height={HEAD + 32}
      top={-10}
      color={palette.main}
      add={[skin('whiteRound')]}
    />
    <Area width={HEAD + 12} height={HEAD + 12} top={0} add={[skin('slot')]}>
      <Image ref={view.head} width={HEAD} height={HEAD} />
      <Area node={view.cover} width={HEAD} height={HEAD} opacity={130} add={[skin('veil')]} />
      <Tag node={view.beaten} ref={view.labStatus} color="#4ea72e" />
      <RedDot node={view.dot} active={false} right={-6} top={-6} />
    </Area>
    <Veil bottom={0} centerX={0}>
      <Text ref={view.labLevel} look="onDark" size={24} />
    </Veil>
  </Area>
))

/**
 * The tick is declared after the item, so it lies over it, and stays hidden until code switches it
 * on.
 */
const rewardCell = prefab(BattleRoyaleRwdCell, view => (
  <Area width={112} height={112}>
    <ItemSpot node={view.ctn} size={112} />
    <Frame frame="tick" node={view.tick} active={false} scale={1.2} />
  </Area>
))

/**
 * Challenge, reward, finish and unlock lie on top of each other in one 336 wide area and all start
 * active, so the view has to leave just the fitting one on. Unlock holds a price under its words,
 * so it is put together from an Area with the button skin and `press`. The lower pieces are
 * stacked by hand: the buttons reach 92 + 124 = 216, the panel spans 244 to 714, and the boss's
 * name begins at 748. A panel more than 34 taller would run into the name.
 */
export default prefab(BattleRoyaleView, view => (
  <Area width={1080} height={1920} left={0} right={0} top={0} bottom={0}>
    <Backdrop ref={view.imgBg} />
    <RoundButton face="back" node={view.btnClose} left={24} top={40} />
    <RoundButton face="help" node={view.btnTip} right={24} top={40} />
    <Title title={view.labTitle} width={620} top={36} centerX={0} />
    <Row top={152} centerX={0} gap={8}>
      <Text look="count">本章剩余时间:</Text>
      <Clock ref={view.labTime} />
    </Row>
    <List
      ref={view.levels}
      center={view.levelCenter}
      cell={bossCell}
      select
      horizontal
      width={1000}
      height={248}
      gap={8}
      pad={[16, 0]}
      top={212}
      centerX={0}
    />

    <Area bottom={836} centerX={0}>
      <Image url="img/city/atlas/shade" width={360} height={80} />
      <Effect ref={view.model} scale={0.84} />
    </Area>
    <Veil bottom={748} centerX={0}>
      <Text ref={view.labBoss} look="onDark" />
    </Veil>

    <Panel flow="free" width={1040} height={470} bottom={244} centerX={0}>
      <Row left={40} top={28} gap={12}>
        <Text look="note">推荐战力</Text>
        <Text ref={view.recCP} look="number" size={32} />
      </Row>
      <Tabs ref={view.tabTeam} labels={['队伍一', '队伍二', '队伍三']} width={480} gap={8} right={36} top={20} />
      <FullList ref={view.enemies} cell={itemCell} gap={12} left={40} top={112} />
      <Column left={40} bottom={40} gap={8} cross="start">
        <FullList ref={view.rewards} cell={rewardCell} gap={16} />
      </Column>
      <Check ref={view.skip} right={40} bottom={64}>
        跳过布阵界面
      </Check>
    </Panel>

    <Row bottom={92} centerX={0} gap={32}>
      <Button node={view.btnPosition} kind="quiet">
        阵容调整
      </Button>
      <Area width={336} height={124}>
        <Button node={view.btnChallenge} size="large" width={336}>
          挑战
        </Button>
        <Button node={view.btnReward} size="large" width={336}>
          领取
        </Button>
        <Button node={view.btnFinish} size="large" width={336}>
          完成本章
        </Button>
        <Area node={view.btnUnlock} width={336} height={120} add={[skin('button'), press()]}>
          <Text look="button" size={34} y={26}>
            解锁本章
          </Text>
          <Cell of={buttonPrice} ref={view.costUnlock} y={-18} />
        </Area>
      </Area>
      <Button node={view.btnReplay} kind="quiet">
        通关回放
      </Button>
    </Row>
  </Area>
))
