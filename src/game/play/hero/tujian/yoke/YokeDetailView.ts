/*
 * Shows one bond with its progress, its reward and its members. The entry comes in at opening;
 * answers about an activation or a reward look it up again by id and redraw the whole window. For
 * the strip, the '#'-separated columns of the entry are cut into one record per member. A click on
 * the reward is checked here before a request goes out.
 */
import type { Label, Node } from '#engine'
import { type YokeEntry, YokeRecItem } from '#game/base/data/tujian/records'
import { MsgCliHero, MsgSrvHero } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { membersOf } from '#game/base/rules/bonds'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { placeOf } from '../place'
import { TujianAttrShowMan } from './TujianAttrShowMan'
import type { YokeDetailScroll } from './YokeDetailScroll'
import { type YokeHeroEntry, YokeState } from './yokeHero'

export class YokeDetailView extends UIView<{ data: YokeEntry }> {
  btnBack!: Node
  btnAttr!: Node
  btnReward!: Node
  labName!: Label
  bar!: ProgressBar
  labProgress!: Label
  /** The reward's picture: claimed, and not. */
  rewards!: Node[]
  dotReward!: Node
  scroll!: YokeDetailScroll
  private entry: YokeEntry | null = null

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliHero.TujianYokeActiveRec]: () => this.renew(),
      [MsgCliHero.TujianYokeRewardRec]: () => this.renew(),
    }
  }

  override getActions(): ClickActions {
    return [
      [this.btnBack, () => this.emitClose()],
      [this.btnAttr, () => TujianAttrShowMan.getIns().open()],
      [this.btnReward, () => this.claim()],
    ]
  }

  override onOpen({ data }: { data: YokeEntry }): void {
    this.entry = data
    this.refresh()
  }

  private renew(): void {
    // The list may hold new objects by now, so the entry is found again by id. Without a match the
    // old one stays.
    this.entry = Game.data.tujianData.yokeData?.find(({ id }) => id === this.entry?.id) ?? this.entry
    this.refresh()
  }

  private refresh(): void {
    const { entry } = this
    if (!entry) return
    const { tujianData } = Game.data
    // A bond without a server record gets an inactive, unclaimed one in its place, so the lines
    // below need no null checks.
    const srv = entry.srv ?? new YokeRecItem().init({ tid: entry.id, active: false, got: false })
    const needed = membersOf(entry).length
    this.btnAttr.active = tujianData.getTujianTotalAttr().length > 0
    this.labName.string = LangTool.getStr(entry.name)
    // Two of five activated members give 0.4 on the bar and "2/5" beside it.
    this.bar.progress = srv.actives.length / needed
    this.labProgress.string = `${srv.actives.length}/${needed}`
    // Picture 0 shows once the reward was claimed, the other before that.
    this.rewards.forEach((node, index) => void (node.active = srv.got === (index === 0)))
    this.dotReward.active = srv.active && !srv.got
    this.scroll.datas = this.members(entry, srv)
  }

  private members(entry: YokeEntry, srv: YokeRecItem): YokeHeroEntry[] {
    // Columns run parallel to membersOf: in "10#20#30" the member at index 1 gets "20". Null turns
    // into an empty text, and a missing offsetX then counts as 0, a missing scale as 1.
    const column = (cell: string | number | null | undefined) => String(cell ?? '').split('#')
    const { offsetX, roleOffset, btnOffset, nameOffset, scale } = entry
    return membersOf(entry).map((protoId, index) => ({
      tid: srv.tid,
      protoId,
      activeState: this.stateOf(protoId, srv),
      roleOffset: placeOf(column(roleOffset)[index]),
      btnOffset: placeOf(column(btnOffset)[index]),
      nameOffset: placeOf(column(nameOffset)[index]),
      offsetX: Number.parseInt(column(offsetX)[index] ?? '', 10) || 0,
      scale: Number.parseFloat(column(scale)[index] ?? '') || 1,
    }))
  }

  private stateOf(protoId: string, { actives }: YokeRecItem): YokeState {
    // Activated members are tested first, so they stay Active whatever the second lookup says.
    if (actives.includes(Number(protoId))) return YokeState.Active
    return Game.data.tujianData.isGotProtoIdHero(Number(protoId)) ? YokeState.Ready : YokeState.Unmet
  }

  private claim(): void {
    const { entry } = this
    const { srv } = entry ?? {}
    if (!entry || !srv) return
    // The claimed case must come first, since a claimed bond can still have enough activated
    // members to pass the next test.
    if (srv.got) Game.play.notice.showToast({ text: '已领取过奖励' })
    else if (srv.actives.length >= membersOf(entry).length)
      Game.msg.sendSrv(MsgSrvHero.TujianYokeRewardReq, { tid: srv.tid })
    else Game.play.notice.showToast({ text: '未满足领取奖励条件' })
  }
}
