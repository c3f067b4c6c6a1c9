/*
 * Shows a climb result with SuccessTitle as its heading, while LarderWinView drives it and Climb
 * draws the body.
 */
import { prefab } from '#engine'
import { LarderWinView } from '#game/play/wild/larder/LarderWinView'
import { CloseHint, Popup, SuccessTitle } from '#kit'
import { Climb } from '../../../wild/climb'

export default prefab(LarderWinView, view => (
  <Popup title="">
    <SuccessTitle title="自动挑战" top={-36} centerX={0} />
    <Climb view={view} />
    <CloseHint />
  </Popup>
))
