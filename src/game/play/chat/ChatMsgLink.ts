import { Component } from '#engine'
import type { EquipData, PropData } from '#game/base/data/bag/items'
import type { ItemRecord } from '#game/base/data/bag/records'
import { ChatLinkType, type ChatParam } from '#game/base/data/chat/records'
import { MsgSrvBattle, MsgSrvHeroOB } from '#game/base/msg/MsgDef'
import type { RichTextClicked } from '#game/base/ui/comp/RichTextClick'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { Game } from '#game/Game'
import { EquipTipMan } from '../bag/equip/EquipTipMan'
import { PropTipMan } from '../bag/prop/PropTipMan'
import { type ActionParam, GameAction } from '../common/GameAction'
import { HCCallResultPreviewMan } from '../heroCall/CallResult/share/HCCallResultPreviewMan'
import { PointRecordMan } from '../sports/point/PointRecordMan'

const leave = () => Game.play.chat.close()

type SharedSummons = { shareUserName: string; data: unknown }

const actions: Readonly<Record<number, (value: never) => void>> = {
  [ChatLinkType.TYPE_PROP_ID]: (item: ItemRecord) =>
    PropTipMan.getIns().open({ propData: ItemTool.getData(item) as PropData, from: 0 }),
  [ChatLinkType.TYPE_EQUIP_ID]: (item: ItemRecord) =>
    EquipTipMan.getIns().open({ equipData: ItemTool.getData(item) as EquipData, from: 0 }),
  [ChatLinkType.TYPE_HERO_SHARE_ID]: ({ uid }: { uid: string }) =>
    Game.msg.sendSrv(MsgSrvHeroOB.HeroSnapReq, { displayUid: uid }),
  [ChatLinkType.TYPE_SHARE_WAR_RESULT_ID]: (summary: unknown) => {
    leave()
    PointRecordMan.getIns().open(summary)
  },
  [ChatLinkType.TYPE_LINK_ID]: ({ actionId, params }: { actionId: number; params?: ActionParam }) => {
    GameAction.do(actionId, params)
    leave()
  },
  [ChatLinkType.TYPE_SHARE_VIDEO_PLAY]: ({ replayUid }: { replayUid: string }) =>
    Game.msg.sendSrv(MsgSrvBattle.VideoReq, { replayUid }),
  [ChatLinkType.TYPE_HEROCALL_SHARE_GOLD]: ({ shareUserName, data }: SharedSummons) => {
    HCCallResultPreviewMan.getIns().open({ type: 1, result: [data], shareUserName })
    leave()
  },
  [ChatLinkType.TYPE_HEROCALL_SHARE_RESULT]: ({ shareUserName, data }: SharedSummons) => {
    HCCallResultPreviewMan.getIns().open({ type: 0, result: data, shareUserName })
    leave()
  },
}

/** Follows the links of a message: it stands beside its text. */
export class ChatMsgLink extends Component {
  onLoad(): void {
    this.node.on('richTextClick', this.onRichTextClick, this)
  }

  private onRichTextClick({ data }: RichTextClicked<ChatParam>): void {
    if (data) actions[data.type]?.(data.value as never)
  }
}
