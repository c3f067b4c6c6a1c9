/*
 * Fills the places of a ranking's podium and turns touches on them into a visit or a like.
 * DataInit stores the given data and hands each place its entry. The touch handlers are registered
 * once in onLoad and read the stored data when they fire, so they act on the list that was shown
 * last. A place without an entry is drawn as vacant and ignores visits.
 */
import { Component, type Label, type Node, type TouchEvent, TouchType } from '#engine'
import type { RankListRow } from '#game/base/data/rank/rows'
import { MsgSrvRank } from '#game/base/msg/MsgDef'
import { TplType } from '#game/base/tpl/TplType'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import type { TitleImg } from '#game/base/ui/comp/TitleImg'
import { MusicTool, soundType } from '#game/base/util/MusicTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { StrTool } from '#game/base/util/tool/StrTool'
import { Game } from '#game/Game'
import { figureOf } from '#game/play/player/figure'
import { SpacePlayerMan } from '#game/play/space/SpacePlayerMan'
import type { RankEntry } from './messages'

export interface Podium {
  /** The first three; who is missing leaves a place free. */
  arr: readonly RankEntry[]
  /** Without a list nobody can be liked. */
  rankId?: number
  admireTimes?: number
  /** Instead of the list's own row. */
  tplRank?: RankListRow
  /** Words for the value, with "{s0}", and "{s1}" for what else counts, instead of the list's. */
  valStr?: string
}

/** Lists of several servers: whoever comes from another one is shown with it. */
const rankIds: readonly unknown[] = [1020, 1040]
const DAMAGE = 1060

/**
 * Both ends of a range are included. An id in a gap, such as 1017, has no words, and valueText
 * then returns null.
 */
const words: readonly [first: number, last: number, text: string][] = [
  [1001, 1001, '关卡：{s0}'],
  [1002, 1008, '层数：{s0}'],
  [1009, 1009, '星数：{s0}'],
  [1010, 1010, '战力：{s0}'],
  [1011, 1016, '评分：{s0}'],
  [1018, 1018, '等级：{s0}'],
  [1020, 1021, '积分：{s0}'],
  [1040, 1040, '积分：{s0}'],
  [1050, 1056, '关卡：{s0}'],
  [DAMAGE, DAMAGE, '伤害：{s0}'],
  [1061, 1061, '次数：{s0}'],
]

/**
 * The caller's valStr wins over the table. Only the table's damage text shortens the number with
 * num2Str; a valStr gets the plain value even for that list.
 */
function valueText({ value, extraValue }: RankEntry, { rankId = 0, valStr }: Podium): string | null {
  const text = valStr ?? words.find(([first, last]) => rankId >= first && rankId <= last)?.[2]
  const short = !valStr && rankId === DAMAGE
  return text ? LangTool.getStr(text, [short ? StrTool.num2Str(value) : value, extraValue ?? 0]) : null
}

/** One of the three places. */
export class RankTopPlace extends Component {
  labName!: Label
  sex!: NativeImg
  title!: TitleImg
  labValue!: Label
  model!: SpineEffect
  btnLike!: Node
  labAdmireNum!: Label

  onLoad(): void {
    this.model.defaultAnimation = 'idle'
  }

  show(entry: RankEntry | undefined, podium: Podium, canLike: boolean): void {
    const { labName, labValue, sex, title, btnLike, labAdmireNum } = this
    const base = entry?.owner.base
    this.model.node.active = !!base
    this.model.url = base ? figureOf(base) : ''
    sex.node.active = !!base
    btnLike.active = canLike && !!entry
    const titleTid = base?.title?.tid
    // A title needs both an id and a template row; without either the node is hidden and keeps its
    // old tid.
    title.node.active = !!titleTid && !!Game.tpl.getInfo(TplType.Title, titleTid)
    if (title.node.active) title.tid = titleTid!
    if (!entry || !base) {
      labName.string = '虚位以待'
      labValue.string = ''
      return
    }
    const { name, srvIdOrigin } = base
    // The server prefix appears only in lists 1020 and 1040, and only for another origin: server 7
    // and name "Ann" give "[S7]Ann".
    const away = rankIds.includes(podium.rankId) && srvIdOrigin !== Game.data.player.srvIdOrigin
    labName.string = away ? LangTool.getStr('[S{s0}]{s1}', [srvIdOrigin ?? 0, name]) : name
    // Without words for the list, the label keeps the text it already had.
    labValue.string = valueText(entry, podium) ?? labValue.string
    sex.url = `img/base/atlas/sex${base.sex ?? 0}`
    labAdmireNum.string = String(entry.admireNum)
  }
}

/** The podium of every rank list of players: its first three, who can be visited and liked. */
export class RankTop extends Component {
  /** From the first place on. */
  places!: RankTopPlace[]
  private data: Podium = { arr: [] }

  onLoad(): void {
    for (const [index, { node, btnLike, model }] of this.places.entries()) {
      model.node.scale = index ? 1 : 1.1
      node.on(TouchType.End, () => this.visit(index))
      btnLike.on(TouchType.End, (event: TouchEvent) => {
        // A touch that bubbled up to the place's node would open a visit as well.
        event.stopPropagation()
        const { rankId } = this.data
        if (rankId !== undefined) Game.msg.sendSrv(MsgSrvRank.RankGiveLikeReq, { rankId, rank: index + 1 })
      })
    }
  }

  DataInit(data: Podium): void {
    this.data = data
    const { arr, rankId, tplRank } = data
    // The caller's row comes first, then the one looked up by rankId. With neither, row is null
    // and the like buttons stay hidden.
    const row = tplRank ?? (rankId === undefined ? null : Game.tpl.getInfo(TplType.RankOneAll, rankId))
    for (const [index, place] of this.places.entries()) place.show(arr[index], data, !!row?.dianZan)
  }

  private visit(index: number): void {
    MusicTool.playSound(soundType.btn_box)
    const base = this.data.arr[index]?.owner.base
    // A touch on a vacant place ends here, after the sound.
    if (!base) return
    if (base.uid === Game.data.player.uid) Game.play.notice.showToast({ text: '自己都不认识了...' })
    else SpacePlayerMan.getIns().open(base)
  }
}
