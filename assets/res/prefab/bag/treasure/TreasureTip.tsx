import { prefab, Sprite, use } from '#engine'
import { NativeImg } from '#game/base/ui/comp/NativeImg'
import { TreasureTipView } from '#game/play/bag/treasure/TreasureTipView'
import { Area, Button, CloseHint, ItemSpot, ListBox, Popup, Rich, Text, TIP_WIDTH, TipActions } from '#kit'

const TEXT = TIP_WIDTH - 56
const HEAD = 196

export default prefab(TreasureTipView, view => (
  <Popup width={TIP_WIDTH + 112} pad={[64, 56, 64, 56]}>
    <Area width={TIP_WIDTH} height={HEAD}>
      <Area
        width={TIP_WIDTH}
        height={HEAD}
        add={[use(Sprite, { type: 'sliced', sizeMode: 'custom' }), use(NativeImg, {}, view.imgQuality)]}
      />
      <ItemSpot node={view.ctn} left={26} centerY={0} />
      <Text ref={view.labName} look="title" left={200} centerY={0} width={500} fit />
    </Area>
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
