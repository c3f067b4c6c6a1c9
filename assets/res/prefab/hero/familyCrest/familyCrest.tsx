/*
 * Lays out the crest screen: six camp tabs on top, the chosen crest in the middle, its attributes
 * under it and the cost of the next step at the foot. Tab gets the tab cells through locals of
 * this module, and FamilyCrestView gets the dots, the crest and the foot's parts.
 */
import { type LayoutNode, local, type Node, prefab, type Sink, type Source, use } from '#engine'
import { Tab } from '#game/base/ui/comp/Tab'
import { type TabCell, TabCell1 } from '#game/base/ui/comp/TabCell'
import { FamilyCrestView } from '#game/play/hero/familyCrest/FamilyCrestView'
import {
  Area, attrCell, Button, Cell, Column, costCell, Effect, Frame, FullList, Image, ListBox, Panel, Progress, press, RedDot, Row, Screen, skin, Text,
} from '#kit' // biome-ignore format: a list
import { heroCostSlot } from '../../../hero/costs'

/**
 * The numbers name the pictures, and their order fixes the indexes of cells and dots: camp 1 has
 * index 0 and camp 6 has index 5. Six tabs of 136 with five gaps of 16 take 896 of the width.
 */
const camps = [1, 2, 3, 4, 5, 6]
/** The lower part: what the next step costs. */
const FOOT = 560

interface CampTabProps {
  /**
   * Completes the picture's name, so camp 3 shows camp_a3.
   */
  camp: number
  /**
   * Receives the TabCell1 made inside the tab, which is how Tab comes to know it.
   */
  cell: Sink<TabCell1>
  dot: Sink<Node>
}

function CampTab({ camp, cell, dot }: CampTabProps): LayoutNode {
  // The pair is made anew in each call, so a TabCell1 switches the plates of its own tab and not
  // those of another.
  const [normalNode, selectNode] = [local<Node>(), local<Node>()]
  // The camp picture and the dot come after both plates, so they stay visible whichever plate is
  // shown.
  return (
    <Area width={136} height={136} add={[use(TabCell1, { normalNode, selectNode }, cell), press()]}>
      <Area node={normalNode} left={0} right={0} top={0} bottom={0} add={[skin('row')]} />
      <Area node={selectNode} left={0} right={0} top={0} bottom={0} add={[skin('rowOn')]} />
      <Image url={`img/base/atlas/hero/camp_a${camp}`} width={84} height={84} y={4} />
      <RedDot name="dot" node={dot} active={false} right={0} top={0} />
    </Area>
  )
}

/**
 * Made before the layout because two places need the same objects: Tab reads them as a list, and
 * each CampTab fills the one at its index.
 */
const cells = camps.map(() => local<TabCell1>())

/**
 * The panel's top edge is at FOOT = 560, the attributes start at 608 and the crest's area at 736,
 * so a change to FOOT moves them together. The columns noteTo, upLV and max share the one panel,
 * and each has its own node so that the view can show them separately.
 */
export default prefab(FamilyCrestView, view => (
  <Screen title="族徽" back={view.close} help={view.tip} background="img/kit/screen_warm" topBar>
    <Row top={24} centerX={0} gap={16} add={[use(Tab, { cells: cells as Source<TabCell>[] }, view.list)]}>
      {camps.map((camp, index) => (
        <CampTab camp={camp} cell={cells[index]!} dot={view.dots[index]!} />
      ))}
    </Row>

    <Area top={176} bottom={FOOT + 176} left={0} right={0}>
      <Effect ref={view.zhuhui} />
      <Image ref={view.icon} width={400} height={425} />
      <Area node={view.baokai} />
      <Frame frame="arrow" node={view.left} scaleX={-1} centerX={-360} centerY={0} add={[press()]} />
      <Frame frame="arrow" node={view.right} centerX={360} centerY={0} add={[press()]} />
      <Text ref={view.labName} look="title" size={48} bottom={0} centerX={0} />
    </Area>
    <ListBox bottom={FOOT + 48} centerX={0} pad={[12, 20, 16, 20]}>
      <FullList ref={view.attList} cell={attrCell} gap={24} />
    </ListBox>

    <Panel left={-10} right={-10} bottom={-60} height={FOOT + 60} pad={[44, 0, 88, 0]} align="center">
      <Column node={view.noteTo} gap={32}>
        <Progress ref={view.pro} label={view.num} width={720} height={44} />
        <FullList ref={view.noteCost} cell={costCell} gap={48} />
        <Button node={view.btnNoteTo} size="large">
          注能
        </Button>
      </Column>
      <Column node={view.upLV} gap={20}>
        <Cell of={heroCostSlot} ref={view.cost0} />
        <FullList ref={view.upCost} cell={costCell} gap={48} />
        <Button node={view.btnUpLV} size="large">
          升级
        </Button>
      </Column>
      <Column node={view.max}>
        <Text look="heading" size={48}>
          已满级
        </Text>
      </Column>
      <Area node={view.shengjilizi} y={40} />
    </Panel>
  </Screen>
))
