/*
 * Popup that shows the possible rewards as a grid of items, each with its chance written below.
 */
import { prefab } from '#engine'
import { HCHeroPreviewCell } from '#game/play/heroCall/HeroPreview/HCHeroPreviewCell'
import { HCHeroPreviewView } from '#game/play/heroCall/HeroPreview/HCHeroPreviewView'
import { CloseHint, ItemSpot, List, ListBox, ListRow, Popup, Text } from '#kit'

/**
 * The 172 spot at the top leaves 48 of the 220 height for the chance text, so a larger spot would
 * run into it.
 */
const cell = prefab(HCHeroPreviewCell, view => (
  <ListRow width={196} height={220}>
    <ItemSpot node={view.ctn} size={172} top={0} centerX={0} />
    <Text ref={view.labChance} bottom={0} centerX={0} />
  </ListRow>
))

/**
 * Four cells of 196 with three gaps of 16 take 832 of the list's 888 width.
 */
export default prefab(HCHeroPreviewView, view => (
  <Popup title="奖励预览" width={1016}>
    <ListBox width={904} height={1180} flow="free">
      <List ref={view.list} cell={cell} gap={16} pad={[16, 16]} left={8} right={8} top={8} bottom={8} />
    </ListBox>
    <CloseHint />
  </Popup>
))
