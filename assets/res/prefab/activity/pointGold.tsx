/*
 * Lays out a mission page with a banner, the time left and three shortcut buttons for gifts,
 * ranking and rewards. Its list repeats the shared mission row, with the cell class bound to the
 * row's nodes. The view class fills the list and handles the buttons through its bound fields.
 */
import { prefab } from '#engine'
import { ActCPointGoldListCell, ActCPointGoldView } from '#game/play/activity/pointGold/ActCPointGoldView'
import { Area, Column, IconButton, Image, List, ListBox, RoundButton, Row, Text } from '#kit'
import { MissionRow } from '../../activity/missions'
import { TimeLeft } from '../../activity/parts'

/**
 * Passes labProgress separately, because MissionRow takes the progress label as a property of its
 * own next to the view.
 */
const goal = prefab(ActCPointGoldListCell, view => <MissionRow view={view} progress={view.labProgress} />)

/**
 * The list box starts at 346, a little above the banner's lower edge at -40 + 420 = 380, and comes
 * later so that it is drawn on top.
 */
export default prefab(ActCPointGoldView, view => (
  <Area width={1080} height={1634} left={0} right={0} top={0} bottom={0}>
    <Image url="img/activity/gold" left={0} right={0} top={-40} height={420} />
    <Column left={36} top={24} cross="start" gap={12}>
      <Text look="title" size={64}>
        点石成金
      </Text>
      <TimeLeft ref={view.labTime} />
      <Row gap={12}>
        <IconButton node={view.btnShop} icon="img/enter/icon/present_red">
          助力礼包
        </IconButton>
        <IconButton node={view.btnRank} icon="img/enter/icon/podium_gold">
          排行
        </IconButton>
        <IconButton node={view.btnReward} icon="img/enter/icon/star-medal_purple">
          奖励
        </IconButton>
      </Row>
    </Column>
    <RoundButton face="help" node={view.btnTip} right={20} top={20} />
    <ListBox flow="free" left={12} right={12} top={346} bottom={12}>
      <List ref={view.list} cell={goal} left={12} right={12} top={10} bottom={12} gap={14} pad={[14, 0, 14, 12]} />
    </ListBox>
  </Area>
))
