import { type LayoutNode, type Node, prefab, type Sink } from '#engine'
import { BattleDebugView } from '#game/play/battle/BattleDebugView'
import { Area, Column, Input, press, Row, skin, Text } from '#kit'

interface KeyProps {
  node: Sink<Node>
  active?: boolean
  children: string
}

const Key = ({ node, active, children }: KeyProps): LayoutNode => (
  <Area
    node={node}
    active={active}
    width={children.length > 3 ? 168 : 84}
    height={56}
    add={[skin('buttonQuiet'), press()]}
  >
    <Text look="buttonQuiet" size={24}>
      {children}
    </Text>
  </Area>
)

/** Small and at the side: it lies over every fight of a developer's build. */
export default prefab(BattleDebugView, view => (
  <Column cross="start" gap={8} left={16} top={190}>
    <Key node={view.btnHide}>隐藏</Key>
    <Column node={view.group} cross="start" gap={8} pad={12} active={false} add={[skin('veil')]}>
      <Row gap={8}>
        <Text look="onDark">速率：</Text>
        <Input ref={view.inputRate} width={140} height={60} placeholder="1.0" />
        <Key node={view.btnSetRate}>设置速率</Key>
      </Row>
      <Row gap={8}>
        <Key node={view.btnMuchSlower}>{'<<'}</Key>
        <Key node={view.btnSlower}>{'<'}</Key>
        <Key node={view.btnPause}>Ⅱ</Key>
        <Key node={view.btnResume} active={false}>
          继续
        </Key>
        <Key node={view.btnFaster}>{'>'}</Key>
        <Key node={view.btnMuchFaster}>{'>>'}</Key>
      </Row>
      <Row gap={8}>
        <Text look="onDark">回合：</Text>
        <Input ref={view.inputRound} width={140} height={60} placeholder="1" />
        <Key node={view.btnGoto}>跳转回合</Key>
      </Row>
      <Row gap={8}>
        <Key node={view.btnFirst}>min</Key>
        <Key node={view.btnPrevious}>-</Key>
        <Key node={view.btnNext}>+</Key>
        <Key node={view.btnLast}>max</Key>
      </Row>
      <Row gap={8}>
        <Key node={view.btnTables}>表修改</Key>
        <Key node={view.btnStat}>统计</Key>
        <Key node={view.btnClose}>关闭战斗</Key>
      </Row>
    </Column>
  </Column>
))
