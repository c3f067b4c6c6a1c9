/*
 * Popup for choosing who lives in a room. The current choice is shown at the top, candidates are
 * listed below with a filter bar, and the choice counts only through the confirm button's handler
 * in the view.
 */
import { prefab } from '#engine'
import { SelectHeroCell, SelectTenantsView } from '#game/play/heroRoom/selectTenants/SelectTenantsView'
import { Area, Button, CloseHint, Empty, Frame, ItemSpot, List, ListBox, ListRow, Popup, Row, Text, Veil } from '#kit'
import { HeroFilterBar } from '../../hero/filter'

/**
 * Size of the candidate box; the list inside is 16 lower, at 704. Five cells of 176 with four gaps
 * of 8 take 912 of the 960.
 */
const [WIDTH, HEIGHT] = [960, 720]

/**
 * The tick and the strip with the room's name come after the item, so they lie over it. Each has
 * its own node and can be shown separately.
 */
const candidate = prefab(SelectHeroCell, view => (
  <ListRow width={176} height={176}>
    <ItemSpot node={view.ctn} size={160} />
    <Frame node={view.chosen} frame="tick" scale={1.6} />
    <Veil node={view.yiruzhuNode} bottom={34} centerX={0} pad={[4, 12, 6, 12]}>
      <Text ref={view.labRoom} look="onDark" size={24} />
    </Veil>
  </ListRow>
))

/**
 * The chosen hero and the empty slot frame occupy the same square, so filling it does not move the
 * row.
 */
export default prefab(SelectTenantsView, view => (
  <Popup title="选择房客" width={1064}>
    <Row gap={20}>
      <Text look="heading">入住食灵：</Text>
      <Area width={144} height={144}>
        <ItemSpot node={view.ctn} />
        <Frame node={view.kong} frame="slot" width={144} height={144} />
      </Area>
    </Row>
    <ListBox flow="free" width={WIDTH} height={HEIGHT}>
      <List ref={view.list} cell={candidate} gap={8} pad={[12, 20]} width={WIDTH} height={HEIGHT - 16} renderMax={10} />
      <Empty node={view.none}>13星的食灵才能入住</Empty>
    </ListBox>
    <HeroFilterBar ref={view.Filter} />
    <Row gap={40}>
      <Button node={view.noBnt} kind="quiet">
        取消
      </Button>
      <Button node={view.yesBtn}>确定</Button>
    </Row>
    <CloseHint />
  </Popup>
))
