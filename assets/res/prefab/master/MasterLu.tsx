/*
 * Lays out the road screen: a horizontal strip of stages on top, the prize of a stage in the
 * middle and its tasks below. The three parts are filled separately through the view, which has to
 * keep them on the same stage. A stage's bar is centred at 280 in a cell 250 wide, so it spans 185
 * to 375 and ends at the middle of the next stage's circle. In the prize, the hint and the claim
 * button share one area, so they are meant to take turns.
 */
import { prefab } from '#engine'
import { MasterLuCell } from '#game/play/master/lu/MasterLuCell'
import { MasterLuTaskCell } from '#game/play/master/lu/MasterLuTaskCell'
import { MasterLuView } from '#game/play/master/lu/MasterLuView'
import { RoadPrize } from '#game/play/master/lu/RoadPrize'
import {
  Area, Button, Cell, Column, Effect, FoldList, Frame, Image, ItemSpot, List, ListRow, Panel, Progress, press, Row, Screen, skin, Tag, Text,
} from '#kit' // biome-ignore format: a list

const WIDTH = 1000

/** Stages stand beside each other, on the road. */
const stageCell = prefab(MasterLuCell, view => (
  <Area width={250} height={220} anchorX={0}>
    {/* Reaches under the next stage, wherever a touch has put that. */}
    <Area
      node={view.bar}
      width={190}
      height={12}
      x={280}
      y={20}
      color="#7a4222"
      opacity={120}
      add={[skin('whiteRound')]}
    >
      <Area node={view.barFull} width={190} height={12} color="#ff9a2b" add={[skin('whiteRound')]} />
    </Area>
    <Frame node={view.marker} frame="glow" width={190} height={190} x={125} y={20} color="#ff7a10" />
    <Area width={136} height={136} x={125} y={20} add={[skin('round'), press()]}>
      <Text ref={view.labLevel} look="count" size={34} y={6} />
    </Area>
    <Row pad={[4, 20, 8, 20]} x={125} y={-76} add={[skin('currency')]}>
      <Text ref={view.labTitle} look="count" size={26} />
    </Row>
  </Area>
))

/**
 * One task of the road. The two buttons and the two state texts are stacked in the same area at
 * the right, so the view has to show one of the four and hide the others, or they overlap. In a
 * row of 936 the text column starts at 160, clear of the icon that ends at 136, and the bar ends
 * at 600, well before the buttons at 936 - 24 - 184 = 728.
 */
const taskCell = prefab(MasterLuTaskCell, view => (
  <ListRow width={WIDTH - 64} height={168} frame="row">
    <ItemSpot node={view.ctn} size={116} left={20} centerY={4} />
    <Column left={160} top={20} gap={6} cross="start">
      <Text ref={view.labName} look="heading" size={32} />
      <Text ref={view.labDesc} look="note" />
      <Progress ref={view.progress} label={view.labProgress} width={440} height={28} />
    </Column>
    <Area width={184} height={84} right={24} centerY={4}>
      <Button node={view.btnGo} kind="quiet" size="small">
        前往
      </Button>
      <Button node={view.btnGet} size="small">
        领取
      </Button>
      <Text node={view.gotNode} look="good">
        已领取
      </Text>
      <Text node={view.lockNode} look="faint">
        未解锁
      </Text>
    </Area>
  </ListRow>
))

/** The leader on the way, the hallow that waits there, and what else comes with it. */
const prize = prefab(RoadPrize, view => (
  <Panel width={WIDTH} height={660} flow="free">
    <Image url="img/master/road" width={968} height={460} top={14} centerX={0} />
    <Effect ref={view.leader} x={-230} y={-104} scale={0.5} />
    <Area node={view.hallowNode} width={260} height={330} x={210} y={80}>
      <Frame frame="glow" width={420} height={420} />
      <Effect ref={view.hallow} y={-120} scale={0.8} />
      <Tag color="#e8640c" bottom={-32} centerX={0}>
        圣器
      </Tag>
      <Area node={view.btnHallow} width={260} height={330} add={[press()]}>
        <Row bottom={24} centerX={0} pad={[4, 20, 8, 20]} add={[skin('veil')]}>
          <Text look="onDark" size={26}>
            点击激活
          </Text>
        </Row>
      </Area>
    </Area>
    <Row gap={16} left={36} bottom={28}>
      {[0, 1, 2, 3].map(index => (
        <ItemSpot node={view.places[index]} size={128} />
      ))}
    </Row>
    <Area width={370} height={128} right={28} bottom={28}>
      <Text ref={view.labTip} look="note" width={272} align="center" />
      <Button node={view.btnGet}>领取奖励</Button>
    </Area>
  </Panel>
))

/**
 * The parts are placed by fixed tops: the strip covers 8 to 248, the prize runs from 264 to 924
 * and the tasks from 940 to 1624, leaving 16 between them, so a change in one height means moving
 * what lies below. The strip hangs by its left edge at -540 from the centre, so resizing it would
 * keep that edge in place. The task list's insets of 32 leave 936, the width of a task row. Its
 * height of 684 - 88 - 40 = 556 shows three rows whole: 3 * 168 + 2 * 12 = 528, plus 8 of padding.
 */
export default prefab(MasterLuView, view => (
  <Screen topBar title="食神之路" back={view.btnClose}>
    <Area node={view.background} centerX={0} top={140} />
    <Area left={0} right={0} top={8} height={240}>
      <Area node={view.strip} x={-540} anchorX={0} width={1080} height={240}>
        <FoldList ref={view.stages} cell={stageCell} horizontal left={0} right={0} top={0} bottom={0} />
      </Area>
    </Area>
    <Cell of={prize} ref={view.prize} top={264} centerX={0} />
    <Panel width={WIDTH} top={940} height={684} centerX={0} flow="free">
      <Text look="heading" top={28} centerX={0}>
        任务
      </Text>
      <List ref={view.tasks} cell={taskCell} gap={12} pad={[4, 0]} left={32} right={32} top={88} bottom={40} />
    </Panel>
  </Screen>
))
