/*
 * Shows the rewards won, with a title above, a confirm button and a button to call again below.
 * The view receives the list together with its centring helper, and both buttons.
 */
import { prefab } from '#engine'
import { HCRewardView } from '#game/play/heroCall/reward/HCRewardView'
import { Area, Button, Effect, guideKey, List, rewardCellOnDark, SuccessTitle, skin } from '#kit'
import { AgainButton } from '../../heroCall/again'

/**
 * The area is only 600 high, but the list is 912 and the buttons hang 216 below the bottom edge,
 * so the content reaches well outside it. Moving or resizing this area shifts all of that.
 */
export default prefab(HCRewardView, view => (
  <Area width={1080} height={600}>
    <Effect url="ui/common/rays" top={0} centerX={0} />
    <Area left={0} right={0} top={0} bottom={0} add={[skin('toast')]} />
    <SuccessTitle node={view.title} title="恭喜获得" top={-52} centerX={0} />
    <List
      ref={view.list}
      center={view.autoCenter}
      cell={rewardCellOnDark}
      width={944}
      height={912}
      gap={16}
      pad={20}
      centerX={0}
      centerY={-14}
    />
    <AgainButton ref={view.btnAgain} centerX={190} bottom={-216} />
    <Button
      node={view.yesctn}
      kind="quiet"
      size="large"
      centerX={-190}
      bottom={-216}
      add={[guideKey('heroreward_confirm')]}
    >
      确定
    </Button>
  </Area>
))
