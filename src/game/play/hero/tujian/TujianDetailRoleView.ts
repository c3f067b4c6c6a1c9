/*
 * Lists the clothes of the card that TujianDetailMan holds and offers its reward. Selecting an
 * entry raises UISelectChange, which tryOn turns into the client message TujianOBSkin, and the
 * detail window changes its large picture on that. Claiming only sends a request; the button is
 * worked out again from the card's srv when TujianRewardRec arrives. TujianDetailRoleCell draws a
 * single entry.
 */
import { type Label, type Node, stopTweens, tween } from '#engine'
import { MsgCliHero, MsgSrvHero } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { rowsBy } from '#game/base/tpl/groups'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'
import { UIEventType } from '#game/base/ui/UIDef'
import type { ClickActions } from '#game/base/ui/UIView'
import { GridTool } from '#game/base/util/grid/GridTool'
import { ItemTool } from '#game/base/util/tool/ItemTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import type { TujianSkinEntry } from './messages'
import { TujianArchivesMan } from './TujianArchivesMan'
import { TujianDetailMan } from './TujianDetailMan'

const skinsOf = rowsBy(TplType.HeroSkin, 'heroProtoId')
const starsOf = rowsBy(TplType.Hero, 'protoId')

/** How a character looks: its clothes, its story, and a present for having met it. */
export class TujianDetailRoleView extends TabPanelView {
  content!: Node
  list!: List<TujianSkinEntry>
  btnReward!: Node
  ctn!: Node
  btnShare!: Node
  btnArchives!: Node
  btnSkin!: Node

  override getHandlers(): MsgHandlers {
    return { [MsgCliHero.TujianRewardRec]: () => this.refresh() }
  }

  override getActions(): ClickActions {
    return [
      [this.btnReward, () => this.claim()],
      [this.btnArchives, () => TujianArchivesMan.getIns().open()],
      [this.btnShare, () => this.comeLater()],
      [this.btnSkin, () => this.comeLater()],
    ]
  }

  override onInit(): void {
    this.list.node.on(UIEventType.UISelectChange, this.tryOn, this)
  }

  override onOpen(): void {
    this.showCard()
    stopTweens(this.content)
    this.content.x = 200
    this.content.opacity = 100
    tween(this.content).to(0.1, { x: 0, opacity: 255 }).start()
  }

  /** Every character comes in its own clothes. */
  showCard(): void {
    // The refresh must come first, because it fills the list for the new card and decides whether
    // the list is shown at all.
    this.refresh()
    // Going through -1 makes 0 a new selection even if entry 0 was also selected for the last
    // card.
    this.list.selectIndex = -1
    if (this.list.node.active) this.list.selectIndex = 0
  }

  private refresh(): void {
    const { card, hideFuncBtn } = TujianDetailMan.getIns()
    if (!card) return
    // This id also serves as the protoId in the skin lookup and in the list entries, so atlas rows
    // must share their ids with the characters' protoIds.
    const { id } = card.tujian
    this.btnShare.active = this.btnArchives.active = !hideFuncBtn
    // A card without srv has nothing to claim, and one whose srv is active has been claimed
    // already.
    this.btnReward.active = !hideFuncBtn && !!card.srv && !card.srv.active
    const [reward] = ItemTool.splitStr2Arr(card.tujian.reward)
    // Only the first item of the reward is shown, and only if it has a num. Otherwise the item
    // left by the previous card is taken away.
    if (this.btnReward.active && reward?.num) GridTool.addItemGrid(reward, this.ctn).touchEnabled = false
    else GridTool.removeGrid(this.ctn)?.destroy()
    const skins = skinsOf(id)
    this.list.node.active = skins.length > 0
    this.btnSkin.active = skins.length > 0 && !hideFuncBtn
    // The character's own clothes come first, so two skins make three entries. Without skins the
    // list keeps its old datas but is hidden.
    if (skins.length)
      this.list.datas = [{ id: 0, protoId: id }, ...skins.map(tpl => ({ id: tpl.id, tpl, protoId: id }))]
  }

  private tryOn(index: number): void {
    const skin = this.list.datas[index]
    // The index -1 that showCard sets finds no entry, so clearing the selection sends no message.
    if (skin) Game.msg.sendCli(MsgCliHero.TujianOBSkin, { skin })
  }

  private comeLater(): void {
    Game.play.notice.showToast({ text: '敬请期待' })
  }

  private claim(): void {
    const protoId = TujianDetailMan.getIns().card?.hero.protoId
    if (protoId) Game.msg.sendSrv(MsgSrvHero.TujianRewardReq, { protoId })
  }
}

export class TujianDetailRoleCell extends ListCell<TujianSkinEntry> {
  icon!: NativeImg
  labName!: Label
  labDesc!: Label

  override updateData(): void {
    const { tpl, protoId } = this.data
    // A skin brings its own portrait; the default entry has no tpl and takes tx from the first
    // hero row with its protoId.
    this.icon.url = `img/hero/${tpl ? tpl.portrait : starsOf(protoId)[0]?.tx}`
    this.labName.string = tpl ? LangTool.getStr(tpl.name) : '默认'
    this.labDesc.string = tpl ? LangTool.getStr(tpl.desc) : '永久'
  }
}
