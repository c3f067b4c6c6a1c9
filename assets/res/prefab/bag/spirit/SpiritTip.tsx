/*
 * Lays out the details popup of a spirit: owner and score in the head, four attribute lines, the
 * skill with its icon and conditions, and the actions. The view writes into the bound labels and
 * can hide the skill's box or the actions as a whole through their nodes.
 */
import { prefab } from '#engine'
import { SpiritTipView } from '#game/play/bag/spirit/SpiritTipView'
import { Area, Button, Column, Image, ItemTip, ListBox, press, Rich, Row, Text, TIP_WIDTH, TipActions } from '#kit'

/**
 * Room inside the padding of 28 on either side. The skill's texts take 140 less, for the icon of
 * 120 and the gap of 20.
 */
const WIDTH = TIP_WIDTH - 56
/**
 * Shared by the six buttons. Four fit side by side, 4 × 172 + 3 × 12 = 724 of 736, so showing more
 * than four at once needs a second line.
 */
const action = { width: 172, height: 92 }

export default prefab(SpiritTipView, view => (
  <ItemTip
    view={view}
    noSources
    head={
      <Row gap={24}>
        <Text look="note">灵器</Text>
        <Text ref={view.labOwner} look="note" />
        <Text ref={view.labScore} look="note" />
      </Row>
    }
  >
    <ListBox width={TIP_WIDTH} pad={[20, 28, 24, 28]} cross="start">
      <Text look="heading" size={28}>
        【基础属性】
      </Text>
      {[0, 1, 2, 3].map(index => (
        <Text ref={view.attrs[index]} size={28} />
      ))}
    </ListBox>
    <ListBox node={view.skill} width={TIP_WIDTH} pad={[20, 28, 24, 28]} cross="start">
      <Text look="heading" size={28}>
        【灵器技能】
      </Text>
      <Row gap={20} cross="start">
        <Area width={120} height={120} add={[press()]}>
          <Image ref={view.imgSkill} width={120} height={120} />
        </Area>
        <Column gap={6} cross="start">
          <Row gap={20}>
            <Text ref={view.labSkill} size={28} />
            <Text ref={view.labActive} look="bad" size={24} />
          </Row>
          <Text ref={view.labSkillType} look="note" />
          <Rich ref={view.skillDesc} size={26} width={WIDTH - 140} />
          <Text ref={view.labNeeds} look="note" width={WIDTH - 140} />
        </Column>
      </Row>
    </ListBox>
    <TipActions node={view.actions} width={736} gap={12}>
      <Button ref={view.btnReset} kind="quiet" {...action}>
        重置
      </Button>
      <Button ref={view.btnDecompose} kind="danger" {...action}>
        分解
      </Button>
      <Button ref={view.btnOff} kind="quiet" {...action}>
        卸下
      </Button>
      <Button ref={view.btnChange} kind="quiet" {...action}>
        更换
      </Button>
      <Button ref={view.btnOn} kind="quiet" {...action}>
        装备
      </Button>
      <Button ref={view.btnUp} {...action}>
        升星
      </Button>
    </TipActions>
  </ItemTip>
))
