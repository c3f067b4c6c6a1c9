import type { Label } from '#engine'
import type { HeroData } from '#game/base/data/bag/HeroData'
import type { List } from '#game/base/ui/comp/List'
import { TabPanelView } from '#game/base/ui/comp/TabPanel'

/** Without a hero it is the place to choose one. */
export interface LentHero {
  hero?: HeroData
}

/** In a week. */
const Most = { heroes: 6, points: 99 } as const

/** The heroes that the player lends to friends. Nobody can lend any yet: the place to add one stands alone. */
export class MyHelpView extends TabPanelView {
  list!: List<LentHero>
  labHeroes!: Label
  labPoints!: Label

  override onOpen(): void {
    const heroes: HeroData[] = []
    this.list.datas = [...heroes.map(hero => ({ hero })), {}]
    this.labHeroes.string = `本周设置助战食灵：${heroes.length}/${Most.heroes}`
    this.labPoints.string = `本周获得友情点：0/${Most.points}`
  }
}
