/*
 * Lays out the popup for asking friends to assist with a hero, with a list of players and two
 * answers per row.
 */
import { prefab } from '#engine'
import { HelpSetUpCell } from '#game/play/friend/help/HelpSetUpCell'
import { HelpSetUpView } from '#game/play/friend/help/HelpSetUpView'
import { Avatar, Button, CloseHint, Column, List, ListBox, ListRow, Popup, Row, Text } from '#kit'

/**
 * Spread into the row and reused for the list's width, so a change reaches both.
 */
const ROW = { width: 816, height: 172 }

/**
 * The two buttons are what HelpSetUpCell receives from this layout.
 */
const request = prefab(HelpSetUpCell, view => (
  <ListRow {...ROW} frame="row">
    <Avatar url="img/icon/70100" level={1} left={24} centerY={4} />
    <Column left={172} centerY={2} gap={6} cross="start">
      <Text size={32}>隔壁老板</Text>
      <Text look="note">战力：100</Text>
      <Text look="note">在线 今天</Text>
    </Column>
    <Row right={24} centerY={2} gap={8}>
      <Button node={view.btnRefuse} size="small" kind="quiet">
        拒绝
      </Button>
      <Button node={view.btnAgree} size="small">
        同意
      </Button>
    </Row>
  </ListRow>
))

/**
 * No close node is bound; CloseHint stands at the foot instead. A height of 900 shows five whole
 * rows, 5 × 172 + 4 × 4 = 876.
 */
export default prefab(HelpSetUpView, view => (
  <Popup title="申请助战">
    <Text look="note">请选择该食灵需要助战的好友</Text>
    <Row gap={8}>
      <Text look="note">已助战玩家：</Text>
      <Text>无</Text>
    </Row>
    <ListBox>
      <List ref={view.list} cell={request} width={ROW.width} height={900} gap={4} />
    </ListBox>
    <CloseHint />
  </Popup>
))
