/*
 * Lays out the details popup of a spice: its base attributes, its random attributes with a button
 * beside their heading, and a row of actions. The prefab builds the tree once per view and hands
 * each bound text, button and node to a field of the view, which then supplies the words and can
 * switch whole blocks through their nodes.
 */
import { prefab } from '#engine'
import { SpicesTipView } from '#game/play/bag/spices/SpicesTipView'
import { Button, Column, ItemTip, ListBox, Row, Text, TIP_WIDTH, TipActions } from '#kit'

/**
 * Inner width of the boxes: TIP_WIDTH less the side padding of 28 + 28.
 */
const WIDTH = TIP_WIDTH - 56
/**
 * Four such buttons with three gaps take 4 × 172 + 3 × 12 = 724 of the 736 given to the actions; a
 * fifth does not fit beside them.
 */
const action = { width: 172, height: 92 }

export default prefab(SpicesTipView, view => (
  <ItemTip
    view={view}
    noSources
    head={
      <Row gap={24}>
        <Text look="note">类型:香料</Text>
        <Text ref={view.labPos} look="note" />
      </Row>
    }
  >
    <Column gap={16} width={TIP_WIDTH}>
      <ListBox node={view.base} width={TIP_WIDTH} pad={[20, 28, 24, 28]} cross="start">
        <Text look="heading" size={28}>
          【基础属性】
        </Text>
        <Text ref={view.labBase[0]} size={28} />
        <Text ref={view.labBase[1]} size={28} />
      </ListBox>
      <ListBox node={view.random} width={TIP_WIDTH} pad={[20, 28, 24, 28]} cross="start">
        <Row width={WIDTH} align="between">
          <Text look="heading" size={28}>
            【随机属性】
          </Text>
          <Button node={view.attPrevies} kind="quiet" size="small" width={172} height={68}>
            属性类型
          </Button>
        </Row>
        {[0, 1, 2].map(index => (
          <Text ref={view.labRandom[index]} size={28} />
        ))}
      </ListBox>
      <Text look="note">(香料可作为升级材料提供一定的经验)</Text>
    </Column>
    <TipActions node={view.actions} width={736} gap={12}>
      <Button ref={view.btnOff} kind="quiet" {...action}>
        卸下
      </Button>
      <Button ref={view.btnChange} kind="quiet" {...action}>
        替换
      </Button>
      <Button ref={view.btnWashs} kind="quiet" {...action}>
        洗练
      </Button>
      <Button ref={view.btnOn} kind="quiet" {...action}>
        穿戴
      </Button>
      <Button ref={view.btnGrade} {...action}>
        升级
      </Button>
    </TipActions>
  </ItemTip>
))
