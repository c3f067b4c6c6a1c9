/*
 * Lays out one opened mail: title, remaining validity, a scrolling body, the rewards and two
 * buttons. The greeting and the signature are fixed text, so the view fills only what differs
 * between mails.
 */
import { Mask, prefab, ScrollView, use } from '#engine'
import { MailDetailView } from '#game/play/mail/MailDetailView'
import { RewardCell } from '#game/play/mail/RewardCell'
import { Area, Button, CloseHint, Column, Divider, ItemSpot, List, Popup, Rich, Row, Text } from '#kit'

const WIDTH = 750

/**
 * The reward is an empty spot of fixed size; RewardCell receives the node to fill.
 */
const reward = prefab(RewardCell, view => (
  <Area width={144} height={144}>
    <ItemSpot node={view.ctn} />
  </Area>
))

/**
 * The body is anchored at its top, so longer text grows downwards and is scrolled, with Mask
 * clipping it to 560. In the rewards row, four cells take 4 × 144 + 3 × 16 = 624 of 750; a fifth
 * would need 784.
 */
export default prefab(MailDetailView, view => (
  <Popup title="邮件详情" width={880}>
    <Text ref={view.labTitle} look="heading" width={WIDTH} fit align="center" />
    <Row width={WIDTH} align="between">
      <Text look="note">亲爱的命运之子:</Text>
      <Text ref={view.labValid} look="note" />
    </Row>
    <Divider width={WIDTH} />
    <Area
      width={WIDTH}
      height={560}
      add={[use(ScrollView, { vertical: true, horizontal: false }, view.scroll), use(Mask)]}
    >
      <Rich name="content" ref={view.text} width={WIDTH - 16} anchorY={1} />
    </Area>
    <Text look="note" width={WIDTH} align="right">
      流动厨房总会
    </Text>
    <Column gap={0}>
      <List ref={view.rewards} center={view.center} cell={reward} horizontal width={WIDTH} height={144} gap={16} />
    </Column>
    <Row>
      <Button node={view.btnDelete} kind="quiet">
        删除
      </Button>
      <Button node={view.btnGet}>领取</Button>
    </Row>
    <CloseHint />
  </Popup>
))
