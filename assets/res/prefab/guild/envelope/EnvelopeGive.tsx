/*
 * Lays out the page for giving an envelope: one envelope at a time on a card, arrows at the sides
 * to change it and a button to send it.
 */
import { prefab, use } from '#engine'
import { BoxPreNext } from '#game/base/ui/comp/BoxPreNext'
import { EnvelopeGiveView } from '#game/play/guild/envelope/EnvelopeGiveView'
import { Area, Button, Cell, Image, priceCell, RoundButton, Row, skin, Text } from '#kit'

/**
 * The paging component sits on the card itself and is handed over as view.flip. Both arrows use
 * the same picture; scaleX of -1 mirrors the previous one. The ten shares are fixed text, so a
 * different count has to be changed here too.
 */
export default prefab(EnvelopeGiveView, view => (
  <Area left={0} right={0} top={0} bottom={0}>
    <Area width={560} height={620} top={24} centerX={0} add={[skin('list'), use(BoxPreNext, {}, view.flip)]}>
      <Image url="img/chat/redpacket/atlas/hongbao1" width={240} height={300} top={48} centerX={0} />
      <Text ref={view.labName} look="heading" size={38} top={376} centerX={0} />
      <Row gap={8} top={440} centerX={0}>
        <Text look="note">共10份，每份</Text>
        <Cell of={priceCell} ref={view.share} />
      </Row>
      <Row gap={8} top={510} centerX={0}>
        <Text look="note">发出后获得</Text>
        <Cell of={priceCell} ref={view.reward} />
      </Row>
    </Area>
    <RoundButton face="arrow" node={view.btnPrevious} scaleX={-1} left={24} y={100} />
    <RoundButton face="arrow" node={view.btnNext} right={24} y={100} />
    <Text look="note" bottom={152} centerX={0}>
      协会出钱，你来做人情：每种每天一次
    </Text>
    <Button ref={view.btnGive} bottom={24} centerX={0}>
      发红包
    </Button>
  </Area>
))
