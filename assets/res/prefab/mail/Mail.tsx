/*
 * Lays out the mailbox: a list of mails, a count, and buttons that act on the whole box. The view
 * receives the list and the buttons, while MailCell receives the parts of each row.
 */
import { prefab } from '#engine'
import { MailCell } from '#game/play/mail/MailCell'
import { MailView } from '#game/play/mail/MailView'
import { Button, Column, Empty, Image, List, ListBox, ListRow, Popup, press, Row, Text } from '#kit'

/**
 * Shared by the row and the list, so that the two keep the same width.
 */
const ROW = { width: 816, height: 144 }

/**
 * The title is held to 400 and fitted, which keeps long titles away from the gift picture on the
 * right.
 */
const mailRow = prefab(MailCell, view => (
  <ListRow {...ROW} frame="row" add={[press(undefined, 1.02)]}>
    <Image ref={view.envelope} width={96} height={86} left={28} centerY={2} />
    <Text ref={view.labTitle} width={400} fit left={148} top={32} />
    <Text ref={view.labTime} look="note" left={156} bottom={32} />
    <Image node={view.gift} url="img/icon/itempresent_redS" width={76} height={76} right={156} centerY={0} />
    <Text ref={view.labState} look="note" size={28} right={40} centerY={2} />
  </ListRow>
))

/**
 * The box uses free flow so that the empty message can lie over the list; it starts hidden.
 */
export default prefab(MailView, view => (
  <Popup title="邮件" close={view.btnClose}>
    <ListBox flow="free" width={848} height={1040}>
      <List ref={view.list} cell={mailRow} width={ROW.width} height={1008} gap={4} />
      <Column node={view.empty} active={false} gap={8}>
        <Empty>什么都没有</Empty>
      </Column>
    </ListBox>
    <Text ref={view.labNum} look="note" />
    <Row gap={40}>
      <Button node={view.btnDelete} kind="quiet">
        删除已读
      </Button>
      <Button node={view.btnGetAll}>一键领取</Button>
      <Button node={view.btnReadAll}>全部已读</Button>
    </Row>
  </Popup>
))
