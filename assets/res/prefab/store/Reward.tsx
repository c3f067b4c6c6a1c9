/*
 * Lays out a reward popup with one row of named rewards and a second, labelled row in a box of its
 * own.
 */
import { prefab } from '#engine'
import { STORewardView } from '#game/play/store/STORewardView'
import { CloseHint, Column, List, ListBox, namedRewardCell, Popup, Text } from '#kit'

/**
 * The label and second list both live under extraNode, so hiding that node leaves a plain
 * single-row popup.
 */
export default prefab(STORewardView, view => (
  <Popup title={view.title} width={960}>
    <List
      ref={view.list}
      center={view.center}
      cell={namedRewardCell}
      horizontal
      width={820}
      height={212}
      gap={16}
      pad={12}
    />
    <ListBox node={view.extraNode} width={848} pad={[20, 14, 16, 14]} gap={8}>
      <Column>
        <Text ref={view.labType} look="note" />
      </Column>
      <List
        ref={view.extraList}
        center={view.extraCenter}
        cell={namedRewardCell}
        horizontal
        width={800}
        height={212}
        gap={16}
        pad={12}
      />
    </ListBox>
    <CloseHint />
  </Popup>
))
