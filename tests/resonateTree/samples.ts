/*
 * Gives for each window of the tree a function that builds its opening argument. Since they are
 * functions, the bag and its heroes are read when a sample is asked for and not on import, when
 * the data may not be there yet.
 */
import { Game } from '#game/Game'
import { hero } from '../../tools/owned'

export default {
  'resonateTree/HeroUpStarCostFilter': () => ({ canSelectList: Game.data.bag.hero.list, selectHandler: null }),
  'resonateTree/Remove': () => ({ heroUid: hero().uid, scope: {}, fun: () => {} }),
  'resonateTree/WorldTreeTips': () => ({ type: 3, list: Game.data.bag.hero.list.slice(0, 6).map(({ uid }) => uid) }),
  'resonateTree/TipBox': () => ({
    _type: true,
    con: '是否花费param0重置战士祝福等级？',
    params: [{ type: 0, data: { type: 0, tid: 1, num: 100 } }],
    resetre: { type: 3, tid: 100001, num: 120 },
    time: 5,
    fun: () => {},
  }),
  'resonateTree/VocationSkill': () => [1, 2, 3, 4].map(pos => ({ vocation: 2, pos })),
  'resonateTree/PrayPanel': () => 1,
  'resonateTree/VocationHero': () => ({ job: 2 }),
}
