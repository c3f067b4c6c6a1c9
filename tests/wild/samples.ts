import type { SweetChapter } from '#game/base/rules/sweetMap'
import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'

const chapterMap: SweetChapter = {
  chapter: 1,
  star: 12,
  levelMap: { 1: { level: 1, challenge: [5, 7] } },
  boxMap: { 1: true },
}

export default {
  'wild/elementTemple/ElementTempleCopy': () => [1, 2, 3].find(type => Game.data.elementTempleData.isOpen(type)),
  'wild/findSweetMap/FsmCheckpointTip': () => ({
    tpl: Game.tpl.getInfo(TplType.FindSweetMapChapterCheckpoint, 1)!,
    levelNum: 1,
    levelMap: chapterMap.levelMap[1],
  }),
  'wild/findSweetMap/FsmReward': () => ({ chapterMap, goType: 1 }),
}
