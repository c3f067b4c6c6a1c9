/*
 * Lays out the guild affairs popup: level and progress on top, the list of affairs in the middle,
 * then the refresh cost and the buttons. An affair's row carries its own rewards list and its own
 * start button.
 */
import { prefab } from '#engine'
import { GuildAffairCell } from '#game/play/guild/affairs/GuildAffairCell'
import { GuildAffairsView } from '#game/play/guild/affairs/GuildAffairsView'
import {
  Area,
  Button,
  Cell,
  Column,
  CountDown,
  costCell,
  FullList,
  itemCell,
  List,
  ListBox,
  ListRow,
  Popup,
  Progress,
  Row,
  Text,
} from '#kit'

/**
 * The width also sets the list's width, so rows and list stay in line.
 */
const ROW = { width: 816, height: 200 }

/**
 * The start button and the countdown share one area of 184 by 84, so they would overlap if shown
 * together. The rewards list is shrunk to 0.76 as a whole, which scales the items without a second
 * item cell.
 */
const affairRow = prefab(GuildAffairCell, view => (
  <ListRow {...ROW} frame="row">
    <Column left={32} centerY={2} gap={8} cross="start">
      <Text ref={view.labName} look="heading" size={32} />
      <Text ref={view.labHours} look="note" />
    </Column>
    <FullList ref={view.rewards} cell={itemCell} gap={0} scale={0.76} x={84} y={2} />
    <Area width={184} height={84} right={28} centerY={2}>
      <Button node={view.btnStart} size="small">
        去办
      </Button>
      <CountDown ref={view.time} look="good" />
    </Area>
  </ListRow>
))

/**
 * The free text and the cost cell lie in the same 48 high area and take turns there; the fixed
 * height keeps the buttons below from moving when one replaces the other.
 */
export default prefab(GuildAffairsView, view => (
  <Popup title="协会内政" close={view.btnClose}>
    <Row gap={24}>
      <Text ref={view.labLevel} look="heading" />
      <Progress ref={view.progress} label={view.labProgress} width={400} />
      <Button node={view.btnLevelUp} size="small" kind="quiet">
        升级
      </Button>
    </Row>
    <ListBox flow="free" width={848} height={880}>
      <List ref={view.list} cell={affairRow} width={ROW.width} gap={4} top={16} bottom={16} centerX={0} />
    </ListBox>
    <Area height={48}>
      <Text ref={view.labFree} look="note" />
      <Cell of={costCell} ref={view.cost} />
    </Area>
    <Row gap={40}>
      <Button node={view.btnRefresh} kind="quiet">
        换一批
      </Button>
      <Button node={view.btnCollect}>全部领取</Button>
    </Row>
  </Popup>
))
