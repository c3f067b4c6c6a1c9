/*
 * Lays out a popup holding a 900 by 1320 web view, whose content is left to ProtoView.
 */
import { prefab, use, WebView } from '#engine'
import { ProtoView } from '#game/play/login/ProtoView'
import { Area, CloseHint, Popup } from '#kit'

export default prefab(ProtoView, view => (
  <Popup width={1000}>
    <Area width={900} height={1320} add={[use(WebView, {}, view.web)]} />
    <CloseHint />
  </Popup>
))
