/*
 * Fills in DecoratePage for heads, frames, avatars and titles. Each class names its table, its
 * checks in Game.data, its red dots and the request that puts a decoration on, and the base calls
 * these from refresh(), select() and wear(). Heads and avatars may be unlocked by VIP level,
 * heroes or skins as well as by items, so they ask isOpenToPlayer; frames and titles go by what is
 * recorded as owned.
 */
import type { Label, Node } from '#engine'
import type { DecorationRow } from '#game/base/data/decorate/rows'
import { MsgSrvDecorate } from '#game/base/msg/MsgDef'
import type { TplRow } from '#game/base/tpl/rows'
import { TplType } from '#game/base/tpl/TplType'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import type { Tab } from '#game/base/ui/comp/Tab'
import type { TitleImg } from '#game/base/ui/comp/TitleImg'
import { UIEventType } from '#game/base/ui/UIDef'
import { ActiveType } from '#game/base/util/def/Type'
import { AttrTool } from '#game/base/util/tool/AttrTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { DecoratePage } from './DecoratePage'
import { isOpenToPlayer, timeLeft, unlockText } from './unlock'

/**
 * Gives an empty string for a row without attributes.
 */
const attrText = ({ attr }: DecorationRow) => (attr ? AttrTool.toNameValueStrsArr(AttrTool.splitStr2Arr(attr)) : '')

/**
 * Heads offer no way to the place where they are won: the button appears for unlocked ones, and
 * the tip tells what the others need.
 */
export class DecorateHeadView extends DecoratePage {
  icon!: NativeImg
  labName!: Label

  protected rows = () => Game.tpl.getInfo(TplType.Head)
  protected isGot = (row: DecorationRow) => isOpenToPlayer(row, Game.data.decorate.isGotHead)
  protected wornTid = () => Game.data.player.headIcon?.tid
  protected isNew = (tid: number) => Game.play.space.getHeadDot(tid)
  protected seen = (tid: number) => Game.play.space.delHeadDot(tid)
  protected askFor = (tid: number) => Game.msg.sendSrv(MsgSrvDecorate.ChangeHeadReq, { tid })

  protected showDetails(row: DecorationRow): void {
    const got = this.isGot(row)
    this.icon.url = `img/icon/${row.icon}`
    this.labName.string = LangTool.getStr(row.name)
    this.labTip.string = got ? '当前头像已解锁' : unlockText(row)
    this.timeBox.active = this.btnWear.active = got
    // A head activated by an item can run out, so its expiry is looked up. Those unlocked by hero,
    // VIP level or skin show '永久'.
    const timed = row.needType === ActiveType.Item
    this.labTime.string = timed ? timeLeft(Game.data.decorate.getHeadExpireTime(row.id)) : '永久'
  }
}

/**
 * Unlike heads, frames use showWay(), so an unowned one with an actionId keeps its button and
 * leads there.
 */
export class DecorateFrameView extends DecoratePage {
  icon!: NativeImg
  labName!: Label

  protected rows = () => Game.tpl.getInfo(TplType.Frame)
  protected isGot = ({ id }: DecorationRow) => Game.data.decorate.isGotFrame(id)
  protected wornTid = () => Game.data.player.headFrame?.tid
  protected isNew = (tid: number) => Game.play.space.getFrameDot(tid)
  protected seen = (tid: number) => Game.play.space.delFrameDot(tid)
  protected askFor = (tid: number) => Game.msg.sendSrv(MsgSrvDecorate.ChangeFrameReq, { tid })

  protected showDetails(row: DecorationRow): void {
    const got = this.isGot(row)
    this.icon.url = `img/icon/${row.icon}`
    this.labName.string = LangTool.getStr(row.name)
    this.labTip.string = got ? '当前头像框已解锁' : LangTool.getStr(row.desc)
    // The time label also serves as the ownership note: '未获得' stands in it while the frame isn't
    // owned.
    this.labTime.string = got ? timeLeft(Game.data.decorate.getFrameExpireTime(row.id)) : '未获得'
    this.showWay(row, got)
  }
}

type AvatarRow = TplRow<typeof TplType.Avatar>
const SKINS = 2

/**
 * Avatars have tabs of their own inside the page, which split the table into skins and the rest.
 * The selected avatar is shown as a live model instead of an icon.
 */
export class DecorateAvatarView extends DecoratePage<AvatarRow> {
  tab!: Tab
  model!: SpineEffect
  attrBox!: Node
  labAttr!: Label
  noneImg!: Node
  /** 1: whatever isn't a skin; 2: skins. */
  private avatarType = 1

  /**
   * Both sides of the comparison are booleans: on tab type 2 a row stays if it is a skin, on type
   * 1 if it isn't. Together the two tabs cover the table without overlap.
   */
  protected rows = () =>
    Game.tpl
      .getInfo(TplType.Avatar)
      .filter(({ needType }) => (needType === ActiveType.Skin) === (this.avatarType === SKINS))
  protected isGot = (row: DecorationRow) => isOpenToPlayer(row, Game.data.decorate.isGotAvartar)
  protected wornTid = () => Game.data.player.avatar?.tid
  protected isNew = (tid: number) => Game.play.space.getAvartarDot(tid)
  protected seen = (tid: number) => Game.play.space.delAvartarDot(tid)
  protected askFor = (tid: number) => Game.msg.sendSrv(MsgSrvDecorate.ChangeAvatarReq, { tid })

  override onInit(): void {
    // Connects the list's selection to select(); without it no details would appear.
    super.onInit()
    this.model.defaultAnimation = 'idle'
    this.tab.node.on(UIEventType.UISelectChange, (index: number) => {
      // A cleared selection is no tab. Index 0 becomes type 1 and index 1 becomes type 2.
      if (index < 0) return
      this.avatarType = index + 1
      this.refresh()
    })
  }

  /**
   * Leaves out the base's refresh: selecting the tab raises the event that sets avatarType and
   * refreshes, so the list is built once, for the right tab.
   */
  override onOpen(): void {
    this.tab.selectAnew(0)
  }

  protected override refresh(): void {
    super.refresh()
    // With an empty list the base selects nothing, so the model and texts would stay those of the
    // other tab. The worn avatar is shown instead, if its row is found.
    const empty = !this.list.datas.length
    this.noneImg.active = empty
    const worn = empty && Game.tpl.getInfo(TplType.Avatar, this.wornTid() ?? 0)
    if (worn) this.show(worn)
  }

  protected showDetails(row: AvatarRow): void {
    const got = this.isGot(row)
    this.labTip.string = got ? '当前形象已解锁' : unlockText(row)
    this.attrBox.active = !!row.attr
    this.labAttr.string = LangTool.getStr('属性:{s0}', [attrText(row)])
    // No showWay() here: an avatar that isn't unlocked has no button, just the tip.
    this.btnWear.active = got
    this.model.url = `${row.model}/battle`
  }
}

/**
 * Shows the title image itself, and like frames leads to where an unowned one is won.
 */
export class DecorateTitleView extends DecoratePage {
  title!: TitleImg
  labAttr!: Label

  protected rows = () => Game.tpl.getInfo(TplType.Title)
  protected isGot = ({ id }: DecorationRow) => Game.data.decorate.isGotTitle(id)
  protected wornTid = () => Game.data.player.title?.tid
  protected isNew = (tid: number) => Game.play.space.getTitleDot(tid)
  protected seen = (tid: number) => Game.play.space.delTitleDot(tid)
  protected askFor = (tid: number) => Game.msg.sendSrv(MsgSrvDecorate.ChangeTitleReq, { tid })

  protected showDetails(row: DecorationRow): void {
    const got = this.isGot(row)
    this.title.tid = row.id
    this.labTip.string = LangTool.getStr(row.desc)
    this.labAttr.string = attrText(row)
    // The time box is hidden for an unowned title, whose time text is empty.
    this.timeBox.active = got
    this.labTime.string = got ? timeLeft(Game.data.decorate.getTitleExpireTime(row.id)) : ''
    this.showWay(row, got)
  }
}
