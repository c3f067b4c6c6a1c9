/*
 * Shows received rewards in a list over rays and a dark band, with a success title above and a
 * close hint.
 */
import { prefab } from '#engine'
import { RewardView } from '#game/play/notice/RewardView'
import { Area, CloseHint, Effect, List, rewardCellOnDark, SuccessTitle, skin } from '#kit'

/**
 * The list is taller than the band, 912 against 600, so it reaches past the band above and below.
 */
export default prefab(RewardView, view => (
  <Area width={1080} height={600}>
    <Effect url="ui/common/rays" top={0} centerX={0} />
    <Area left={0} right={0} top={0} bottom={0} add={[skin('toast')]} />
    <SuccessTitle title={view.title} top={-52} centerX={0} />
    <List
      ref={view.list}
      center={view.autoCenter}
      cell={rewardCellOnDark}
      width={944}
      height={912}
      gap={16}
      pad={20}
      centerX={0}
      centerY={-28}
    />
    <CloseHint />
  </Area>
))
