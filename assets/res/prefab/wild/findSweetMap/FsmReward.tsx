/*
 * Shows three goals with their rewards and an action for each. The view holds the three cells by
 * index and each cell fills its own texts, rewards and state.
 */
import { prefab } from '#engine'
import { FsmRewardCell } from '#game/play/wild/findSweetMap/FsmRewardCell'
import { FsmRewardView } from '#game/play/wild/findSweetMap/FsmRewardView'
import { Area, Button, Cell, FullList, Popup, Row, rewardCell, skin, Tag, Text } from '#kit'

/**
 * Used for the cell and for the slot that holds it, so the popup reserves just the space a row
 * needs.
 */
const ROW = { width: 848, height: 260 }

/**
 * The goal line is three labels side by side, so the middle one can be changed alone. The tag 已领取
 * and the buttons 领取 and 前往 share one area of 184 by 84, so the cell must show one at a time.
 */
const chest = prefab(FsmRewardCell, view => (
  <Area {...ROW} add={[skin('row')]}>
    <Row left={32} top={24}>
      <Text ref={view.labGoal} />
      <Text ref={view.labStar} />
      <Text ref={view.labEnd} />
    </Row>
    <FullList ref={view.rewards} cell={rewardCell} gap={12} left={28} bottom={24} />
    <Area width={184} height={84} right={36} bottom={54}>
      <Tag node={view.got} color="#9a8468">
        已领取
      </Tag>
      <Button node={view.btnGet} size="small">
        领取
      </Button>
      <Button node={view.btnGo} kind="quiet" size="small">
        前往
      </Button>
    </Area>
  </Area>
))

/**
 * Three rows of 260 with gaps of 8 take 796 in height, and there is no scrolling list around them,
 * so more goals would make the popup itself grow.
 */
export default prefab(FsmRewardView, view => (
  <Popup title="目标奖励" close={view.btnClose} gap={8}>
    {[0, 1, 2].map(index => (
      <Cell of={chest} ref={view.cells[index]!} {...ROW} />
    ))}
  </Popup>
))
