/*
 * Fills two lists, one per side, with the fighters of a battle and their buffs. Who is listed
 * comes from the opening record, while buffs and death come from the live actors found by pid. The
 * rows are built once on opening.
 */
import type { Label } from '#engine'
import type { HeroData } from '#game/base/data/bag/HeroData'
import type { FullList } from '#game/base/ui/comp/FullList'
import { UIView } from '#game/base/ui/UIView'
import type { BattlePlay } from '../BattlePlay'
import type { Hero } from '../fighters'
import type { BattleHero } from '../player/BattleHero'
import type { Side } from '../record'

export interface BuffsOpenArgs {
  play: BattlePlay
  /** By pid. */
  heroDic: ReadonlyMap<number, Pick<BattleHero, 'data'>>
}

export interface HeroBuffs {
  pid: number
  uid: string
  /** The slot at the start. */
  pos: number
  /**
   * The live fighter's own collection, not a copy; the cells only read it.
   */
  buffDic: Hero['buffDic']
  die: boolean
  heroData: HeroData | undefined
}

function entriesOf({ play, heroDic }: BuffsOpenArgs, side: Side): HeroBuffs[] {
  const items = play.getTeamHeroData(side)
  const heros = play.origin.teamBegin[side]?.heros ?? []
  // Sorting uses the recorded slot, so a fighter thrown onto another slot keeps its place in the
  // list.
  return heros
    .flatMap(({ pid, uid, pos }) => {
      const hero = heroDic.get(pid)?.data
      // A recorded fighter without an actor on the field gets no row.
      if (!hero) return []
      return { pid, uid, pos, buffDic: hero.buffDic, die: hero.dead, heroData: items.find(item => item.uid === uid) }
    })
    .sort((a, b) => a.pos - b.pos)
}

export class BattleBuffView extends UIView<BuffsOpenArgs> {
  labName1!: Label
  labName2!: Label
  list1!: FullList<HeroBuffs>
  list2!: FullList<HeroBuffs>

  override onOpen(args: BuffsOpenArgs): void {
    this.labName1.string = args.play.getTeamName(1)
    this.labName2.string = args.play.getTeamName(2)
    this.list1.datas = entriesOf(args, 1)
    this.list2.datas = entriesOf(args, 2)
  }
}
