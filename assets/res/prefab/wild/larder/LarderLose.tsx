/*
 * Shows a climb result under a plain title; LarderWinView drives it, and Climb draws the body.
 */
import { prefab } from '#engine'
import { LarderWinView } from '#game/play/wild/larder/LarderWinView'
import { CloseHint, Popup } from '#kit'
import { Climb } from '../../../wild/climb'

export default prefab(LarderWinView, view => (
  <Popup title="自动挑战">
    <Climb view={view} />
    <CloseHint />
  </Popup>
))
