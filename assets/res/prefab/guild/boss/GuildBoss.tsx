/*
 * Lays out the guild boss screen in layers: backdrop, name and health, the model, then the side
 * buttons and the bottom panel with rewards, best damage, remaining tries and the fight buttons.
 * The view fills the labels and loads the model; sweep, fight, rank, call and adding tries are
 * handed to it as separate nodes.
 */
import { prefab } from '#engine'
import { GuildBossView } from '#game/play/guild/boss/GuildBossView'
import {
  Area,
  Backdrop,
  Button,
  Column,
  CountDown,
  Effect,
  Frame,
  FullList,
  itemCell,
  Panel,
  press,
  Row,
  Screen,
  Tag,
  Text,
} from '#kit'

/**
 * The scale of 3 is on the area around the model, not on the Effect, so the model's own scale
 * stays free for the view. The felled mark is a sibling placed after that area, which keeps it at
 * normal size. The call countdown has its own 184 by 40 area, so the column keeps its height while
 * the label is empty.
 */
export default prefab(GuildBossView, view => (
  <Screen title="协会BOSS" topBar back={view.btnClose}>
    <Backdrop ref={view.bg} centerX={0} centerY={0} />
    <Panel width={640} top={24} centerX={0} gap={8}>
      <Text ref={view.labName} look="heading" size={40} />
      <Row gap={12}>
        <Text look="note">体力</Text>
        <Text ref={view.labHealth} />
      </Row>
    </Panel>
    <Area y={-110} scale={3}>
      <Effect ref={view.model} />
    </Area>
    <Area node={view.felled} y={-180} angle={-8}>
      <Tag centerX={0}>今天已经被请出去了</Tag>
    </Area>
    <Column right={24} top={200} gap={24}>
      <Button node={view.btnRank} kind="quiet" size="small">
        伤害排行
      </Button>
      <Button node={view.btnCall} kind="quiet" size="small">
        召集
      </Button>
      <Area width={184} height={40}>
        <CountDown ref={view.labCall} look="count" />
      </Area>
    </Column>
    <Panel left={24} right={24} bottom={32} gap={16}>
      <Text look="note">打掉多少体力，就分到多少</Text>
      <FullList ref={view.rewards} cell={itemCell} gap={16} />
      <Row gap={56}>
        <Row gap={12}>
          <Text look="note">今日最高伤害</Text>
          <Text ref={view.labBest} look="number" size={32} />
        </Row>
        <Row gap={12}>
          <Text look="note">剩余次数</Text>
          <Text ref={view.labTimes} look="number" size={32} />
          <Frame frame="plus" node={view.btnAdd} width={50} height={52} add={[press()]} />
        </Row>
      </Row>
      <Row gap={40}>
        <Button node={view.btnSweep} kind="quiet">
          扫荡
        </Button>
        <Button node={view.btnFight}>挑战</Button>
      </Row>
    </Panel>
  </Screen>
))
