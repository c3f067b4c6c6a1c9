/*
 * Lays out a progress bar with three milestone prizes, and the buttons to claim or to go on.
 */
import { prefab } from '#engine'
import { LarderNoviceTipsView } from '#game/play/wild/larder/LarderNoviceTipsView'
import { Area, Button, CloseHint, Column, Frame, ItemSpot, Popup, skin, Text } from '#kit'

/**
 * Width of the full bar. A share p of it stands at x = (p - 0.5) * 559 from the middle: 0.12 gives
 * about -212, 0.58 about 45, and 1 gives 279.5, the right end. The fill is anchored at its left
 * end, x = -279.5, so it grows rightward from there.
 */
const BAR = 559
/** Where the milestones stand on the bar. */
const places = [0.12, 0.58, 1]

/**
 * The dots, slots, covers and labs arrays are read by the index of places, so the view needs three
 * entries in them.
 */
export default prefab(LarderNoviceTipsView, view => (
  <Popup title={view.labTitle}>
    <Text look="note">爬得越高，吃得越好</Text>
    <Area width={848} height={300}>
      <Area width={BAR + 12} height={30} y={-60} add={[skin('track')]}>
        <Frame node={view.bar} frame="fill" anchorX={0} x={-BAR / 2} height={20} width={BAR} />
      </Area>
      {places.map((place, index) => (
        <Area x={(place - 0.5) * BAR} y={-60}>
          <Frame frame="slot" width={44} height={44} />
          <Frame node={view.dots[index]} frame="tick" width={40} height={40} />
          <Column gap={8} y={120}>
            <Area width={144} height={144}>
              <ItemSpot node={view.slots[index]!} />
              <Area node={view.covers[index]} width={144} height={144}>
                <Frame frame="veil" width={138} height={138} opacity={130} />
                <Frame frame="tick" scale={1.4} />
              </Area>
            </Area>
          </Column>
          <Text ref={view.labs[index]} size={26} y={-46} />
        </Area>
      ))}
    </Area>
    <Area width={300} height={104}>
      <Button node={view.btnGet}>领取</Button>
      <Button node={view.btnGo} kind="quiet">
        前往查看
      </Button>
    </Area>
    <CloseHint />
  </Popup>
))
