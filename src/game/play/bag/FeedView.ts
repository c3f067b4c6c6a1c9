import type { Node } from '#engine'
import type { ItemData } from '#game/base/data/bag/ItemData'
import type { ItemRecord } from '#game/base/data/bag/records'
import type { FoodTable } from '#game/base/rules/strengthen'
import type { List } from '#game/base/ui/comp/List'
import { UIView } from '#game/base/ui/UIView'
import { ItemType } from '#game/base/util/def/Type'
import { Game } from '#game/Game'
import { MaterialCell } from './MaterialCell'
import { leftOf, type Material, pickedProps, pickWorth } from './materials'

/** Something that a piece can be fed with, and what a touch of its cell does. */
export interface Food extends Material {
  plusHandler(cell: FeedCell): void
  minusHandler(cell: FeedCell): void
}

export class FeedCell extends MaterialCell<Food> {
  protected more(): void {
    this.data.plusHandler(this)
  }

  protected putBack(): void {
    this.data.minusHandler(this)
  }
}

/** What the player picked, as requests name it. */
export interface Meal {
  uids: string[]
  items: ItemRecord[]
}

/** What a window of this kind says. */
interface Words {
  /** Nothing more goes in. */
  full: string
  /** Nothing was picked. */
  nothing: string
  /** Asks before something precious is eaten. */
  precious: { text: string; notAgain: string; yesText?: string; yesDelay?: number }
}

/**
 * Raises a piece by feeding it with props and other pieces of the bag. A subclass says what can be fed (`getFood`),
 * previews what was picked (`updateLvUp`), and sends it (`feed`). It calls `refill` when it opens and after each answer.
 */
export abstract class FeedView<Args> extends UIView<Args> {
  list!: List<Food>
  /** Says that there is nothing to feed. */
  no!: Node
  protected args!: Args
  /** The experience of all that is picked. */
  protected added = 0

  protected abstract readonly words: Words
  protected abstract getFood(): Food[]
  /** Shows where `added` leads. */
  protected abstract updateLvUp(): void
  /** What the previewed level still takes to the next one; null at the top. */
  protected abstract get missing(): number | null
  protected abstract isPrecious(piece: ItemData): boolean
  protected abstract feed(meal: Meal): void

  /** What is kept from quick selection. */
  protected isSpared(_food: Food): boolean {
    return false
  }

  /** Lists what the bag holds now, with nothing picked. */
  protected refill(): void {
    this.added = 0
    this.list.datas = this.getFood()
    this.no.active = !this.list.datas.length
    this.updateLvUp()
  }

  /** The props of the bag that such a table lists. */
  protected propsIn(table: FoodTable): Food[] {
    return Game.data.bag.prop.list.flatMap(prop => {
      const row = Game.tpl.getInfo(table, prop.tid)
      return row ? this.food(prop, row.exp) : []
    })
  }

  protected food(itemData: ItemData, worth: number): Food {
    return {
      itemData,
      worth,
      selectNum: 0,
      plusHandler: cell => this.plus(cell),
      minusHandler: cell => this.pick(cell, -1),
    }
  }

  // ---- picking -------------------------------------------------------------------------------------

  protected plus(cell: FeedCell): void {
    if (this.missing === null) this.say(this.words.full)
    else if (leftOf(cell.data)) this.pick(cell, 1)
  }

  private pick(cell: FeedCell, by: number): void {
    cell.data.selectNum += by
    this.added += by * cell.data.worth
    cell.updateNum()
    this.updateLvUp()
  }

  /** Adds what one more level takes. */
  protected selectLevel(): void {
    const { datas } = this.list
    if (!datas.length) this.say('背包为空')
    else if (this.missing === null) this.say(this.words.full)
    else {
      const found = pickWorth(datas, this.missing, food => this.isSpared(food))
      if (!found) return void this.say('没有可放入的材料')
      this.added += found
      this.showPicked()
    }
  }

  protected clear(): void {
    for (const food of this.list.datas) food.selectNum = 0
    this.added = 0
    this.showPicked()
  }

  private showPicked(): void {
    this.list.map(cell => (cell as FeedCell).updateNum())
    this.updateLvUp()
  }

  // ---- feeding -------------------------------------------------------------------------------------

  protected confirm(): void {
    const picked = this.list.datas.filter(({ selectNum }) => selectNum > 0)
    const pieces = picked.flatMap(({ itemData }) => (itemData.type === ItemType.Prop ? [] : itemData))
    const send = () => this.feed({ uids: pieces.map(({ uid }) => uid!), items: pickedProps(picked) })
    if (!picked.length) this.say(this.words.nothing)
    else this.ask(picked, pieces, send)
  }

  /** Lets the player think again before something is lost. */
  protected ask(_picked: readonly Food[], pieces: readonly ItemData[], send: () => void): void {
    if (pieces.some(piece => this.isPrecious(piece)))
      Game.play.notice.showMsgBox({ ...this.words.precious, yesCallback: send })
    else send()
  }

  private say(text: string): void {
    Game.play.notice.showToast({ text })
  }
}
