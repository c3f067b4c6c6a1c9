import { claim, clean, dismiss, greet, invite, lead, shop, sign, unpack } from './errands'
import { arrange, dress, feed, shine } from './heroes'
import type { Life } from './life'
import { celebrate, compete, keepHouse, meetGuild, tendTree } from './town'
import { climb, followSmell, hunt, pray, stand } from './wilds'

/** Hours between the looks into the kitchen: in the morning, at noon and in the evening. */
const PAUSES = [5, 7, 12]

/** All that makes a team stronger. */
function grow(life: Life): void {
  for (const step of [claim, unpack, invite, shine, arrange, feed, dress, lead]) step(life)
}

/** Goes on until a fight can't be won today, whatever is done for the team. */
function play(life: Life): void {
  for (const errand of [greet, sign, dismiss]) errand(life)
  grow(life)
  shop(life)
  clean(life)
  // A new player looks after the team every few fights.
  do grow(life)
  while (life.travel(2, life.role.stage < 40 ? 3 : 25))
}

/** All that there is beside the main story. */
const visits = [celebrate, keepHouse, meetGuild, compete, tendTree, followSmell, climb, stand, pray, hunt]

/** A whole day of somebody who follows tasks and tips. */
export function spendDay(life: Life, day: number): void {
  if (day <= 7 || day % 4 === 0) for (const visit of visits) visit(life)
  for (const hours of PAUSES) {
    play(life)
    life.wait(hours)
  }
}
