/*
 * Lays out the panel that shows idle earnings: how long they were gathered and a list of the
 * rewards.
 */
import { prefab } from '#engine'
import { ManorWareHouseHangRwdView } from '#game/play/manor/wareHouse/ManorWareHouseHangRwdView'
import { Area, CloseHint, Effect, List, Row, rewardCellOnDark, SuccessTitle, skin, Text } from '#kit'

/**
 * Children are drawn in order, so the toast skin, stretched over the whole area by its zero
 * insets, lies above the rays and below the texts. The caption is fixed text; the view writes just
 * the time beside it.
 */
export default prefab(ManorWareHouseHangRwdView, view => (
  <Area width={1080} height={600}>
    <Effect url="ui/common/rays" top={0} centerX={0} />
    <Area left={0} right={0} top={0} bottom={0} add={[skin('toast')]} />
    <SuccessTitle title="收益" top={-52} centerX={0} />
    <Row top={84} centerX={0} gap={8}>
      <Text look="onDark">挂机时间:</Text>
      <Text ref={view.labTime} look="onDark" />
    </Row>
    <List
      ref={view.list}
      center={view.center}
      cell={rewardCellOnDark}
      width={944}
      height={440}
      gap={16}
      pad={20}
      centerX={0}
      centerY={-52}
    />
    <CloseHint />
  </Area>
))
