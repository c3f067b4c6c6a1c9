/*
 * Lists the layers of one hallow, each built by layerEntry from its config row, the player's
 * record and the leader's grade. The id is kept from the opening, so that news of an unlocked or
 * chosen skill can rebuild the list for the same hallow.
 */
import type { Label, Node } from '#engine'
import { MsgCliPlayer } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { type LayerEntry, layerEntry } from './layers'
import { MasterUnlockHallowMan } from './MasterUnlockHallowMan'

const HELP = 750030

/** All layers of a hallow with their skills. */
export class MasterHallowSkillOverviewView extends UIView<{ hallowId: number }> {
  labTitle!: Label
  list!: List<LayerEntry>
  btnTip!: Node
  btnClose!: Node
  private hallowId = 0

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliPlayer.HallowUnlockSkill]: body => {
        // Without this check a closed overview would still bring up the window for the new skill.
        // The body becomes that window's arguments, so it has to carry hallowSkillId.
        if (!this.opened) return
        MasterUnlockHallowMan.getIns().open(body)
        this.refresh()
      },
      [MsgCliPlayer.HallowChooseSkill]: () => this.refresh(),
    }
  }

  override getActions(): ClickActions {
    return [
      [this.btnTip, () => Game.play.notice.showTip({ text: HELP })],
      [this.btnClose, () => this.emitClose()],
    ]
  }

  override onOpen({ hallowId }: { hallowId: number }): void {
    this.hallowId = hallowId
    this.refresh()
    // Scrolling and the entrance belong to opening alone; a refresh after a message does neither.
    this.list.scrollTo(0)
    this.list.appearCell(0.03)
  }

  private refresh(): void {
    const { hallowData, grade } = Game.data.player
    const hallow = hallowData.itemDics[this.hallowId]
    // Without a record the hallow isn't owned, and the title and list stay as they were.
    if (!hallow) return
    this.labTitle.string = LangTool.getStr(Game.tpl.getInfo(TplType.Hallow, this.hallowId)?.name)
    const layers = Game.tpl.getInfo(TplType.HallowSkill, null, { type: this.hallowId })
    this.list.datas = layers.map(tpl => layerEntry(tpl, hallow, grade))
  }
}
