/*
 * Opens the player's own page and passes the server's news on decorations and profile to the
 * shared data. Client messages about gained decorations feed sets of unseen ids, from which the
 * red dots are worked out. Other code asks about a single id through the get...Dot functions and
 * clears it through the del...Dot ones, which put the dots right again.
 */
import type { OwnedDecoration } from '#game/base/data/decorate/records'
import { MsgCliDecorate, MsgSrvDecorate } from '#game/base/msg/MsgDef'
import type { MsgBody, MsgHandlers } from '#game/base/msg/message'
import { UIExclude, UIZindex } from '#game/base/ui/UIDef'
import { UIMan } from '#game/base/ui/UIMan'
import { DotType } from '#game/base/util/def/DotType'
import { DecorateType } from '#game/base/util/def/Type'
import { MusicTool } from '#game/base/util/MusicTool'
import { DotTool } from '#game/base/util/tool/DotTool'
import { Game } from '#game/Game'
import { HonourGetMan } from './honour/HonourGetMan'
import type { SpaceView } from './SpaceView'

/**
 * The keys serve as the kinds of decorateDotObj as well, and refreshDecorateDot walks through
 * them. A kind added here gets its dot refreshed without further changes there, but still needs a
 * handler that marks it.
 */
const kindDots = {
  head: DotType.HeadEnter,
  frame: DotType.FrameEnter,
  avartar: DotType.AvatarEnter,
  title: DotType.TitleEnter,
} as const
type Kind = keyof typeof kindDots
const kinds = Object.keys(kindDots) as Kind[]

const setDot = (dot: number, on: boolean) => DotTool.setDot(dot, String(dot), on)

/** The player's own page. It also applies whatever the server says of decorations and of the player's profile. */
export class SpaceMan extends UIMan<SpaceView> {
  /** Decorations gained in this run that the player hasn't looked at yet. */
  readonly decorateDotObj: Partial<Record<Kind, Set<number>>> = {}

  override initUIInfo(): void {
    this.uiInfo = {
      prefab: 'space/Space',
      zIndex: UIZindex.Z2,
      exclude: UIExclude.E01,
      topBar: false,
      bottomBar: false,
    }
  }

  override getHandlers(): MsgHandlers {
    // The handlers hold on to these two objects, so later changes must fill them in place; a
    // replacement in Game.data wouldn't be noticed here.
    const { decorate, player } = Game.data
    return {
      [MsgSrvDecorate.DataRec]: ({ data }) => decorate.init(data),
      [MsgSrvDecorate.ActiveRec]: body => activate(body),
      [MsgSrvDecorate.DeleteRec]: body => decorate.delete(body),
      [MsgSrvDecorate.ChangeHeadRec]: ({ headIcon }) => player.setHeadIcon(headIcon),
      [MsgSrvDecorate.ChangeFrameRec]: ({ headFrame }) => player.setHeadFrame(headFrame),
      [MsgSrvDecorate.ChangeAvatarRec]: ({ avatar }) => player.setAavatar(avatar),
      [MsgSrvDecorate.ChangeTitleRec]: ({ title }) => player.setTitle(title),
      [MsgSrvDecorate.ChangeHonorRec]: ({ pendants }) => player.setHonor(pendants),
      [MsgSrvDecorate.HonorDataRec]: body => decorate.setHonorData(body),
      [MsgSrvDecorate.ChangeAreaRec]: ({ province, city }) => player.setProvinceCity(province, city),
      // Here, so that a new name isn't lost when its window is gone by now.
      [MsgSrvDecorate.RenameRec]: ({ name, modifyNameTime }) => {
        // Stored even when the answer carries no name, whereas the name is only replaced by one
        // that isn't empty.
        player.setRenames(modifyNameTime)
        if (name) player.setName(name)
      },
      [MsgSrvDecorate.ConfigRec]: ({ blogConfig }) => {
        player.setBlogConfig(blogConfig)
        // Applies the setting at once, besides storing it with the rest of the configuration.
        MusicTool.setMusicActive(blogConfig.music)
      },
      [MsgCliDecorate.AddHead]: ({ head, new: isNew }) => this.mark('head', head, isNew),
      [MsgCliDecorate.AddFrame]: ({ frame, new: isNew }) => this.mark('frame', frame, isNew),
      [MsgCliDecorate.AddAvartar]: ({ avartar, new: isNew }) => this.mark('avartar', avartar, isNew),
      [MsgCliDecorate.AddTitle]: ({ title, new: isNew }) => this.mark('title', title, isNew),
      [MsgCliDecorate.AddHonor]: ({ honor, new: isNew }) => {
        // Honours get no dot; a new one is announced in a window of its own.
        if (isNew) HonourGetMan.getIns().open(honor)
      },
    }
  }

  // ---- what is new ---------------------------------------------------------------------------------

  private mark(kind: Kind, { tid }: OwnedDecoration, isNew: boolean): void {
    // Decorations that are reported without being new, as owned ones may be, leave the dots alone.
    if (!isNew) return
    // The set is made on first use, so a kind without one simply has nothing unseen. Being a set,
    // it counts a decoration reported twice once, and one look clears it.
    this.decorateDotObj[kind] ??= new Set()
    this.decorateDotObj[kind].add(tid)
    this.refreshDecorateDot()
  }

  private unmark(kind: Kind, tid: number): void {
    // delete is true only if the id was marked. For others, or a kind without a set, the dots stay
    // as they are and aren't set again.
    if (this.decorateDotObj[kind]?.delete(tid)) this.refreshDecorateDot()
  }

  private refreshDecorateDot(): void {
    const on = (kind: Kind) => !!this.decorateDotObj[kind]?.size
    // The two outer entrances light up if at least one kind has something unseen. With head 101 as
    // the only new thing, both of them and the head's dot are on; looking at it turns these three
    // off.
    for (const dot of [DotType.SpaceEnter, DotType.DecorateEnter]) setDot(dot, kinds.some(on))
    for (const kind of kinds) setDot(kindDots[kind], on(kind))
  }

  /**
   * Arrow functions held in fields, so that they can be handed over as callbacks without losing
   * this.
   */
  getHeadDot = (tid: number) => !!this.decorateDotObj.head?.has(tid)
  getFrameDot = (tid: number) => !!this.decorateDotObj.frame?.has(tid)
  getAvartarDot = (tid: number) => !!this.decorateDotObj.avartar?.has(tid)
  getTitleDot = (tid: number) => !!this.decorateDotObj.title?.has(tid)

  delHeadDot = (tid: number) => this.unmark('head', tid)
  delFrameDot = (tid: number) => this.unmark('frame', tid)
  delAvartarDot = (tid: number) => this.unmark('avartar', tid)
  delTitleDot = (tid: number) => this.unmark('title', tid)
}

/**
 * Puts an activated decoration into the data and does no more: dots and the honour window follow
 * from the MsgCliDecorate messages. Types that aren't listed are ignored, and hero skins are
 * stored but have no dot here.
 */
function activate({ type, item }: MsgBody<typeof MsgSrvDecorate.ActiveRec>): void {
  const { decorate } = Game.data
  if (type === DecorateType.Head) decorate.addHead(item)
  else if (type === DecorateType.Frame) decorate.addFrame(item)
  else if (type === DecorateType.Avatar) decorate.addAvartar(item)
  else if (type === DecorateType.Title) decorate.addTitle(item)
  else if (type === DecorateType.HeroSkin) decorate.addSkin(item)
  else if (type === DecorateType.Honor) decorate.addHonor(item)
}
