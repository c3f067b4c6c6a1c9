/*
 * Lays out the elite call, where a player lights one of four camp lanterns and calls once or five
 * times, or opens a panel to call a chosen character. The stage prefab holds the animated parts
 * for HCEliteCallAniCtrl, and the plain touch areas over the lanterns belong to HCEliteCallView.
 * Both take their places from hooks, so pictures and touches stay together.
 */
import { type Fields, type LayoutNode, prefab } from '#engine'
import { HCEliteCallBtnInfo } from '#game/play/heroCall/callBtn/pools'
import { HCEliteCallAniCtrl } from '#game/play/heroCall/elite/HCEliteCallAniCtrl'
import { HCEliteCallView } from '#game/play/heroCall/elite/HCEliteCallView'
import { HCEliteCallWishLay } from '#game/play/heroCall/elite/HCEliteCallWishLay'
import { Area, Button, Cell, Effect, Frame, Image, Panel, press, RoundButton, Row, skin, Text } from '#kit'
import { CallButton } from '../../heroCall/callButton'
import { HEARTH } from '../../heroCall/reveal'
import { wishCell } from '../../heroCall/wish'

/**
 * A camp's position here is its index in hooks, campBtns, spTags and spTagsChoosen: camp 3 has
 * index 2 and hangs at x 140.
 */
const camps = [1, 2, 3, 4]
/**
 * Where the lanterns hang, from left to right, the inner two 70 higher than the outer ones.
 */
const hooks = [
  { x: -390, y: 520 },
  { x: -140, y: 590 },
  { x: 140, y: 590 },
  { x: 390, y: 520 },
]

/**
 * Lights 0 and 1 stand at the same points as balls 0 and 1, and light 2 is above the cauldron.
 * Each lantern is two effects in one spot, plain and lit, so the controller can swap them without
 * moving anything.
 */
const stage = prefab(HCEliteCallAniCtrl, view => (
  <Area>
    {[-330, 330].map((x, index) => (
      <Area node={view.spLights[index]} x={x} y={HEARTH + 40}>
        <Effect url="ui/heroCall/light" />
      </Area>
    ))}
    <Area node={view.spLights[2]} y={HEARTH + 330}>
      <Effect url="ui/heroCall/light" />
    </Area>
    <Effect ref={view.spBalls[0]} url="ui/heroCall/ball" x={-330} y={HEARTH + 40} />
    <Effect ref={view.spBalls[1]} url="ui/heroCall/ball" x={330} y={HEARTH + 40} />
    <Effect ref={view.spPeo} url="ui/heroCall/cauldron" y={HEARTH} />
    {camps.map((camp, index) => (
      <Area {...hooks[index]}>
        <Effect ref={view.spTags[index]} url={`ui/heroCall/tag${camp}`} />
        <Effect ref={view.spTagsChoosen[index]} url={`ui/heroCall/tag${camp}_on`} />
      </Area>
    ))}
  </Area>
))

/**
 * The cost row sits in an Area of fixed size, which keeps the buttons below from shifting when the
 * view hides the row.
 */
const wishLay = prefab(HCEliteCallWishLay, view => (
  <Panel width={760} gap={20} cross="center" pad={[36, 40, 44, 40]}>
    <Text width={640} align="center">
      消耗食灵之魄，必定获得所选的食灵
    </Text>
    <Area node={view.btnDesire} width={180} height={180} add={[skin('slot'), press(undefined, 1.06)]}>
      <Frame frame="plus" width={70} height={73} />
      <Cell of={wishCell} ref={view.cell} />
    </Area>
    <Area height={52} width={400}>
      <Row node={view.cost} gap={8}>
        <Image ref={view.costIcon} width={52} height={52} />
        <Text ref={view.labCost} />
      </Row>
    </Area>
    <Row gap={32}>
      <Button node={view.btnCancel} kind="quiet">
        取消
      </Button>
      <Button node={view.btnConfirm}>召唤</Button>
    </Row>
  </Panel>
))

/**
 * Icon and amount pair by index, so niCosts[0] stands next to lbCosts[0].
 */
const Purses = ({ view }: { view: Fields<HCEliteCallView> }): LayoutNode => (
  <Row left={24} top={32} gap={16}>
    {[0, 1].map(index => (
      <Row gap={8} pad={[2, 20, 6, 12]} add={[skin('currency')]}>
        <Image ref={view.niCosts[index]} width={48} height={48} />
        <Text ref={view.lbCosts[index]} look="count" />
      </Row>
    ))}
  </Row>
)

/**
 * A touch area is centred 170 below its hook and is 330 tall, so it covers the hanging lantern:
 * for the first one the centre is at 520 - 170 = 350 and the span runs from 185 to 515. Neighbours
 * are at least 250 apart and 220 wide, so they don't overlap. The wish panel comes last so that it
 * lies over the lanterns and the call buttons.
 */
export default prefab(HCEliteCallView, view => (
  <Area left={0} right={0} top={0} bottom={0}>
    <Cell of={stage} ref={view.ani} y={-7} />
    {camps.map((_, index) => (
      <Area node={view.campBtns[index]} width={220} height={330} x={hooks[index]!.x} y={hooks[index]!.y - 170} />
    ))}
    <Purses view={view} />
    <RoundButton face="help" node={view.tipBtn} right={20} top={8} />
    <Button node={view.wishBtn} kind="quiet" size="small" width={208} right={24} bottom={330}>
      心愿召唤
    </Button>
    <Text look="count" size={30} centerX={0} bottom={262}>
      点亮一盏灯笼，请那一系的老乡来坐坐
    </Text>
    <Row gap={40} centerX={0} bottom={28}>
      <CallButton of={HCEliteCallBtnInfo} ref={view.btnInfo1}>
        召唤1次
      </CallButton>
      <CallButton of={HCEliteCallBtnInfo} ref={view.btnInfo5} main>
        召唤5次
      </CallButton>
    </Row>
    <Cell of={wishLay} ref={view.wishLay} centerX={0} centerY={0} />
  </Area>
))
