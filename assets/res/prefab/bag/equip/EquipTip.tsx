/*
 * Lays out the tip for a piece of equipment on top of the shared item tip, with sources and
 * description turned off. Slot, job, level, score and experience go into the head, the attribute
 * groups into one list box, and the actions into a grid at the bottom.
 */
import { prefab } from '#engine'
import { EquipTipView } from '#game/play/bag/equip/EquipTipView'
import { Button, Grid, Image, ItemTip, ListBox, Row, Text, TIP_WIDTH } from '#kit'
import { PART_WIDTH, TipPart } from '../../../bag/tip'

/**
 * Size shared by the action buttons. Three of them with two gaps of 16 take 632 of the grid's 634,
 * so all seven wrap as 3, 3 and 1; at a width of 201 a row would need 635 and hold only two.
 */
const action = { width: 200, height: 92 }

/**
 * Every group but the basic attributes has its own node, so the view can drop those an item lacks.
 * Lines bind by index: three basic, three suit and five grade lines. A grade text is 8 narrower
 * than half the part, which leaves room for two beside the gap. Actions that exclude each other,
 * such as wearing and taking off, are all built here, so the view has to choose which ones show.
 */
export default prefab(EquipTipView, view => (
  <ItemTip
    view={view}
    noSources
    noDesc
    head={[
      <Row gap={24}>
        <Text ref={view.labSlot} look="note" />
        <Text ref={view.labJob} look="note" />
        <Text ref={view.labOnLevel} look="note" />
      </Row>,
      <Row gap={24}>
        <Row gap={4}>
          <Text look="note">评分:</Text>
          <Text ref={view.labScore} look="number" size={30} />
        </Row>
        <Text ref={view.labExp} look="note" />
      </Row>,
    ]}
  >
    <ListBox width={TIP_WIDTH} pad={[20, 28, 28, 28]} gap={20} cross="start">
      <TipPart title="【基础属性】">
        {[0, 1, 2].map(i => (
          <Row gap={16}>
            <Text ref={view.attrs[i]} size={28} />
            <Text ref={view.campAttrs[i]} look="good" size={24} />
          </Row>
        ))}
      </TipPart>
      <TipPart node={view.suit} title="【套装加成】">
        {[0, 1, 2].map(i => (
          <Row gap={16}>
            <Text ref={view.suitAttrs[i]} size={28} />
            <Text ref={view.suitNums[i]} size={24} />
          </Row>
        ))}
      </TipPart>
      <TipPart node={view.camp} title="【阵营印记】">
        <Text ref={view.labCamp} size={26} width={PART_WIDTH} />
      </TipPart>
      <TipPart node={view.grade} title="【进阶加成】">
        <Grid width={PART_WIDTH} gap={8}>
          {[0, 1, 2, 3, 4].map(i => (
            <Text ref={view.gradeAttrs[i]} size={28} width={PART_WIDTH / 2 - 8} fit />
          ))}
        </Grid>
      </TipPart>
      <TipPart node={view.hero} title="【英雄加成】">
        <Row gap={16}>
          <Image ref={view.imgHero} round width={64} height={64} />
          <Text ref={view.labHero} size={28} />
        </Row>
      </TipPart>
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
      <Button ref={view.btnMark} kind="quiet" {...action}>
        拓印
      </Button>
      <Button ref={view.btnRemark} kind="quiet" {...action}>
        重铸
      </Button>
      <Button ref={view.btnGrade} kind="quiet" {...action}>
        升阶
      </Button>
      <Button ref={view.btnLevel} {...action}>
        强化
      </Button>
    </Grid>
  </ItemTip>
))
