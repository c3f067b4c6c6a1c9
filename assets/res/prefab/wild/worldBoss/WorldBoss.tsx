/*
 * Lays out the world boss screen: a header, a clock, the boss model, a column of shortcuts, and a
 * panel with damage, boxes, buff, free tries and tickets above the fight button. It holds no data
 * or rules of its own; WorldBossView gets the refs and nodes through its fields.
 */
import { prefab } from '#engine'
import { WorldBossView } from '#game/play/wild/worldBoss/WorldBossView'
import {
  Area,
  Backdrop,
  Button,
  barHeights,
  Cell,
  Clock,
  Column,
  Effect,
  IconButton,
  ownedCell,
  Panel,
  priceCell,
  RoundButton,
  Row,
  Text,
  Title,
} from '#kit'

/**
 * Size of one label and value line in the panel. Two columns of them, at left 40 and 560, fit the
 * 1040 panel: the second ends at 560 + 440 = 1000, which leaves 40 on the right. Their tops go up
 * in steps of 76, a line of 60 and a space of 16.
 */
const LINE = { width: 440, height: 60 }

/**
 * Values start at left 168 in their line, so they form a straight edge whatever the length of the
 * label; a label wider than 168 would run into its value. The model's 1.5 is set on the Area
 * around it, so it multiplies with any scale put on the Effect itself.
 */
export default prefab(WorldBossView, view => (
  <Area width={1080} height={1920} left={0} right={0} top={0} bottom={0}>
    <Backdrop ref={view.background} />
    <Area top={barHeights.top} left={0} right={0} height={barHeights.header}>
      <Title title={view.labName} width={520} centerX={0} centerY={-4} />
      <RoundButton face="back" node={view.btnClose} left={20} centerY={0} />
      <RoundButton face="help" node={view.btnHelp} right={20} centerY={0} />
    </Area>
    <Clock ref={view.labTime} top={260} centerX={0} />
    <Area y={-180} scale={1.5}>
      <Effect ref={view.model} />
    </Area>
    <Column right={24} top={340} gap={24}>
      <IconButton node={view.btnRank} dot={view.rankDot} icon="img/enter/icon/podium_gold">
        排行
      </IconButton>
      <IconButton node={view.btnPlaces} icon="img/enter/icon/trophy_gold">
        排名奖励
      </IconButton>
      <IconButton node={view.btnBoxes} icon="img/enter/icon/locked-chest_gold">
        伤害奖励
      </IconButton>
    </Column>
    <Panel flow="free" width={1040} height={300} bottom={200} centerX={0}>
      <Area {...LINE} left={40} top={36}>
        <Text look="note" left={0} centerY={0}>
          最高伤害
        </Text>
        <Text ref={view.labBest} look="number" left={168} centerY={0} />
      </Area>
      <Area {...LINE} left={40} top={112}>
        <Text look="note" left={0} centerY={0}>
          伤害宝箱
        </Text>
        <Text ref={view.labBoxes} look="number" left={168} centerY={0} />
      </Area>
      <Area {...LINE} left={40} top={188}>
        <Text look="note" left={0} centerY={0}>
          鼓舞
        </Text>
        <Text ref={view.labBuff} look="good" left={168} centerY={0} />
      </Area>
      <Area {...LINE} left={560} top={36}>
        <Text look="note" left={0} centerY={0}>
          今日免费
        </Text>
        <Text ref={view.labFree} look="number" left={168} centerY={0} />
      </Area>
      <Area {...LINE} left={560} top={112}>
        <Text look="note" left={0} centerY={0}>
          开饭锣
        </Text>
        <Row left={168} centerY={0} gap={16}>
          <Cell of={ownedCell} ref={view.tickets} />
          <RoundButton face="plus" node={view.btnTicket} scale={0.6} />
        </Row>
      </Area>
      <Row left={560} top={180} gap={24}>
        <Button node={view.btnBuff} kind="quiet" size="small">
          鼓舞
        </Button>
        <Cell of={priceCell} ref={view.price} />
      </Row>
    </Panel>
    <Button node={view.btnFight} size="large" bottom={48} centerX={0}>
      挑战
    </Button>
  </Area>
))
