/*
 * Popup for choosing a wished-for hero, with a list of priced choices, a filter bar and a confirm
 * button, each handed to the view, which drives them.
 */
import { prefab } from '#engine'
import { HCHeroCallChoosenView } from '#game/play/heroCall/HeroCallChoosen/HCHeroCallChoosenView'
import { Button, List, ListBox, Popup, Text } from '#kit'
import { HeroFilterBar } from '../../hero/filter'
import { pricedChoiceCell } from '../../heroCall/choice'

/**
 * The list is inset by 8 on each side of its free-flowing box, so it measures 888 by 864.
 */
export default prefab(HCHeroCallChoosenView, view => (
  <Popup title="食灵选择" close={view.btnClose} width={1048} gap={16}>
    <Text look="note">选择自己的心愿食灵</Text>
    <ListBox width={904} height={880} flow="free">
      <List ref={view.list} cell={pricedChoiceCell} gap={16} pad={[16, 16]} left={8} right={8} top={8} bottom={8} />
    </ListBox>
    <HeroFilterBar ref={view.filter} scale={0.94} />
    <Button node={view.btnConfirm}>确定</Button>
  </Popup>
))
