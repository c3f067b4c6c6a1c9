/*
 * Lays out the tip for a prop that raises the attributes of the whole team. It shows the present
 * level's attributes, those of the next level, and the aura skills with a state text under each
 * icon.
 */
import { prefab } from '#engine'
import { PropTip100063SkillCell } from '#game/play/bag/prop/PropTip100063SkillCell'
import { PropTip100063View } from '#game/play/bag/prop/PropTip100063View'
import { Area, attrCell, Column, FullList, Image, ItemTip, ListBox, Row, skin, Text, TIP_WIDTH } from '#kit'

const skill = prefab(PropTip100063SkillCell, view => (
  <Column width={152} gap={8}>
    <Area width={112} height={112} add={[skin('img/base/atlas/grid/skill_grid0')]}>
      <Image ref={view.icon} width={100} height={100} />
    </Area>
    <Text ref={view.labState} look="note" />
  </Column>
))

/**
 * Shared by both lists, so present and next attributes wrap alike. The const assertion keeps the
 * flow and align values as literal types.
 */
const attrs = { width: TIP_WIDTH - 32, flow: 'grid', align: 'center' } as const

/**
 * Caption and list of the next level hang on nextNode, so one switch hides both.
 */
export default prefab(PropTip100063View, view => (
  <ItemTip view={view} gap={16}>
    <Row gap={12}>
      <Text ref={view.labLevel} />
      <Text ref={view.labNote} look="bad" size={26} />
    </Row>
    <ListBox width={TIP_WIDTH}>
      <Text look="note">【全队食灵属性加成】</Text>
      <FullList ref={view.attrs} cell={attrCell} {...attrs} />
      <Column node={view.nextNode} gap={8}>
        <Row>
          <Text look="note">下一级：</Text>
          <Text ref={view.labNext} look="good" size={26} />
        </Row>
        <FullList ref={view.nextAttrs} cell={attrCell} {...attrs} />
      </Column>
    </ListBox>
    <Text look="note">光环技能效果</Text>
    <FullList ref={view.skills} cell={skill} gap={12} />
  </ItemTip>
))
