/*
 * Shows one envelope and the list of those who took a share of it, with name and amount in a row.
 */
import { prefab } from '#engine'
import { EnvelopeTakerCell, GuildEnvelopeClaimView } from '#game/play/guild/envelope/GuildEnvelopeClaimView'
import { Area, Cell, CloseHint, Image, List, ListBox, Popup, priceCell, skin, Text } from '#kit'

/**
 * At 640 the row leaves 16 on each side of the 672 wide list box.
 */
const ROW = { width: 640, height: 80 }

const takerRow = prefab(EnvelopeTakerCell, view => (
  <Area {...ROW} add={[skin('row')]}>
    <Text ref={view.labName} left={32} centerY={2} />
    <Cell of={priceCell} ref={view.share} right={32} centerY={2} />
  </Area>
))

/**
 * The popup's title is bound to view.labSender instead of a fixed text, so the view writes the
 * sender into it.
 */
export default prefab(GuildEnvelopeClaimView, view => (
  <Popup title={view.labSender} width={784}>
    <Image url="img/chat/redpacket/atlas/hongbao2" width={144} height={180} />
    <Text ref={view.labName} look="heading" />
    <Text ref={view.labLeft} look="note" />
    <ListBox flow="free" width={672} height={440}>
      <List ref={view.list} cell={takerRow} width={ROW.width} gap={4} top={16} bottom={16} centerX={0} />
    </ListBox>
    <CloseHint />
  </Popup>
))
