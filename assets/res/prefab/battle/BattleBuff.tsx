/*
 * Sets two teams side by side in a popup, with a row for each hero and a grid of buff icons inside
 * each row. The prefabs nest: the popup's two lists build HeroRow cells, and the list in a HeroRow
 * builds BuffIcon cells. Elements reach the game code through the fields of `view`, so a field
 * renamed in a view class has to be renamed here too.
 */
import { prefab } from '#engine'
import { BattleBuffView } from '#game/play/battle/buff/BattleBuffView'
import { BattleBuffCell, BattleBuffCell1 } from '#game/play/battle/buff/cells'
import { Area, CloseHint, FullList, Image, Popup, Row, skin, surface, Text } from '#kit'

/**
 * Five fit across HeroRow's grid, as 5 * 60 + 4 * 2 = 308 of 310, and two rows take 122 of its
 * 128.
 */
const BuffIcon = prefab(BattleBuffCell1, view => (
  <Area width={60} height={60}>
    <Image ref={view.icon} width={56} height={56} />
    <Text ref={view.num} look="count" size={22} right={0} bottom={-4} />
  </Area>
))

/**
 * The veil with the fallen note is declared after the portrait's container, so it lies over it;
 * its top of 50 is 14 + (116 - 44) / 2, the middle of the portrait.
 */
const HeroRow = prefab(BattleBuffCell, view =>
  surface('row', {
    flow: 'free',
    width: 456,
    height: 152,
    children: (
      <>
        <Area node={view.ctn} width={116} height={116} left={16} top={14} />
        <Area node={view.die} width={116} height={44} left={16} top={50} add={[skin('veil')]}>
          <Text look="onDark" size={26}>
            已阵亡
          </Text>
        </Area>
        <FullList ref={view.list} cell={BuffIcon} flow="grid" width={310} height={128} gap={2} left={140} top={14} />
      </>
    ),
  }),
)

/**
 * The two columns need 456 + 16 + 456 = 928 of the 980 left between the side pads. They are
 * aligned at the start, so teams of different length still begin at the same height.
 */
export default prefab(BattleBuffView, view => (
  <Popup title="BUFF" width={1060} pad={[96, 40, 56, 40]}>
    <Row width={940} align="between">
      <Text ref={view.labName1} look="heading" width={400} fit align="center" />
      <Text look="heading">vs</Text>
      <Text ref={view.labName2} look="heading" width={400} fit align="center" />
    </Row>
    <Row gap={16} cross="start">
      <FullList ref={view.list1} cell={HeroRow} flow="column" gap={8} width={456} />
      <FullList ref={view.list2} cell={HeroRow} flow="column" gap={8} width={456} />
    </Row>
    <CloseHint />
  </Popup>
))
