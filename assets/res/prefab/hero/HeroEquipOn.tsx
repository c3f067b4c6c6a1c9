/*
 * Lays out the popup for changing a hero's equipment: the model beside four equipment slots, and
 * below them the worn piece and the list of pieces to choose from. The same piece cell serves the
 * worn piece and the list, so both look alike.
 */
import { prefab, use, Widget } from '#engine'
import { HeroEquipOnCell, HeroEquipOnCell1 } from '#game/play/hero/upLevel/equipOnCells'
import { HeroEquipOnView } from '#game/play/hero/upLevel/HeroEquipOnView'
import {
  Area, Button, Cell, Column, Effect, Empty, Grid, Image, ItemSpot, List, Popup, press, Row, skin, Text,
} from '#kit' // biome-ignore format: a list

const WIDTH = 848

/**
 * The selection frame starts inactive and comes first, so it lies behind the slot and the name
 * once the view turns it on.
 */
const slotCell = prefab(HeroEquipOnCell, view => (
  <Area width={208} height={196} add={[press()]}>
    <Area node={view.select} active={false} left={0} right={0} top={0} bottom={0} add={[skin('rowOn')]} />
    <Area width={136} height={136} top={10} centerX={0} add={[skin('slot')]}>
      <ItemSpot node={view.ctn} size={136} />
    </Area>
    <Text ref={view.labName} size={25} width={192} fit align="center" bottom={12} centerX={0} />
  </Area>
))

/**
 * The wear button, the take off button and the level note share one area at the right, so the view
 * must show just one of them. Three attribute labels are bound by index; view.labAttrs must have a
 * place for each.
 */
const pieceCell = prefab(HeroEquipOnCell1, view => (
  <Area width={WIDTH} height={184} add={[skin('row')]}>
    <ItemSpot node={view.ctn} left={20} centerY={2} />
    <Column left={184} centerY={4} gap={8} cross="start">
      <Text ref={view.labName} look="heading" size={30} />
      <Text ref={view.labScore} look="note" />
      <Row gap={20}>
        {[0, 1, 2].map(index => (
          <Text ref={view.labAttrs[index]} look="good" size={26} />
        ))}
      </Row>
    </Column>
    <Area right={20} centerY={2} width={172} height={84}>
      <Button node={view.btnOn} size="small" width={172}>
        穿戴
      </Button>
      <Button node={view.btnOff} kind="quiet" size="small" width={172}>
        卸下
      </Button>
      <Text ref={view.labLevel} look="note" />
    </Area>
  </Area>
))

/**
 * Two slots of 208 and a gap of 8 make the grid's 424, so the four slots form two rows, 400 high
 * like the model's box. The worn piece and the list both start at 584 and would overlap there; the
 * list's Widget is handed over as view.listPlace so that the view can move the list down, past the
 * piece's 184, when one is worn.
 */
export default prefab(HeroEquipOnView, view => (
  <Popup title="装备更换" close={view.close} height={1580}>
    <Text ref={view.labName} look="heading" top={96} centerX={0} />
    <Area left={56} top={152} width={392} height={400} add={[skin('list')]}>
      <Image url="img/city/atlas/shade" width={260} height={56} bottom={20} centerX={0} />
      <Area bottom={44} centerX={0}>
        <Effect ref={view.model} scale={0.5} />
      </Area>
    </Area>
    <Grid width={424} gap={8} right={56} top={152}>
      {[0, 1, 2, 3].map(index => (
        <Cell of={slotCell} ref={view.equipCells[index]} />
      ))}
    </Grid>
    <Cell of={pieceCell} ref={view.curOnEquip} top={584} centerX={0} />
    <List
      ref={view.list}
      cell={pieceCell}
      width={WIDTH}
      gap={8}
      add={[use(Widget, { top: 584, bottom: 64, horizontalCenter: 0 }, view.listPlace)]}
    />
    <Empty node={view.none} top={820} centerX={0}>
      什么都没有
    </Empty>
  </Popup>
))
