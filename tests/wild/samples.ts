/*
 * Supplies made-up opening data for windows of the wild feature, keyed by layout path. The values
 * are functions, so `Game.data` and `Game.tpl` are read when a sample is asked for and not on
 * import. Several samples share the constants above the table, which keeps related windows telling
 * the same story.
 */
import type { SweetChapter } from '#game/base/rules/sweetMap'
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'

const chapterMap: SweetChapter = {
  chapter: 1,
  star: 12,
  levelMap: { 1: { level: 1, challenge: [5, 7] } },
  boxMap: { 1: true },
}

const won = [
  { type: 0, tid: 1, num: 66 },
  { type: 0, tid: 13, num: 39 },
  { type: 0, tid: 0, num: 9000 },
]
/**
 * The floors have to agree with `LarderAutoing` below: a start at 10 with 3 passed gives its
 * `currentFloor` of 13. `LarderLose` spreads this object and overrides `passFloor` and `reward`,
 * leaving the shared one as it is.
 */
const climb = { type: 1, startFloor: 10, passFloor: 3, reward: { items: won } }

const battle = { optionIds: [1, 8, 9], curChoseId: 0, allChoseIds: [3, 5], levelPass: 1 }

export default {
  'wild/worldBoss/WorldBossResult': () => ({
    funcId: 3000,
    damage: 123456,
    best: 234567,
    reward: {
      items: [
        { type: 0, tid: 0, num: 12000 },
        { type: 0, tid: 1, num: 30 },
        { type: 3, tid: 100001, num: 10 },
      ],
    },
  }),
  'wild/elementTemple/ElementTempleCopy': () => [1, 2, 3].find(type => Game.data.elementTempleData.isOpen(type)),
  'wild/findSweetMap/FsmCheckpointTip': () => ({
    tpl: Game.tpl.getInfo(TplType.FindSweetMapChapterCheckpoint, 1)!,
    levelNum: 1,
    levelMap: chapterMap.levelMap[1],
  }),
  'wild/larder/LarderAutoing': () => ({ type: 1, autoStatus: { ...climb, autoing: true, currentFloor: 13 } }),
  'wild/larder/LarderWin': () => climb,
  'wild/larder/LarderLose': () => ({ ...climb, passFloor: 0, reward: { items: [] } }),
  'wild/larder/LarderFloorInfo': () => ({ type: 1, floor: 1 }),
  'wild/larder/LarderReward': () => 1,
  'wild/larder/LarderNoviceTips': () => 1,
  'wild/trial/TrialBuffChange': () => ({ battle, bg: 'arena' }),
  'wild/trial/TrialFighting': () => ({ data: battle, level: 12 }),
  'wild/trial/TrialKillingBuff': () => battle.allChoseIds,
  'wild/trial/TrialRankReward': () => 1610,
  'wild/findSweetMap/FsmReward': () => ({ chapterMap, goType: 1 }),
}
