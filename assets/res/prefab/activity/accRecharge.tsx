/*
 * Lays out the accumulated top-up page: a banner, a header with the time left and the amount paid,
 * and a list of mission rows. The layout binds its nodes to fields of the view class, which
 * supplies the changing content. The row prefab is handed to the list as its cell template.
 */
import { prefab } from '#engine'
import { ActCAccRechargeListCell, ActCAccRechargeView } from '#game/play/activity/missions/accRecharge'
import { Area, Column, Image, List, ListBox, Row, Text, Veil } from '#kit'
import { MissionRow } from '../../activity/missions'
import { TimeLeft } from '../../activity/parts'

const goal = prefab(ActCAccRechargeListCell, view => <MissionRow view={view} />)

/**
 * The list box starts at 350 while the banner ends at -40 + 420 = 380, so the box overlaps the
 * picture by 30.
 */
export default prefab(ActCAccRechargeView, view => (
  <Area width={1080} height={1634} left={0} right={0} top={0} bottom={0}>
    <Image url="img/activity/recharge" left={0} right={0} top={-40} height={420} />
    <Column left={36} top={24} cross="start" gap={12}>
      <Text look="title" size={64}>
        限时累充
      </Text>
      <Text look="count" size={32}>
        超值回馈
      </Text>
      <TimeLeft ref={view.labTime} />
      <Veil>
        <Row gap={10}>
          <Text look="onDark">您已充值</Text>
          <Text ref={view.labPay} look="count" size={38} color="#ffda59" />
          <Text look="onDark">元</Text>
        </Row>
      </Veil>
    </Column>
    <ListBox flow="free" left={12} right={12} top={350} bottom={12}>
      <List ref={view.list} cell={goal} left={12} right={12} top={10} bottom={12} gap={14} pad={[14, 0, 14, 12]} />
    </ListBox>
  </Area>
))
