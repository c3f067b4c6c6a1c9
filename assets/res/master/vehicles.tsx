/*
 * Lays out the vehicle page from smaller prefabs: the smith on top, a panel with the target
 * vehicle, its costs and the actions in the middle, and two tabbed lists below. Tabs and TabPages
 * share view.tab, and the pages follow the order of the labels, so blueprints must stay first and
 * the bag second. The forge button carries two captions at the same spot, one for forging and one
 * for raising stars, and the view has to show the fitting one. The parts are stacked by fixed
 * offsets: the panel ends at 160 + 656 = 816, the tabs start at 832 and the pages at 924.
 */
import { Include, prefab, Sprite, use } from '#engine'
import { NativeImg } from '#game/base/ui/comp/NativeImg'
import { MasterSpriteState } from '#game/play/master/MasterSpriteState'
import { MasterVehicleBagView } from '#game/play/master/vehicle/MasterVehicleBagView'
import { MasterVehicleForgeCell } from '#game/play/master/vehicle/MasterVehicleForgeCell'
import { MasterVehicleForgeView } from '#game/play/master/vehicle/MasterVehicleForgeView'
import { MasterVehicleView } from '#game/play/master/vehicle/MasterVehicleView'
import { Smith } from '#game/play/master/vehicle/Smith'
import {
  Area, Button, Cell, Column, Empty, Frame, FullList, Image, ItemSpot, List, ListBox, press, RoundButton, Row, skin, TabPages, Tabs, Text,
} from '#kit' // biome-ignore format: a list
import { vehicleCell } from './vehicleCell'
import { vehicleCost } from './vehicleCost'

/**
 * The areas called select and appear are bound to no field of the view, so code can reach them
 * only by name or position; keep both when editing. The highlight starts inactive and comes first,
 * so it lies behind the content when shown. The scroll is centred on the quality image, as 20 + 62
 * and 30 + 52 both give 82. The hint on the right has three colours for its state, and their order
 * matters to whoever sets that state.
 */
const blueprint = prefab(MasterVehicleForgeCell, view => (
  <Area width={976} height={156} add={[skin('row'), press(undefined, 1.02)]}>
    <Area name="select" active={false} width={976} height={156} add={[skin('rowOn')]} />
    <Area name="appear" width={976} height={156}>
      <Image ref={view.qualityN} width={124} height={124} left={20} centerY={4} />
      <Image url="img/icon/itemscroll-unfurled_blue" width={104} height={104} left={30} centerY={8} />
      <Text ref={view.vName} look="heading" left={172} centerY={4} />
      <Text
        ref={view.tipL}
        size={28}
        right={36}
        centerY={4}
        add={[use(MasterSpriteState, { colors: ['#96714f', '#dc4434', '#4ea72e'] }, view.state)]}
      />
    </Area>
  </Area>
))

/**
 * Stretches an element over its whole parent. The page and both list boxes use it, so the lists
 * get their height from the tab pages and grow with the screen.
 */
const place = { left: 0, right: 0, top: 0, bottom: 0 } as const

/**
 * The list is exactly as wide as one blueprint row, 976, so change both together. The box uses a
 * free flow, which lets the list keep its own insets of 12 instead of being stacked.
 */
const blueprints = prefab(MasterVehicleForgeView, view => (
  <ListBox {...place} flow="free">
    <List ref={view.list} cell={blueprint} select gap={8} pad={[8, 0]} width={976} top={12} bottom={12} centerX={0} />
  </ListBox>
))

/**
 * Unlike the blueprint list, this one does not ask for selection: its cells bring their own tick.
 * The list and the notice for an empty bag share the box, and the view switches the notice through
 * view.none.
 */
const bag = prefab(MasterVehicleBagView, view => (
  <ListBox {...place} flow="free">
    <List ref={view.list} cell={vehicleCell} gap={8} pad={[8, 0]} left={20} right={20} top={12} bottom={12} />
    <Empty node={view.none}>还没有车，先去打一辆吧</Empty>
  </ListBox>
))

/**
 * The ring is drawn twice from one picture: a dim brown copy as the track, and over it a radial
 * sprite that view.ring can fill partly to show progress. The custom size mode keeps that sprite
 * at 132 by 132 whatever size the picture has, so both copies line up. The star for the beginning
 * is a child of the upper ring and follows it. The icon comes later and lies inside, leaving (132
 * - 92) / 2 = 20 on each side.
 */
const smith = prefab(Smith, view => (
  <Row gap={16} pad={[4, 32, 4, 8]} add={[skin('veil')]}>
    <Area width={140} height={140}>
      <Image url="img/master/vehicle/ring" width={132} height={132} color="#7a4222" opacity={150} />
      <Area
        width={132}
        height={132}
        add={[
          use(Sprite, { type: 'radial', sizeMode: 'custom' }, view.ring),
          use(NativeImg, { url: 'img/master/vehicle/ring' }),
        ]}
      >
        <Frame node={view.begin} frame="starOn" width={28} height={28} />
      </Area>
      <Image ref={view.icon} width={92} height={92} />
      <ItemSpot node={view.badge} size={56} right={-8} bottom={-4} />
    </Area>
    <Column gap={4} cross="start">
      <Text look="onDark">铁匠</Text>
      <Text ref={view.ironsmithL} look="title" size={40} />
    </Column>
  </Row>
))

/** Where vehicles are built and improved. */
export default prefab(MasterVehicleView, view => (
  <Area {...place}>
    <Cell of={smith} ref={view.smith} left={48} top={8} />
    <Row right={40} top={24} gap={12}>
      <Button node={view.wikiBtn} kind="quiet" size="small">
        图鉴
      </Button>
      <RoundButton face="help" node={view.tipBtn} />
    </Row>
    <Area left={24} right={24} top={160} height={656} add={[skin('panel')]}>
      <Text ref={view.vNameL} look="heading" size={40} top={28} centerX={0} />
      <ItemSpot node={view.targetCell} size={184} top={88} centerX={0} />
      <Column node={view.tweenNodes[0]} left={32} top={96} gap={12}>
        <Button node={view.upgradeBtn} kind="quiet" size="small">
          强化
        </Button>
        <Button node={view.backBtn} kind="quiet" size="small">
          回退
        </Button>
      </Column>
      <Column node={view.tweenNodes[1]} right={32} top={96} gap={12}>
        <Button node={view.splitBtn} kind="quiet" size="small">
          分解
        </Button>
      </Column>
      <FullList ref={view.vCostList} cell={vehicleCost} gap={20} top={292} centerX={0} />
      <Column left={36} bottom={52} gap={4} cross="start">
        <Text ref={view.getExpIronsmithL} look="note" />
        <Text ref={view.getExpYokeL} look="note" />
      </Column>
      <Area node={view.forgeBtn} width={264} height={104} bottom={28} centerX={0} add={[skin('button'), press()]}>
        <Text node={view.forgeLNode} look="button" size={34} y={5}>
          锻造
        </Text>
        <Text node={view.risingLNode} look="button" size={34} y={5}>
          升星
        </Text>
      </Area>
    </Area>
    <Tabs ref={view.tab} labels={['载具图纸', '载具背包']} top={832} centerX={0} />
    <TabPages tab={view.tab} left={24} right={24} top={924} bottom={16}>
      <Include prefab={blueprints} />
      <Include prefab={bag} />
    </TabPages>
  </Area>
))
