/*
 * Lays out the red packet popup with three alternative contents in one 688 by 800 area: the
 * unopened packet, the list of takers and an empty notice. They overlap, so the view has to show
 * one at a time through packet, takers and none.
 */
import { prefab } from '#engine'
import { ClassicGiftCell, ClassicGiftView } from '#game/play/sports/classic/ClassicGiftView'
import { Area, Button, Cell, Column, Empty, Image, List, ListBox, Popup, Row, skin, Text } from '#kit'
import { playerHead } from '../../player/head'

/**
 * The row width is the list's 656 less its two side pads of 8. Five rows take 5 × 120 + 4 × 6 =
 * 624 of the 680 height, so a sixth is cut off and has to be scrolled to.
 */
const ROW = { width: 640, height: 120 }
/**
 * Shared by the taker rows and the player's own total, so both show the same currency.
 */
const COIN = 'img/icon/itemknife-fork_redS'

const takerRow = prefab(ClassicGiftCell, view => (
  <Area {...ROW} add={[skin('row')]}>
    <Cell of={playerHead} ref={view.head} scale={0.68} left={8} centerY={4} />
    <Text ref={view.labName} width={280} fit left={140} centerY={2} />
    <Row right={32} centerY={2} gap={6}>
      <Image url={COIN} width={44} height={44} />
      <Text ref={view.labNum} look="number" size={30} />
    </Row>
  </Area>
))

export default prefab(ClassicGiftView, view => (
  <Popup title="食神红包" close={view.btnClose} width={800}>
    <Area width={688} height={800}>
      <Area node={view.packet} width={688} height={800}>
        <Area width={600} height={760} color="#dc3d2e" add={[skin('whiteRound')]} />
        <Cell of={playerHead} ref={view.head} scale={1.4} y={180} />
        <Text ref={view.labFrom} look="title" size={38} width={480} fit align="center" y={20} />
        <Text look="onDark" width={420} align="center" y={-60}>
          见者有份，先到先热乎
        </Text>
        <Button node={view.btnTake} size="large" y={-190}>
          领取
        </Button>
      </Area>
      <Column node={view.takers} width={688} height={800} gap={16}>
        <Row gap={10}>
          <Text look="heading">我领到了</Text>
          <Image url={COIN} width={56} height={56} />
          <Text ref={view.labMine} look="number" />
        </Row>
        <ListBox>
          <List ref={view.list} cell={takerRow} width={656} height={680} gap={6} pad={[0, 8]} />
        </ListBox>
      </Column>
      <Empty node={view.none}>还没有食神，周一决赛见</Empty>
    </Area>
  </Popup>
))
