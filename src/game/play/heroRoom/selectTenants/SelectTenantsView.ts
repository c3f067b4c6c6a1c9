/*
 * Lists the heroes who may move into one room and sends the chosen one to the server. Opening
 * builds the candidates once; the filter then narrows and sorts them for the list without
 * rebuilding them. A touch on a hero without a room only marks it, and the yes button sends it. A
 * hero who already has a room goes through RemindMan, whose yes sends at once.
 */
import type { Label, Node } from '#engine'
import type { HeroData } from '#game/base/data/bag/HeroData'
import { MsgSrvHeroRoom } from '#game/base/msg/MsgDef'
import { TENANT_STAR } from '#game/base/rules/rooms'
import type { List } from '#game/base/ui/comp/List'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { UIEventType } from '#game/base/ui/UIDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { Handler } from '#game/base/util/Handler'
import { Game } from '#game/Game'
import { showIcon } from '../../bag/ItemTipView'
import type { HeroFilter } from '../../hero/filter/HeroFilter'
import { passesFilter } from '../../hero/heroOrder'
import { HeroRoomTool } from '../roomTool/HeroRoomTool'
import { RemindMan } from './RemindMan'
import type { TenantArgs } from './SelectTenantsMan'

/**
 * Picking moves a candidate between Free and Chosen. Housed stays as it is while the window is
 * open, since such a hero is never marked.
 */
const CandidateState = { Free: 1, Chosen: 2, Housed: 3 } as const

export interface Candidate {
  hero: HeroData
  state: (typeof CandidateState)[keyof typeof CandidateState]
}

export class SelectHeroCell extends ListCell<Candidate> {
  ctn!: Node
  chosen!: Node
  yiruzhuNode!: Node
  labRoom!: Label

  override updateData(): void {
    const { hero, state } = this.data
    showIcon(hero, this.ctn)
    this.chosen.active = state === CandidateState.Chosen
    this.yiruzhuNode.active = state === CandidateState.Housed
    this.labRoom.string = HeroRoomTool.getFloorStr(hero)
  }
}

/** Who moves into a room. */
export class SelectTenantsView extends UIView<TenantArgs> {
  ctn!: Node
  kong!: Node
  Filter!: HeroFilter
  list!: List<Candidate>
  /** Nobody can move in. */
  none!: Node
  yesBtn!: Node
  noBnt!: Node
  private args!: TenantArgs
  private candidates: Candidate[] = []
  private pending: HeroData | null = null

  override getActions(): ClickActions {
    return [
      [this.yesBtn, () => this.confirm()],
      [this.noBnt, () => this.emitClose()],
    ]
  }

  override onInit(): void {
    this.Filter.selectHandler = new Handler(() => this.refresh())
    this.list.node.on(UIEventType.UICellClick, (_index: number, candidate: Candidate) => this.pick(candidate))
  }

  override onOpen(args: TenantArgs): void {
    this.args = args
    this.pending = null
    const { heroData } = args
    this.ctn.active = !!heroData
    this.kong.active = !heroData
    if (heroData) showIcon(heroData, this.ctn)
    // The present tenant is left out, and a non-empty address is what makes a hero Housed.
    this.candidates = Game.data.bag.hero.list
      .filter(({ uid, tpl }) => tpl.star === TENANT_STAR && uid !== heroData?.uid)
      .map(hero => ({ hero, state: HeroRoomTool.getFloorStr(hero) ? CandidateState.Housed : CandidateState.Free }))
    // Comes after the candidates are set, because refresh, the filter's handler, reads them.
    this.Filter.reset()
    this.list.scrollTo(0)
  }

  /** Those without a room come first. */
  private refresh(): void {
    const { job, damage, camp } = this.Filter
    // Gives 1 for Housed and 0 otherwise, so Housed, Free, Housed sorts as 0, 1, 1. The sort is
    // stable and works on the filtered copy, so the order of candidates itself stays.
    const housed = ({ state }: Candidate) => Number(state === CandidateState.Housed)
    this.list.datas = this.candidates
      .filter(({ hero }) => passesFilter(hero, job, damage, camp))
      .sort((a, b) => housed(a) - housed(b))
    this.none.active = !this.list.datas.length
  }

  private pick(candidate: Candidate): void {
    const { hero, state } = candidate
    if (state === CandidateState.Chosen) return
    if (state === CandidateState.Housed) {
      // Only a yes there chooses.
      const fun = () => {
        this.pending = hero
        this.confirm()
      }
      return void RemindMan.getIns().open({ hero, obj: this.args.heroData, fun, scope: this })
    }
    // Goes through the candidates and not the list's rows, as the one chosen before may be hidden
    // by the filter. Free is its right state again, since only a Free one becomes Chosen.
    for (const other of this.candidates) if (other.state === CandidateState.Chosen) other.state = CandidateState.Free
    candidate.state = CandidateState.Chosen
    this.pending = hero
    // The states were changed in place, so the cells redraw from the same records.
    this.list.map(cell => cell.updateData())
  }

  private confirm(): void {
    const { building: buildingNo, floor } = this.args
    // Without a choice, yes only closes the window.
    if (this.pending) Game.msg.sendSrv(MsgSrvHeroRoom.InHeroReq, { heroUid: this.pending.uid!, buildingNo, floor })
    this.emitClose()
  }
}
