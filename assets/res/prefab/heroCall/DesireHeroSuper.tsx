/*
 * Lays out the popup for choosing the one blessed character: its slot beside the rule, then
 * candidates with a filter, a line of text and a confirm button.
 */
import { prefab } from '#engine'
import { HCDesireHeroSuperView } from '#game/play/heroCall/DesireHeroSuper/HCDesireHeroSuperView'
import { Area, Button, Cell, Frame, List, ListBox, Popup, Rich, Row, skin, Text } from '#kit'
import { HeroFilterBar } from '../../hero/filter'
import { choiceCell } from '../../heroCall/choice'
import { wishCell } from '../../heroCall/wish'

const WIDTH = 904

/**
 * The slot has no node or press of its own, so it just shows the choice made in the list. The rule
 * is 904 - 236 = 668 wide; with the slot's 156 and the gap of 32 the row takes 856 and stays
 * inside WIDTH.
 */
export default prefab(HCDesireHeroSuperView, view => (
  <Popup title="心愿祝福" close={view.btnClose} help={view.btnRule} width={1048} gap={16}>
    <Row gap={32}>
      <Area width={156} height={156} add={[skin('slot')]}>
        <Frame frame="plus" width={60} height={62} />
        <Cell of={wishCell} ref={view.cell} />
      </Area>
      <Rich look="note" width={WIDTH - 236}>
        {
          '心愿食灵选满<color=#F38730>3个</color>时，每次高级召唤<color=#F38730>祝福值+1</color>；祝福值满后下次高级召唤<color=#F38730>必出</color>所选【<color=#F38730>祝福食灵</color>】；获得祝福食灵后祝福值清零'
        }
      </Rich>
    </Row>
    <ListBox width={WIDTH} height={760} flow="free">
      <List ref={view.list} cell={choiceCell} gap={16} pad={[16, 16]} left={8} right={8} top={8} bottom={8} />
    </ListBox>
    <HeroFilterBar ref={view.filter} scale={0.94} />
    <Text ref={view.labLasttime} />
    <Button node={view.btnConfirm}>确定</Button>
  </Popup>
))
