/*
 * Draws the chart of which camp beats which, with a rich text explanation below. Camp and Beats
 * place icons and arrows by hand at offsets from the centre of a free-flow box, while the
 * description comes from the view.
 */
import { type LayoutNode, prefab } from '#engine'
import { PositionCampTableView } from '#game/play/position/bindings/PositionCampTableView'
import { Area, CloseHint, campNames, Frame, Image, ListBox, Popup, Rich, Text } from '#kit'

/**
 * The camp number picks both the icon file and the name, so the two stay matched. A number without
 * a name shows an empty label.
 */
const Camp = ({ camp, x, y }: { camp: number; x: number; y: number }): LayoutNode => (
  <Area x={x} y={y} width={120} height={140}>
    <Image url={`img/base/atlas/hero/camp_a${camp}`} width={96} height={96} top={0} centerX={0} />
    <Text bottom={0} centerX={0}>
      {campNames[camp] ?? ''}
    </Text>
  </Area>
)

/** Points from the camp that beats to the one that is beaten. */
const Beats = (place: { x: number; y: number; angle: number }): LayoutNode => (
  <Frame frame="arrow" scale={0.7} {...place} />
)

/**
 * Camps 1 to 4 form a ring: 1 beats 2, 2 beats 3, 3 beats 4 and 4 beats 1. Camps 5 and 6 beat each
 * other, hence two arrows side by side at 222 and 278. Angle 0 points right and positive angles
 * turn counterclockwise, so -90 points down, as from 2 to 3. Moving a camp means moving its arrows
 * too.
 */
export default prefab(PositionCampTableView, view => (
  <Popup title="属性克制">
    <ListBox flow="free" width={848} height={460}>
      <Camp camp={1} x={-300} y={120} />
      <Beats x={-180} y={130} angle={0} />
      <Camp camp={2} x={-60} y={120} />
      <Beats x={-60} y={0} angle={-90} />
      <Camp camp={3} x={-60} y={-120} />
      <Beats x={-180} y={-110} angle={180} />
      <Camp camp={4} x={-300} y={-120} />
      <Beats x={-300} y={0} angle={90} />
      <Camp camp={5} x={250} y={120} />
      <Beats x={222} y={0} angle={-90} />
      <Beats x={278} y={0} angle={90} />
      <Camp camp={6} x={250} y={-120} />
    </ListBox>
    <Text look="heading">【属性克制】：</Text>
    <Rich ref={view.desc} width={800} align="center" />
    <CloseHint />
  </Popup>
))
