/*
 * Lays out the popup for a single privilege: its description, the rewards for ordering it and the
 * price button.
 */
import { prefab, use } from '#engine'
import { STOPrivilegeDetailView } from '#game/play/store/privilege/STOPrivilegeDetailView'
import { STORichTextClickAction } from '#game/play/store/STORichTextClickAction'
import { CloseHint, Heading, List, ListBox, Popup, PriceButton, Rich } from '#kit'
import { offerItem } from '../../store/parts'

/**
 * The description is 712 wide because the 768 box loses 28 to padding on each side. The title
 * comes from the view, whereas the two section headings are fixed.
 */
export default prefab(STOPrivilegeDetailView, view => (
  <Popup title={view.title} width={880}>
    <Heading>【功能介绍】</Heading>
    <ListBox width={768} pad={[24, 28, 28, 28]} cross="start">
      <Rich ref={view.detail} width={712} add={[use(STORichTextClickAction)]} />
    </ListBox>
    <Heading>【订购奖励】</Heading>
    <List
      ref={view.rewards}
      center={view.center}
      cell={offerItem}
      horizontal
      width={768}
      height={148}
      gap={16}
      pad={12}
    />
    <PriceButton ref={view.btn} price={view.cost} label={view.labBtn} width={320} />
    <CloseHint />
  </Popup>
))
