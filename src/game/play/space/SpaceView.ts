/*
 * Fills the player's own page from Game.data when it opens, then redraws single parts as change
 * messages arrive. PlayerPage supplies the shared labels and the helpers that draw looks, honours,
 * guild and collection, and the code here feeds them the player's own data. Clicks lead to other
 * windows through their managers. The atlas and the store close this page first, while the
 * remaining windows are opened without closing it.
 */
import type { Node } from '#engine'
import { MsgCliPlayer } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import type { ClickActions } from '#game/base/ui/UIView'
import { FuncId } from '#game/base/util/def/FuncId'
import { ItemType } from '#game/base/util/def/Type'
import { TweenTool } from '#game/base/util/tool/TweenTool'
import { Game } from '#game/Game'
import { TujianYokeMan } from '../hero/tujian/yoke/TujianYokeMan'
import { DecorateMan } from './decorate/DecorateMan'
import { GiftCodeMan } from './giftCode/GiftCodeMan'
import { HonourMan } from './honour/HonourMan'
import { PlayerPage } from './PlayerPage'
import { RenameMan } from './rename/RenameMan'
import { AreaSettingMan } from './seting/AreaSettingMan'
import { SettingMan } from './seting/SettingMan'

/** Tabs of the decoration window, and of the store. */
const HEADS = 1
const TITLES = 3
const VIP = 1

const LONGEST_AREA = 7

/** The player's own page: looks, honours, collection, and the ways to change them. */
export class SpaceView extends PlayerPage {
  btnDecorate!: Node
  btnRename!: Node
  btnGiftCode!: Node
  btnSetting!: Node
  btnArea!: Node
  btnHonour!: Node
  btnAtlas!: Node
  nodeVip!: Node
  /** They come in from their sides. */
  tweenNodes!: Node[]

  /**
   * A message redraws just the part it concerns. Guild, team and collection have no handler here,
   * so they keep what onOpen read until the page is opened again.
   */
  override getHandlers(): MsgHandlers {
    return {
      [MsgCliPlayer.NameChange]: () => this.showName(),
      [MsgCliPlayer.AreaChange]: () => this.showArea(),
      [MsgCliPlayer.DecorateChange]: () => this.showOwnLooks(),
      [MsgCliPlayer.HonorChange]: () => this.showHonours(Game.data.player.honor),
    }
  }

  override getActions(): ClickActions {
    return [
      [this.btnClose, () => this.emitClose()],
      [this.btnDecorate, () => DecorateMan.getIns().open()],
      [this.btnRename, () => RenameMan.getIns().open()],
      [this.btnGiftCode, () => GiftCodeMan.getIns().open()],
      [this.btnSetting, () => SettingMan.getIns().open()],
      [this.btnArea, () => AreaSettingMan.getIns().open()],
      [this.btnHonour, () => HonourMan.getIns().open()],
      [this.btnAtlas, () => this.leaveFor(() => TujianYokeMan.getIns().open())],
      [this.nodeVip, () => this.leaveFor(() => Game.play.store.open({ toTab: VIP }))],
      [this.title, () => DecorateMan.getIns().open({ index: TITLES })],
      [this.head, () => DecorateMan.getIns().open({ index: HEADS })],
    ]
  }

  /**
   * The close goes out before the other window is opened, so the request to open is the last thing
   * that happens.
   */
  private leaveFor(open: () => void): void {
    this.emitClose()
    open()
  }

  override onInit(): void {
    this.head.canClick = false
  }

  override onOpen(): void {
    const { player, guild, tujianData, decorate } = Game.data
    this.showName()
    this.showOwnLooks()
    this.showArea()
    this.showHonours(player.honor)
    this.showGuild(guild.basic?.guildName)
    this.labPower.string = String(player.cp)
    // Without a server id the label is a bare "S"; id 12 gives "S12".
    this.labServer.string = `S${player.srvId ?? ''}`
    this.showTeam()
    this.showCollection({
      atlas: tujianData.getTotalYokeProgress(),
      heroes: tujianData.getProtoIdHeroNum(),
      skins: decorate.getSkinNum(),
    })
    for (const node of this.tweenNodes) TweenTool.TweenBtn(node)
    TweenTool.TweenOpacity(this.model.node)
  }

  private showName(): void {
    this.labName.string = Game.data.player.name
  }

  private showOwnLooks(): void {
    const { player } = Game.data
    const { vip, title, avatar, myPlayerData } = player
    // The order of the keys matters: vip, title, avatar and power come after the spread, so they
    // win over fields of the same name in base.
    this.showLooks({ ...myPlayerData.base, vip, title, avatar, power: player.cp })
  }

  private showArea(): void {
    const text = this.areaText(Game.data.player)
    // Seven characters still fit as they are. A text of eight is cut to its first six, followed by
    // three dots.
    this.labArea.string = text.length > LONGEST_AREA ? `${text.slice(0, LONGEST_AREA - 1)}...` : text
  }

  /** The first team of the main story. */
  private showTeam(): void {
    const { position, bag } = Game.data
    const team = position.getPositionData(FuncId.ZhuXian)?.positions[0]
    // A grid whose uid finds no hero in the bag adds nothing, so the list closes up instead of
    // showing a gap: five grids with two empty give three entries. Without a team the list is
    // emptied.
    this.list.datas = team?.grids.flatMap(({ uid }) => bag.getItem(uid, ItemType.Hero) ?? []) ?? []
  }
}
