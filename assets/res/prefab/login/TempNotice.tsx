/*
 * Lays out a small popup with one article, whose text TempNoticeView supplies through its ref.
 */
import { prefab } from '#engine'
import { TempNoticeView } from '#game/play/login/TempNoticeView'
import { CloseHint, Popup } from '#kit'
import { Article } from '../../login/Article'

export default prefab(TempNoticeView, view => (
  <Popup title="临时公告" width={900}>
    <Article text={view.text} width={790} height={560} />
    <CloseHint />
  </Popup>
))
