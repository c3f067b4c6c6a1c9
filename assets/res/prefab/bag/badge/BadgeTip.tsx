/*
 * Lays out the badge tip, built on ItemTip with its source and description sections turned off.
 * Below the head come three alternative boxes: one for an existing badge's attributes and skills,
 * one for what a badge template may roll, and one for a plain work text. A grid of actions closes
 * the tip. Boxes, sections and buttons have separate handles, so the view composes the tip by
 * showing the parts that fit the item.
 */
import { prefab } from '#engine'
import { BadgeTipView } from '#game/play/bag/badge/BadgeTipView'
import {
  Area, Button, Cell, Column, Grid, Image, ItemTip, ListBox, press, Rich, Row, Text, TIP_WIDTH,
} from '#kit' // biome-ignore format: a list
import { skillRow } from '../../../bag/badge'
import { PART_WIDTH, TipPart } from '../../../bag/tip'

/**
 * Three buttons with two gaps of 16 take 632 of the 634 grid width, so a fourth visible button
 * wraps to the next row.
 */
const action = { width: 200, height: 92 }
/**
 * Built once at module level and shared by both skill cells, with the width of a tip section.
 */
const skill = skillRow(PART_WIDTH)
/**
 * Only styles the words as a link; the tap is handled by the press component on the area around
 * it.
 */
const link = (words: string) => `<color=#2f86c9><u>${words}</u></color>`

/**
 * The head array adds the type and score lines to ItemTip's header. The lock area is 80 square
 * around a 72 image, giving a slightly larger touch target. The two preview links are pinned to
 * the top right of their sections, level with the titles, and belong to those sections, so hiding
 * a section takes its link along. All ten action buttons are declared here in display order;
 * nothing in the layout hides any, so the view has to pick the valid ones.
 */
export default prefab(BadgeTipView, view => (
  <ItemTip
    view={view}
    noSources
    noDesc
    head={[
      <Text ref={view.labType} look="note" />,
      <Row node={view.score} gap={4}>
        <Text look="note">评分:</Text>
        <Text ref={view.labScore} look="number" size={30} />
      </Row>,
    ]}
  >
    <Area width={80} height={80} right={56} top={56} add={[press(view.lock, 1.12)]}>
      <Image ref={view.imgLock} width={72} height={72} />
    </Area>
    <ListBox node={view.made} width={TIP_WIDTH} pad={[20, 28, 28, 28]} gap={20} cross="start">
      <TipPart title="【基础属性】">
        {[0, 1].map(i => (
          <Text ref={view.attrs[i]} size={28} />
        ))}
      </TipPart>
      <TipPart node={view.level} title="【进阶属性】">
        {[0, 1, 2].map(i => (
          <Text ref={view.levelAttrs[i]} size={28} />
        ))}
        <Area right={0} top={0} width={132} height={44} add={[press(view.attPrevies)]}>
          <Rich size={26}>{link('属性预览')}</Rich>
        </Area>
      </TipPart>
      <TipPart node={view.skills} title="【徽章技能】">
        <Column gap={4}>
          {[0, 1].map(i => (
            <Cell of={skill} ref={view.skillCells[i]} />
          ))}
        </Column>
        <Area right={0} top={0} width={132} height={44} add={[press(view.skillPrevies)]}>
          <Rich size={26}>{link('技能预览')}</Rich>
        </Area>
      </TipPart>
    </ListBox>
    <ListBox node={view.template} width={TIP_WIDTH} pad={[20, 28, 28, 28]} gap={12} cross="start">
      <Text look="heading" size={28}>
        可出现属性:
      </Text>
      <Text ref={view.labTemplateAttr} width={PART_WIDTH} />
      <Text look="heading" size={28}>
        可出现得技能：
      </Text>
      <Text ref={view.labTemplateSkill} width={PART_WIDTH} />
    </ListBox>
    <ListBox node={view.work} width={TIP_WIDTH} pad={[20, 28, 28, 28]} gap={12} cross="start">
      <Text ref={view.labWork} width={PART_WIDTH} />
      <Rich ref={view.labDesc} width={PART_WIDTH} />
    </ListBox>
    <Grid node={view.actions} width={634} gap={16} align="center">
      <Button ref={view.btnOn} kind="quiet" {...action}>
        穿戴
      </Button>
      <Button ref={view.btnChange} kind="quiet" {...action}>
        更换
      </Button>
      <Button ref={view.btnOff} kind="quiet" {...action}>
        卸下
      </Button>
      <Button ref={view.btnDec} kind="quiet" {...action}>
        分解
      </Button>
      <Button ref={view.btnReset} kind="quiet" {...action}>
        重铸
      </Button>
      <Button ref={view.btnSkillReset} kind="quiet" {...action}>
        技能重铸
      </Button>
      <Button ref={view.btnAttrReset} kind="quiet" {...action}>
        属性重铸
      </Button>
      <Button ref={view.btnCompose} {...action}>
        合成
      </Button>
      <Button ref={view.btnThrough} {...action}>
        突破
      </Button>
      <Button ref={view.btnGrade} {...action}>
        强化
      </Button>
    </Grid>
  </ItemTip>
))
