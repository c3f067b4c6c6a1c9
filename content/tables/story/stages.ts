import { TplType } from '#game/base/tpl/TplType'
import { crowd, type Enemy, lineUp, memberOf, powerOfTeam } from '../../enemies'
import { fragment, gain, prop, round } from '../../goods'
import { type PlaceName, pictureNames } from '../../looks'
import { defineTable, text } from '../../table'

const stagesPerChapter = 40

interface Chapter {
  name: string
  place: PlaceName
  desc: string
  /** Who makes trouble here, and whose cooking stands in the way at every tenth stage. */
  pests: number[]
  bosses: [number, number, number, number]
}

const chapters: Chapter[] = [
  {
    name: '灶火初燃',
    place: 'kitchen',
    desc: '小镇的味道一夜之间淡了。你接过一辆吱呀作响的餐车，车里有一口锅，锅里坐着一个馒头。',
    pests: [90100, 90400],
    bosses: [40300, 30100, 20500, 90600],
  },
  {
    name: '醋溜湖畔',
    place: 'lake',
    desc: '湖水是酸的，船夫的脸也是。据说湖心住着一位很会吃醋的姑娘。',
    pests: [90200, 90400, 90500],
    bosses: [10500, 10100, 10300, 10200],
  },
  {
    name: '红油山口',
    place: 'chili',
    desc: '山顶终年冒着热气，山脚终年有人喊水。进山请自备纸巾。',
    pests: [90100, 90500, 90300],
    bosses: [20300, 20100, 20400, 20200],
  },
  {
    name: '笋尖林',
    place: 'bamboo',
    desc: '林子每天长高三寸，昨天的路今天就没了。跟着会跳舞的小人走？最好不要。',
    pests: [90200, 90400],
    bosses: [30200, 30500, 30300, 30400],
  },
  {
    name: '发面谷',
    place: 'dough',
    desc: '谷里的地是软的，走一步弹三步。听说每到冬至，全谷的人都会突然想家。',
    pests: [90300, 90400, 90100],
    bosses: [40300, 40200, 40500, 40400],
  },
  {
    name: '宵夜巷',
    place: 'night',
    desc: '白天找不到入口，凌晨两点闻着味儿就到了。味道失窃案的线索，断在最里面那家摊子。',
    pests: [90500, 90200, 90300],
    bosses: [60100, 60300, 60500, 90600],
  },
]

/** A single fighter at first, a full table from the end of the first chapter on. */
function enemiesOf(stage: number): Enemy[] {
  const chapter = chapters[Math.floor((stage - 1) / stagesPerChapter)]!
  const place = ((stage - 1) % stagesPerChapter) + 1
  // Beyond the first chapter players have ever more than levels to grow by.
  const level = Math.ceil(1 + (stage - 1) * 0.5 + 0.0024 * Math.max(0, stage - stagesPerChapter) ** 2)
  // Three heroes without any training get as far as the first boss, and need growth from there on.
  const count = 1 + [2, 4, 12, 21, 30].filter(from => stage >= from).length
  const team = crowd(chapter.pests, count, level, stage - 1)
  if (place % 10 === 0) team[0] = { member: memberOf(chapter.bosses[place / 10 - 1]!), level: level + 1 }
  return team
}

const count = chapters.length * stagesPerChapter

defineTable(
  TplType.ZhuXian,
  Array.from({ length: count }, (_, index) => {
    const id = index + 1
    const chapterId = Math.floor(index / stagesPerChapter) + 1
    const chapter = chapters[chapterId - 1]!
    const place = (index % stagesPerChapter) + 1
    const team = enemiesOf(id)
    const isBoss = place % 10 === 0
    return {
      id,
      chapterId,
      chapterName: chapter.name,
      section: `${chapterId}-${place}`,
      bg: chapter.place,
      enemy: lineUp(team),
      recPower: powerOfTeam(team),
      isBoss: isBoss ? 1 : 0,
      bossLh: isBoss ? pictureNames(team[0]!.member.protoId).lihui : null,
      lhOffset: isBoss ? '0:0' : null,
      hangRwd: gain({ gold: 20 + id * 3, leaderExp: 2 + Math.floor(id / 4), heroExp: 12 + id * 2 }),
      newdropRwd: isBoss ? prop.flame(1) : null,
      dropRwd: `${prop.expBento(1)}#${prop.goldJar(1)}`,
      extraRwd: isBoss ? gain({ shards: 50 }, prop.invitation(1)) : null,
      sectionRwd: gain(
        { gold: round(300 + id * 60), leaderExp: round(40 + id * 12), heroExp: round(150 + id * 30) },
        ...(isBoss ? [prop.grandInvitation(1)] : []),
      ),
    }
  }),
  { hangRwd: 'items', newdropRwd: 'items', dropRwd: 'items', extraRwd: 'items', sectionRwd: 'items' },
)

defineTable(
  TplType.ZhuXianMap,
  chapters.map(({ name, desc, bosses }, index) => ({
    chapterId: index + 1,
    chapterName: text(name),
    desc: text(desc),
    camp: 1,
    chapter: index + 1,
    continent: 1,
    conName: text('百味原'),
    newdropRwd: bosses[3] < 90000 ? fragment(bosses[3]) : prop.grandInvitation(1),
    dropRwd: `${prop.flame(1)}#${prop.expBento(1)}`,
  })),
  { chapterName: 'text', desc: 'text', conName: 'text', newdropRwd: 'items', dropRwd: 'items' },
)
