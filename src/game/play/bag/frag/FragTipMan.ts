import type { FragData } from '#game/base/data/bag/items'
import { MsgSrvBag } from '#game/base/msg/MsgDef'
import { UIShowType, UIZindex } from '#game/base/ui/UIDef'
import { SingleUIMan } from '#game/base/ui/UIMan'
import type { Choice } from '../prop/PropTipMan'
import type { FragTipView } from './FragTipView'

/** Universal fragments become what the player chooses. */
export const UNIVERSAL = 1

/** Tells about fragments, and merges them. */
export class FragTipMan extends SingleUIMan<FragTipView> {
  override initUIInfo(): void {
    this.uiInfo = { prefab: 'bag/frag/FragTip', zIndex: UIZindex.Z2, showType: UIShowType.BgBlack }
  }

  /** `extra` holds the template that a universal fragment becomes. */
  useReq({ tpl, tid }: FragData, num = 1, extra: Choice | null = null): void {
    if (tpl.type === UNIVERSAL) this.sendSrv(MsgSrvBag.FragZXMergeReq, { id: tid, tid: extra?.indexes[0] ?? 0, num })
    else this.sendSrv(MsgSrvBag.FragMergeReq, { id: tid, num })
  }
}
