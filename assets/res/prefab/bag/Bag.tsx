/*
 * Assembles the bag popup: a scrolling tab strip, one included page per item category, and a bar
 * with the bulk actions. The tab strip writes its handle to view.tab and TabPages reads the same
 * handle, so choosing a tab switches the page. Captions come from bagTabs, whereas the pages are
 * listed by hand here.
 */
import { Include, prefab } from '#engine'
import { DotType } from '#game/base/util/def/DotType'
import { BagView, bagTabs } from '#game/play/bag/BagView'
import { Area, Button, ListBox, Popup, ScrollTabs, TabPages } from '#kit'
import { PAGE } from '../../bag/page'
import BagBadge from './badge/BagBadge'
import BagEquip from './equip/BagEquip'
import BagFrag from './frag/BagFrag'
import BagFur from './furniture/BagFur'
import BagProp from './prop/BagProp'
import BagSpices from './spices/BagSpices'
import BagSpirit from './spirit/BagSpirit'
import BagTreasure from './treasure/BagTreasure'
import BagVehicle from './vehicle/BagVehicle'

/**
 * Pages match tabs by position, so the order of the Include entries must follow bagTabs; a new or
 * moved tab needs the same change in both. The dotTypes array has two entries, so just the first
 * two tabs get dots.
 */
export default prefab(BagView, view => (
  <Popup title="背包" close={view.close} width={1048} pad={[88, 40, 48, 40]} gap={16}>
    <ScrollTabs
      ref={view.tab}
      scroll={view.tabScroll}
      width={936}
      labels={bagTabs.map(({ caption }) => caption)}
      dotTypes={[[DotType.BagPropTab], [DotType.BagFragTab]]}
    />
    <ListBox pad={16}>
      <TabPages tab={view.tab} {...PAGE}>
        <Include prefab={BagProp} />
        <Include prefab={BagFrag} />
        <Include prefab={BagEquip} />
        <Include prefab={BagBadge} />
        <Include prefab={BagSpices} />
        <Include prefab={BagVehicle} />
        <Include prefab={BagSpirit} />
        <Include prefab={BagTreasure} />
        <Include prefab={BagFur} />
      </TabPages>
    </ListBox>
    <Area width={936} height={104}>
      <Button ref={view.sell} kind="quiet">
        批量出售
      </Button>
      <Button ref={view.fenjie} kind="quiet">
        批量分解
      </Button>
    </Area>
  </Popup>
))
