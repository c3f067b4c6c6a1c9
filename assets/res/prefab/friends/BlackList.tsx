/*
 * Lays out the page of blocked players, where each row offers one button to lift the block. The
 * list box runs down to the page's bottom edge, since no bulk button stands below it.
 */
import { prefab } from '#engine'
import { BlackCell } from '#game/play/friend/BlackCell'
import { BlackView } from '#game/play/friend/BlackView'
import { Area, Button, Empty, List, ListBox, Text } from '#kit'
import { PlayerRow } from '../../friends/parts'

/**
 * Row and list must stay equally wide.
 */
const WIDTH = 816

/**
 * PlayerRow draws the player from the same view.
 */
const blackRow = prefab(BlackCell, view => (
  <PlayerRow view={view} width={WIDTH}>
    <Button node={view.btnRemove} kind="quiet" size="small">
      删除
    </Button>
  </PlayerRow>
))

/** A page of the friend management. */
export default prefab(BlackView, view => (
  <Area left={0} right={0} top={0} bottom={0}>
    <Text ref={view.labNum} look="note" left={16} top={12} />
    <ListBox flow="free" left={0} right={0} top={60} bottom={0}>
      <List ref={view.list} cell={blackRow} width={WIDTH} gap={4} top={16} bottom={16} centerX={0} />
      <Empty node={view.empty} active={false}>
        小黑屋空着，真好
      </Empty>
    </ListBox>
  </Area>
))
