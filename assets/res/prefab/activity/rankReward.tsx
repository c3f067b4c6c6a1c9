/*
 * Lays out a popup that lists the rewards for ranking places. The row prefab shows a medal or a
 * plain place label on the left and a horizontal list of rewards on the right.
 */
import { prefab } from '#engine'
import { ActCRankRewardView, ActcRankRewardCell } from '#game/play/activity/rankReward/ActCRankRewardView'
import { Area, CloseHint, Frame, Image, List, ListBox, ListRow, Popup, propCell, Text } from '#kit'

const ROW = { width: 816, height: 160 }

/**
 * The medals and the plain label share one area, so the cell class has to show one at a time.
 * Medal numbers start at 1 and the array at 0: medal 2 binds medals[1] and loads the picture named
 * 2.
 */
const place = prefab(ActcRankRewardCell, view => (
  <ListRow {...ROW} frame="row">
    <Area width={150} height={130} left={24} centerY={2}>
      {[1, 2, 3].map(medal => (
        <Image node={view.medals[medal - 1]!} url={`img/rank/sub/atlas/${medal}`} width={112} height={112} />
      ))}
      <Area node={view.plain} width={150} height={72}>
        <Frame frame="heading" left={0} right={0} top={0} bottom={0} />
        <Text ref={view.labPlace} look="heading" size={32} width={140} fit align="center" />
      </Area>
    </Area>
    <List
      ref={view.list}
      center={view.center}
      cell={propCell}
      horizontal
      nested
      width={580}
      height={132}
      gap={14}
      pad={10}
      right={24}
      centerY={2}
    />
  </ListRow>
))

export default prefab(ActCRankRewardView, view => (
  <Popup title="排名奖励" close={view.btnClose}>
    <ListBox>
      <List ref={view.list} cell={place} width={ROW.width} height={1000} gap={8} />
    </ListBox>
    <CloseHint />
  </Popup>
))
