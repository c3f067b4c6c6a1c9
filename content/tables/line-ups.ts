/*
 * Turns a short list of named teams into what a fight needs: an instance for each member, a
 * formation for each team and a battle-test row with the team's name. The formations refer to the
 * instances by ids that both sides compute from the team's place in the list and the member's
 * seat, so the two formulas must change together. New teams belong at the end, since inserting one
 * shifts the ids after it.
 */
import { TplType } from '#game/base/tpl/TplType'
import { heroes, monsters } from '../cast'
import { heroTid } from '../stars'
import { defineTable } from '../table'

/** Fixed teams: for the battle test, and for modes that name a team by its id. */
const cells = [2, 1, 3, 9, 8, 10]
const ofCamp = (camp: number) => heroes.filter(hero => hero.camp === camp).map(hero => hero.protoId)
/**
 * The order of members decides who stands where: seat 0 takes the first of `cells`, and with six
 * cells a team can hold six at most.
 */
const teams: [name: string, level: number, members: number[]][] = [
  ['水系茶话会', 60, ofCamp(1)],
  ['火系火锅局', 60, ofCamp(2)],
  ['木系野餐', 60, ofCamp(3)],
  ['土系食堂', 60, ofCamp(4)],
  ['光系甜品台', 60, ofCamp(5)],
  ['暗系宵夜摊', 60, ofCamp(6)],
  ['换位二人组', 60, [40070, 20100, 10100, 20300, 40200, 50100]],
  ['后厨捣蛋鬼', 60, monsters.map(monster => monster.protoId)],
  ['一个馒头', 20, [40070]],
]

const everybody = [...heroes, ...monsters]
const instances = teams.flatMap(([, level, members], team) =>
  members.map((protoId, seat) => {
    const member = everybody.find(({ protoId: id }) => id === protoId)!
    // Team index 6, seat 5 becomes id 75, and its formation places it as `75:10`. Everybody fights
    // two stars above birth.
    return { id: (team + 1) * 10 + seat, heroId: heroTid(member, member.bornStar + 2), level }
  }),
)

defineTable(TplType.HeroInstance, instances, { heroId: TplType.Hero })
defineTable(TplType.MasterSnap, [{ id: 1 }])
defineTable(
  TplType.StaticInstance,
  teams.map(([, , members], team) => ({
    id: team + 1,
    positions: members.map((_, seat) => `${(team + 1) * 10 + seat}:${cells[seat]}`).join('#'),
    masterId: 1,
    positionId: 1,
  })),
  { masterId: TplType.MasterSnap, positionId: TplType.PositionBase },
)
/** The ids are those of the fixed teams. */
defineTable(
  TplType.BattleTest,
  teams.map(([name], team) => ({ id: team + 1, name })),
  { id: TplType.StaticInstance },
)
