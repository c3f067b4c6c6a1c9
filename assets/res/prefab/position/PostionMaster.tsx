/*
 * Builds the dialog for equipping a team with a vehicle, a hallow or a halo. Three tabs switch
 * between three pages, and each page is a prefab with its own view and a scrolling list of its own
 * row cell. The rows differ in content but share the Actions block for their buttons. Tabs and
 * pages are linked by a reference that stays inside the layout, while PositionMasterView gets the
 * TabPages component. The pages also share their box and list settings.
 */
import type { Fields } from '#engine'
import { Include, type LayoutNode, local, prefab } from '#engine'
import type { Tab } from '#game/base/ui/comp/Tab'
import { PositionHallowCell } from '#game/play/position/items/PositionHallowCell'
import { PositionHallowView } from '#game/play/position/items/PositionHallowView'
import { PositionHaloCell } from '#game/play/position/items/PositionHaloCell'
import { PositionHaloView } from '#game/play/position/items/PositionHaloView'
import { PositionMasterView } from '#game/play/position/items/PositionMasterView'
import { PositionVehicleCell } from '#game/play/position/items/PositionVehicleCell'
import { PositionVehicleView } from '#game/play/position/items/PositionVehicleView'
import type { TeamItemCell } from '#game/play/position/items/TeamItemCell'
import {
  Area,
  Button,
  Column,
  Frame,
  FullList,
  Image,
  ItemSpot,
  LinkText,
  List,
  ListBox,
  Popup,
  Row,
  skin,
  TabPages,
  Tabs,
  Text,
} from '#kit'
import { hallowSkill } from '../../master/hallowSkill'

const WIDTH = 848
/**
 * Row width after the list's insets of 16 on both sides: 848 - 32 = 816. It has to follow if the
 * left or right value in list changes.
 */
const ROW = WIDTH - 32

/**
 * Narrows the cell's fields to the three buttons, so Actions accepts any row view that offers
 * them, whatever else the row holds.
 */
type Buttons = Pick<Fields<TeamItemCell<{ team: number }>>, 'btnOn' | 'btnOff' | 'btnGo'>

/**
 * The buttons have no offsets and share one spot at the right edge, so the cell has to leave just
 * one of them active at a time. With go set to false the unlock button is not built at all, and
 * nothing is bound to btnGo.
 */
const Actions = ({ view, go = true }: { view: Buttons; go?: boolean }): LayoutNode => (
  <Area width={184} height={84} right={24} centerY={0}>
    <Button node={view.btnOn} size="small">
      装备
    </Button>
    <Button node={view.btnOff} size="small" kind="quiet">
      卸下
    </Button>
    {go && (
      <Button node={view.btnGo} size="small" kind="quiet">
        前往解锁
      </Button>
    )}
  </Area>
)

/**
 * Vehicles pass go={false}, so this row has the equip and remove buttons but no way to the unlock
 * page. Its text starts at 176, 20 past the icon, which ends at 20 + 136 = 156.
 */
const vehicleCell = prefab(PositionVehicleCell, view => (
  <Area width={ROW} height={176} add={[skin('row')]}>
    <ItemSpot node={view.ctn} size={136} left={20} centerY={2} />
    <Column left={176} centerY={2} gap={8} cross="start">
      <Row gap={4}>
        <Text ref={view.labName} />
        <Text ref={view.labTeam} look="note" />
      </Row>
      <LinkText ref={view.labSkill} look="note" />
    </Column>
    <Actions view={view} go={false} />
  </Area>
))

/**
 * The lock is a sibling of the icon slot, not a child, so hiding or changing the slot leaves it
 * alone. At left 124 it spans 124 to 176 and hangs over the slot's right edge at 168. The text
 * column starts at 192, clear of it.
 */
const hallowCell = prefab(PositionHallowCell, view => (
  <Area width={ROW} height={220} add={[skin('row')]}>
    <Area node={view.frame} width={148} height={148} left={20} centerY={2} add={[skin('slot')]}>
      <Image ref={view.icon} width={124} height={124} />
    </Area>
    <Frame node={view.locked} frame="lock" width={52} height={52} left={124} bottom={28} />
    <Column left={192} top={16} gap={8} cross="start">
      <Row gap={4}>
        <Text ref={view.labName} look="heading" size={32} />
        <Text ref={view.labTeam} look="note" />
      </Row>
      <FullList ref={view.skills} cell={hallowSkill} gap={8} />
    </Column>
    <Actions view={view} />
  </Area>
))

const haloCell = prefab(PositionHaloCell, view => (
  <Area width={ROW} height={176} add={[skin('row')]}>
    <Image ref={view.icon} width={136} height={136} left={20} centerY={2} />
    <Column left={176} centerY={2} gap={8} cross="start">
      <Row gap={4}>
        <Text ref={view.labName} look="heading" size={32} />
        <Text ref={view.labTeam} look="note" />
      </Row>
      <Text ref={view.labLevel} look="note" />
    </Column>
    <Actions view={view} />
  </Area>
))

/**
 * The const assertion keeps 'free' a literal type instead of a plain string, which spreading into
 * ListBox props may require.
 */
const box = { flow: 'free', left: 0, right: 0, top: 0, bottom: 0 } as const
/**
 * Here the const assertion keeps pad a pair of numbers rather than an array of unknown length.
 */
const list = { gap: 12, pad: [8, 0], left: 16, right: 16, top: 12, bottom: 12 } as const

/**
 * The top of 160 is written after the spread and therefore replaces the 0 from box; placed before
 * it, it would be lost and the list would cover the slot. The slot is 144 high, which leaves a gap
 * of 16.
 */
const vehicles = prefab(PositionVehicleView, view => (
  <Area left={0} right={0} top={0} bottom={0}>
    <Area node={view.ctn} width={144} height={144} top={0} centerX={0} add={[skin('slot')]}>
      <Frame node={view.add} frame="plus" />
    </Area>
    <ListBox {...box} top={160}>
      <List ref={view.list} cell={vehicleCell} {...list} />
    </ListBox>
  </Area>
))

const hallows = prefab(PositionHallowView, view => (
  <ListBox {...box}>
    <List ref={view.list} cell={hallowCell} {...list} />
  </ListBox>
))

const halos = prefab(PositionHaloView, view => (
  <ListBox {...box}>
    <List ref={view.list} cell={haloCell} {...list} />
  </ListBox>
))

export default prefab(PositionMasterView, view => {
  // Tabs fills this reference and TabPages reads it, so the view needs no part in linking them. It
  // is created per build, so two dialogs would not share a tab.
  const tab = local<Tab>()
  // The pages stand in the order of the labels: vehicles, hallows, halos. Reordering one list
  // without the other would open the wrong page.
  return (
    <Popup title={view.labTitle} close={view.btnClose}>
      <Tabs ref={tab} labels={['载具', '圣器', '光环']} />
      <TabPages ref={view.tabP} tab={tab} width={WIDTH} height={1100}>
        <Include prefab={vehicles} />
        <Include prefab={hallows} />
        <Include prefab={halos} />
      </TabPages>
    </Popup>
  )
})
