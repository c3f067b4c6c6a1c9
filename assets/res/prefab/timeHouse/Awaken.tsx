/*
 * Builds the awakening page: the stage and the chosen hero above, a tray with the hero list below,
 * and the action buttons at the foot. The view receives the nodes and lists through its fields and
 * decides what to show; the cost panel and the mask of a cell start inactive. The four cost slots
 * form a square from their index: 0 lands at (-104, 112), 1 at (104, 112), 2 at (-104, -112) and 3
 * at (104, -112), so the order of `heroCostCells` is also the order on screen.
 */
import { prefab } from '#engine'
import { DotType } from '#game/base/util/def/DotType'
import { AwakenCell } from '#game/play/timeHouse/awaken/AwakenCell'
import { AwakenView } from '#game/play/timeHouse/awaken/AwakenView'
import { Area, Button, Cell, Empty, Frame, ItemSpot, List, ListRow, Progress, RedDot, Row, skin } from '#kit'
import { heroCostSlot } from '../../hero/costs'
import { Chosen, foot, Stage, Tray } from '../../timeHouse/parts'

/**
 * Side of the item square in a cell; the mask and the cell width follow it, while the veil and the
 * progress bar are 8 narrower.
 */
const SIZE = 148

/**
 * The height of 196 leaves 48 under the square of 148. The bar, 32 high and 4 above the bottom,
 * covers 160 to 192 from the top and so stays 12 clear of the item.
 */
const awakenCell = prefab(AwakenCell, view => (
  <ListRow width={SIZE} height={196}>
    <ItemSpot node={view.ctn} size={SIZE} top={0} centerX={0} />
    <Area node={view.mask} active={false} width={SIZE} height={SIZE} top={0} centerX={0}>
      <Frame frame="veil" width={SIZE - 8} height={SIZE - 8} opacity={130} />
      <Frame frame="tick" scale={1.4} />
    </Area>
    <Progress ref={view.bar} label={view.num} width={SIZE - 8} height={32} bottom={4} centerX={0} color="green" />
    <RedDot node={view.dot} right={-2} top={-4} />
  </ListRow>
))

/** The first tab of the time house. */
export default prefab(AwakenView, view => (
  <Area left={0} right={0} top={0} bottom={0}>
    <Stage view={view} />
    <Chosen ref={view.awakenPanel} centerX={-290} />
    <Area node={view.costs} active={false} width={448} height={480} top={156} right={128} add={[skin('panel')]}>
      {[0, 1, 2, 3].map(index => (
        <Cell
          of={heroCostSlot}
          ref={view.heroCostCells[index]}
          x={index % 2 ? 104 : -104}
          y={index < 2 ? 112 : -112}
          scale={0.94}
        />
      ))}
    </Area>
    <Tray bottom={foot + 128}>
      <List ref={view.list} cell={awakenCell} gap={12} pad={[16, 12]} left={24} right={24} top={16} bottom={24} />
      <Empty node={view.Nothing}>什么都没有</Empty>
    </Tray>
    <Row bottom={foot} centerX={0} gap={40}>
      <Button node={view.quxiao} kind="quiet">
        取消
      </Button>
      <Button node={view.awakenBtn}>觉醒</Button>
      <Area node={view.oneKeyAwaken} width={320} height={112}>
        <Button name="background" width={320} dotTypes={[DotType.TimeHouse_OnClick]}>
          一键觉醒
        </Button>
      </Area>
    </Row>
  </Area>
))
