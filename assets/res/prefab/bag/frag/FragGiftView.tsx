/*
 * Previews the heroes a fragment gift offers, with buttons to confirm or go on to merging.
 */
import { prefab } from '#engine'
import { FragGiftViewView } from '#game/play/bag/frag/FragGiftViewView'
import { Button, CloseHint, List, ListBox, namedRewardCell, Popup, Text } from '#kit'
import { LIST } from '../../../bag/choose'

/**
 * The title is a ref, so the view sets it. The gap follows the LIST spread and therefore wins over
 * one in LIST.
 */
export default prefab(FragGiftViewView, view => (
  <Popup title={view.labTitle} width={848}>
    <ListBox>
      <List ref={view.list} center={view.autoCenter} cell={namedRewardCell} {...LIST} gap={8} />
    </ListBox>
    <Text look="note">开启时可自选以上任意食灵</Text>
    <Button ref={view.btnSure}>确定</Button>
    <Button ref={view.btnMerge}>前往合成</Button>
    <CloseHint />
  </Popup>
))
