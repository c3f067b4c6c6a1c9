/*
 * Shows the bouts for a single hero as a list below a banner with the trial's name and current
 * progress. Each row holds the bout's number, a tip, its rewards and the controls for its state.
 * Rewards reuse the prize cell that is shared with other screens of the wild.
 */
import { prefab } from '#engine'
import { TrialOneCell } from '#game/play/wild/trial/TrialOneCell'
import { TrialOneView } from '#game/play/wild/trial/TrialOneView'
import { Area, Button, FullList, Image, List, ListRow, Rich, RoundButton, Row, Tag, Text, Veil } from '#kit'
import { wildPrize } from './prize'

/**
 * The width is also the list's, so that rows fill it exactly.
 */
const CELL = { width: 1000, height: 256 }
/**
 * Height of the banner and top of the list. The banner starts at -12 and so ends at 268, 12 before
 * the list.
 */
const HEAD = 280

/**
 * The four nodes at the lower right have no offsets of their own within their area, so they lie on
 * one spot, and the cell must show just the one that fits the bout's state.
 */
const bout = prefab(TrialOneCell, view => (
  <ListRow {...CELL} frame="row">
    <Row left={32} top={20} gap={4}>
      <Text look="note">第</Text>
      <Text ref={view.num} look="heading" size={38} />
      <Text look="note">场</Text>
    </Row>
    <Rich ref={view.labTip} size={26} right={36} top={28} align="right" />
    <FullList ref={view.rewards} cell={wildPrize} gap={20} left={32} bottom={28} />
    <Area width={220} height={104} right={32} bottom={36}>
      <Text node={view.btnNoOpen} look="faint">
        未开启
      </Text>
      <Tag node={view.btnOver} color="#9a8468">
        已通关
      </Tag>
      <Button node={view.btnSweep} dot={view.dot} kind="quiet" width={220}>
        扫荡
      </Button>
      <Button node={view.btnChallenge} width={220}>
        挑战
      </Button>
    </Area>
  </ListRow>
))

/** Bouts for a single hero. */
export default prefab(TrialOneView, view => (
  <Area width={1080} height={1640} left={0} right={0} top={0} bottom={0}>
    <Image url="img/wild/trial/alone" width={1080} height={HEAD} top={-12} centerX={0} />
    <Veil flow="column" left={32} top={28} pad={[16, 28]} gap={10} cross="start">
      <Text ref={view.name1} look="title" size={44} />
      <Row gap={8}>
        <Text look="onDark">当前进度:</Text>
        <Text ref={view.num} look="title" size={32} />
      </Row>
    </Veil>
    <RoundButton face="help" node={view.tip} right={28} top={28} />
    <List ref={view.list} cell={bout} width={CELL.width} top={HEAD} bottom={8} centerX={0} gap={8} pad={[8, 0]} />
  </Area>
))
