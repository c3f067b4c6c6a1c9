/*
 * Lays out the rules popup: a rich-text block, a heading set by the view, and a box with two text
 * columns that the view fills.
 */
import { prefab } from '#engine'
import { AstrologyTipView } from '#game/play/astrology/TipView/AstrologyTipView'
import { Heading, ListBox, Popup, Rich, Text } from '#kit'

const WIDTH = 848

/**
 * The two columns take 420 and 200 of the 848 width, and align between pushes them towards
 * opposite edges of the padded row.
 */
export default prefab(AstrologyTipView, view => (
  <Popup title="玩法规则" close={view.btnClose} gap={16}>
    <Heading>【规则说明】</Heading>
    <Rich ref={view.label1} width={WIDTH} size={28} />
    <Heading ref={view.type} />
    <ListBox width={WIDTH} flow="row" pad={[24, 80]} align="between">
      <Text ref={view.label2} width={420} />
      <Text ref={view.label3} width={200} align="right" />
    </ListBox>
  </Popup>
))
