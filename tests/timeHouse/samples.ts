/*
 * Gives windows of the time house something to show, picked from the bag at the moment of the
 * call.
 */
import { Game } from '#game/Game'
import { TimeHouseTool } from '#game/play/timeHouse/TimeHouseTool'
import { hero } from '../../tools/owned'

const grown = () => Game.data.bag.hero.list.find(({ tpl }) => tpl.star >= 6) ?? hero()

/** Somebody who awakes with the help of five others. */
const plan = () => {
  // Needs heroes with a nextId: the first awakes, the next five help.
  const heroes = Game.data.bag.hero.list.filter(({ tpl }) => tpl.nextId)
  return { heroSelfe: heroes[0]!, heroList: heroes.slice(1, 6) }
}

export default {
  'timeHouse/SeeReborn': () => ({ it: hero() }),
  'timeHouse/GetBox': grown,
  'timeHouse/QuickAwaken': () => TimeHouseTool.getFourHeroList() || [plan(), plan()],
}
