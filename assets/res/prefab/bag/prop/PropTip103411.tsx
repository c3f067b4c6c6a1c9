/*
 * Lays out an item tip with a folding list of level rewards and one button to claim them. Each
 * stage has a head row that is always in place and a body of items that hangs below it.
 */
import { prefab } from '#engine'
import { ItemGridCell } from '#game/base/util/grid/ItemGridCell'
import { PropTip103411Cell } from '#game/play/bag/prop/PropTip103411Cell'
import { PropTip103411View } from '#game/play/bag/prop/PropTip103411View'
import { Area, Button, FoldList, Frame, FullList, ItemSpot, ItemTip, ListBox, skin, Text, TIP_WIDTH } from '#kit'

/**
 * The list box pads 12 on each side, which takes the 24.
 */
const WIDTH = TIP_WIDTH - 24

const item = prefab(ItemGridCell, view => (
  <Area width={136} height={124}>
    <ItemSpot node={view.ctn} size={92} top={0} centerX={0} />
    <Text ref={view.labName} look="small" width={132} fit align="center" bottom={2} centerX={0} />
  </Area>
))

/**
 * The stage is only as high as its head, 56, and is anchored at the top, so the body extends past
 * it downwards. The body begins at -46, tucked 10 under the head, and comes first so that the head
 * is drawn over it. Unfolded, the stage reaches 46 + 142 = 188.
 */
const stage = prefab(PropTip103411Cell, view => (
  <Area width={WIDTH} height={56} anchorY={1}>
    <Area
      node={view.body}
      width={WIDTH - 16}
      height={142}
      anchorY={1}
      y={-46}
      color="#fff6e4"
      add={[skin('whiteRound')]}
    >
      <FullList ref={view.items} cell={item} gap={8} bottom={4} centerX={0} />
    </Area>
    <Area node={view.head} width={WIDTH} height={56} anchorY={1} add={[skin('row')]}>
      <Text ref={view.labLevel} size={28} left={24} centerY={2} />
      <Text ref={view.labDesc} look="note" left={128} centerY={2} width={360} fit />
      <Text node={view.labGot} look="good" size={26} right={80} centerY={2}>
        已领取
      </Text>
      <Frame node={view.arrow} frame="arrow" scale={0.4} right={-8} centerY={2} />
    </Area>
  </Area>
))

export default prefab(PropTip103411View, view => (
  <ItemTip view={view} noSources>
    <Text look="note">【等级奖励】</Text>
    <ListBox width={TIP_WIDTH} pad={12}>
      <FoldList ref={view.list} cell={stage} width={WIDTH} height={460} gap={4} />
    </ListBox>
    <Button ref={view.btnGet}>领取</Button>
  </ItemTip>
))
