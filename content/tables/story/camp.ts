import { TplType } from '#game/base/tpl/TplType'
import { campers } from '../../camp'
import { defineTable } from '../../table'

/** Row 1 is the player; the others sit around the pot in this order. */
defineTable(
  TplType.ZhuXianHangModel,
  [
    { id: 1, model: 'maoxian_ui_nanzhu', task: 0 },
    ...campers.map(({ protoId, task }, index) => ({ id: index + 2, model: String(protoId), task, heroId: protoId })),
  ],
  { task: TplType.ZhuXian },
)
