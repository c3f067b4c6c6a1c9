/*
 * Lists rewards for passing stages, with a notice that lies over the middle of the list when the
 * view shows it. Each row has its title, its rewards and a state on the right.
 */
import { prefab } from '#engine'
import { ZhuXianPassRewardCell } from '#game/play/zhuXian/ZhuXianPassRewardCell'
import { ZhuXianPassRewardView } from '#game/play/zhuXian/ZhuXianPassRewardView'
import { Button, Empty, FullList, List, ListBox, ListRow, Popup, propCell, Text } from '#kit'

const ROW = { width: 816, height: 196 }

/**
 * The claim button, the go button and the unfinished note all sit at the right edge on the same
 * height, so only one should be visible at a time.
 */
const rewardRow = prefab(ZhuXianPassRewardCell, view => (
  <ListRow {...ROW} frame="row">
    <Text ref={view.labTitle} look="heading" size={30} left={32} top={18} />
    <FullList ref={view.rewards} cell={propCell} gap={12} left={28} bottom={22} />
    <Button node={view.btnGet} size="small" right={32} centerY={0}>
      领取
    </Button>
    <Button node={view.btnGo} size="small" kind="quiet" right={32} centerY={0}>
      前往
    </Button>
    <Text node={view.unFinished} look="faint" right={72} centerY={0}>
      未达成
    </Text>
  </ListRow>
))

export default prefab(ZhuXianPassRewardView, view => (
  <Popup title="通关奖励" close={view.btnClose}>
    <ListBox>
      <List ref={view.list} cell={rewardRow} width={ROW.width} height={1000} gap={8} />
      <Empty node={view.empty} centerX={0} centerY={0}>
        一份不剩，全都吃光了
      </Empty>
    </ListBox>
  </Popup>
))
