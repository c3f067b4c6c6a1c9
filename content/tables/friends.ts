/*
 * Declares the friends function and its help text, which prints the daily gift limit straight from
 * `globals[401]`, at present 20.
 */
import { TplType } from '#game/base/tpl/TplType'
import { level, opens } from '../opening'
import { defineTable, text } from '../table'
import { globals } from './globals'

opens(900, '好友', level(5), 'coffee-mug_pink', 300)

defineTable(
  TplType.Explain,
  [
    {
      id: 400,
      content: text(
        `每天可以给每位好友送一份小菜，一天最多送${globals[401]}份。<br/>收到的小菜变成友情点，可以用来请食灵。`,
      ),
    },
  ],
  { content: 'text' },
)
