/*
 * Lays out the popup for idle income: time spent, the player's level and experience, and a
 * scrolling grid of rewards, all filled by the view.
 */
import { prefab } from '#engine'
import { ZhuXianHangRewardView } from '#game/play/zhuXian/ZhuXianHangRewardView'
import { Avatar, CloseHint, Column, List, ListBox, namedRewardCell, Popup, Progress, Row, Text } from '#kit'

/**
 * The experience label is handed to the bar, which places it. Avatar, gap and bar take 116 + 28 +
 * 600 = 744 of the popup's 920.
 */
export default prefab(ZhuXianHangRewardView, view => (
  <Popup title="挂机收益" width={920}>
    <Row gap={12}>
      <Text look="note">挂机时长</Text>
      <Text ref={view.labTime} look="number" />
    </Row>
    <Row gap={28}>
      <Avatar ref={view.head} width={116} />
      <Column gap={12} cross="start">
        <Text ref={view.labLevel} look="heading" />
        <Progress ref={view.barExp} label={view.labExp} width={600} />
      </Column>
    </Row>
    <ListBox pad={[20, 16]}>
      <List ref={view.list} cell={namedRewardCell} width={776} height={420} gap={[20, 16]} pad={[4, 12]} />
    </ListBox>
    <CloseHint />
  </Popup>
))
