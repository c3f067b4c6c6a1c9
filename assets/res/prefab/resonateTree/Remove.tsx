/*
 * Lays out the confirmation for taking a hero off the tree, showing the hero twice: with the
 * present level on the left and the level it goes back to on the right.
 */
import { prefab } from '#engine'
import { RemoveView } from '#game/play/resonateTree/tree/RemoveView'
import { Button, Column, Frame, ItemSpot, Popup, Rich, Row, Text } from '#kit'

/**
 * The 24:00:00 is fixed text and not bound to the view, so a change of the waiting time has to be
 * made here as well.
 */
export default prefab(RemoveView, view => (
  <Popup title="卸下英雄">
    <Row gap={48}>
      <Column gap={12}>
        <ItemSpot node={view.head1} size={168} />
        <Text ref={view.hero1Lv} look="number" />
      </Column>
      <Column gap={8}>
        <Text look="note">还原至</Text>
        <Frame frame="arrow" width={64} height={66} />
      </Column>
      <Column gap={12}>
        <ItemSpot node={view.head2} size={168} />
        <Text ref={view.hero2Lv} look="number" />
      </Column>
    </Row>
    <Rich size={28}>{'<color=#8B8B8B>离开</c><color=#874B1C>世界树</color><color=#8B8B8B>的英雄等级将被还原</c>'}</Rich>
    <Rich size={28}>{'<color=#448B7B>24:00:00</c><color=#8B8B8B>后栏位可以重新添加英雄</c>'}</Rich>
    <Row gap={40}>
      <Button node={view.close} kind="quiet">
        取消
      </Button>
      <Button node={view.argee}>确定</Button>
    </Row>
  </Popup>
))
