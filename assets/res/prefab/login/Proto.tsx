import { prefab, use, WebView } from '#engine'
import { ProtoView } from '#game/play/login/ProtoView'
import { Area, Popup } from '#kit'
import { CloseHint } from '../../login/Article'

export default prefab(ProtoView, view => (
  <Popup width={1000}>
    <Area width={900} height={1320} add={[use(WebView, {}, view.web)]} />
    <CloseHint />
  </Popup>
))
