/*
 * Builds the popup for unlocking a talent slot, with a heading filled by the view, the costs and
 * the unlock button.
 */
import { prefab } from '#engine'
import { HeroTalentUnlockView } from '#game/play/hero/talent/HeroTalentUnlockView'
import { Button, Cell, CloseHint, Column, costCell, FullList, ListBox, Popup, Row, Text } from '#kit'
import { heroCostSlot } from '../../hero/costs'

/**
 * Hero costs have three fixed cells, bound by index to view.heroCostCells, while the other costs
 * go through one list that is given a cell prefab.
 */
export default prefab(HeroTalentUnlockView, view => (
  <Popup title="天赋格子解锁" width={880}>
    <Text ref={view.labDesc} look="heading" />
    <Text look="note" width={640} align="center">
      解锁天赋格子后，可装备天赋技能。 天赋技能需要在协会[天赋研究]中激活哦
    </Text>
    <ListBox width={768} pad={[28, 16]}>
      <Row gap={20}>
        {[0, 1, 2].map(index => (
          <Cell of={heroCostSlot} ref={view.heroCostCells[index]} />
        ))}
      </Row>
    </ListBox>
    <Column gap={12}>
      <FullList ref={view.cost} cell={costCell} gap={48} />
      <Button node={view.btnUnlock} size="large">
        解锁
      </Button>
    </Column>
    <CloseHint />
  </Popup>
))
