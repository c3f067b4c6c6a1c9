/*
 * Plays a first day badly on purpose, with every upgrade for one hero, then two ordinary days, and
 * checks that the player catches up.
 */
import { expect, test } from 'vitest'
import { MsgSrvHero } from '#game/base/msg/MsgDef'
import { spendDay } from './days'
import { claim, unpack } from './errands'
import { Life } from './life'
import { sameLuck } from './story'

/** Gives everything to one hero, asks nobody for help, and goes on as far as that leads. */
function spoil(life: Life): void {
  const favourite = life.role.heroes[0]!
  do {
    claim(life)
    unpack(life)
    // The sum of level and grade tells whether a round still raised anything. The loop ends when
    // both requests leave it unchanged.
    for (let before = 0; before !== favourite.level + favourite.grade; ) {
      before = favourite.level + favourite.grade
      life.ask(MsgSrvHero.LevelUpReq, { uid: favourite.uid })
      life.ask(MsgSrvHero.GradeUpReq, { uid: favourite.uid })
    }
  } while (life.travel(2, 3))
}

test('who spent a whole day on one hero alone is where all others are two days later', { timeout: 300000 }, () => {
  sameLuck()
  const life = new Life()
  // Six rounds with four hours after each make up the whole day.
  for (let hour = 0; hour < 24; hour += 4) {
    spoil(life)
    life.wait(4)
  }
  expect(life.role.stage).toBeGreaterThanOrEqual(5)
  expect(life.role.stage).toBeLessThan(12)
  for (const day of [2, 3]) spendDay(life, day)
  expect(life.role.stage).toBeGreaterThan(80)
})
