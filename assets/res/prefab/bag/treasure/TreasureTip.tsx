/*
 * Lays out the details popup of a treasure: head, four attribute lines, the gem's effect and up to
 * three actions. The head is given the whole view, so the view must also carry the fields that the
 * head binds.
 */
import { prefab } from '#engine'
import { TreasureTipView } from '#game/play/bag/treasure/TreasureTipView'
import { Button, CloseHint, ListBox, Popup, QualityHead, Rich, Text, TIP_WIDTH, TipActions } from '#kit'

/**
 * Width inside the padding of 28 on either side, at which the description wraps.
 */
const TEXT = TIP_WIDTH - 56

/**
 * The three buttons fit in one line: 3 × 224 + 2 × 16 = 704 of 720.
 */
export default prefab(TreasureTipView, view => (
  <Popup width={TIP_WIDTH + 112} pad={[64, 56, 64, 56]}>
    <QualityHead view={view} />
    <ListBox width={TIP_WIDTH} pad={[24, 28, 28, 28]} gap={8} cross="start">
      <Text look="heading" size={28}>
        基础属性:
      </Text>
      {[0, 1, 2, 3].map(index => (
        <Text ref={view.att[index]} size={28} />
      ))}
    </ListBox>
    <ListBox width={TIP_WIDTH} pad={[24, 28, 28, 28]} gap={8} cross="start">
      <Text look="heading" size={28}>
        宝石效果:
      </Text>
      <Text ref={view.labEffect} size={28} />
      <Rich ref={view.desc} look="note" width={TEXT} />
    </ListBox>
    <TipActions node={view.actions} width={720} gap={16}>
      <Button ref={view.xx} kind="quiet" width={224} height={100}>
        卸下
      </Button>
      <Button ref={view.gh} kind="quiet" width={224} height={100}>
        更换
      </Button>
      <Button ref={view.up} width={224} height={100}>
        宝物强化
      </Button>
    </TipActions>
    <Text ref={view.labId} look="small" bottom={16} right={28} />
    <CloseHint />
  </Popup>
))
