/*
 * Gives a fight a folding panel of controls for its speed and its round, with a few more keys for
 * tables, statistics and closing. Key draws all the buttons, and the view receives their nodes.
 * The first key stands outside `group`, so it can still be reached while the group is inactive,
 * which is how it starts.
 */
import { type LayoutNode, type Node, prefab, type Sink } from '#engine'
import { BattleDebugView } from '#game/play/battle/BattleDebugView'
import { Area, Column, Input, press, Row, skin, Text } from '#kit'

interface KeyProps {
  node: Sink<Node>
  /**
   * Left out by nearly all the keys. The resume key passes false, so at first the row shows pause
   * without resume.
   */
  active?: boolean
  /** A sign above the words. */
  sign?: string
  /**
   * A plain string and not nested elements, because its length decides the width of a key without
   * a sign.
   */
  children: string
}

/**
 * Without a sign the key grows by 24, the text size, for each character after the first: two
 * characters give 72 + 24 = 96 and four give 144. Math.max keeps an empty label at 72. With a sign
 * the size is fixed at 124 by 84, and the words shrink to 22 and move down to make room, so four
 * of them take about 88.
 */
const Key = ({ node, active, sign, children }: KeyProps): LayoutNode => (
  <Area
    node={node}
    active={active}
    width={sign ? 124 : 72 + 24 * Math.max(0, children.length - 1)}
    height={sign ? 84 : 56}
    add={[skin('buttonQuiet'), press()]}
  >
    {sign && (
      <Text look="buttonQuiet" size={28} y={18}>
        {sign}
      </Text>
    )}
    <Text look="buttonQuiet" size={sign ? 22 : 24} y={sign ? -14 : 0}>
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
        <Key node={view.btnMuchSlower} sign="<<">
          更慢进
        </Key>
        <Key node={view.btnSlower} sign="<">
          慢进
        </Key>
        <Key node={view.btnPause} sign="Ⅱ">
          暂停
        </Key>
        <Key node={view.btnResume} sign=">" active={false}>
          继续
        </Key>
        <Key node={view.btnFaster} sign=">">
          快进
        </Key>
        <Key node={view.btnMuchFaster} sign=">>">
          更快进
        </Key>
      </Row>
      <Row gap={8}>
        <Text look="onDark">回合：</Text>
        <Input ref={view.inputRound} width={140} height={60} placeholder="1" />
        <Key node={view.btnGoto}>跳转回合</Key>
      </Row>
      <Row gap={8}>
        <Key node={view.btnFirst} sign="min">
          最小回合
        </Key>
        <Key node={view.btnPrevious} sign="-">
          上回合
        </Key>
        <Key node={view.btnNext} sign="+">
          下回合
        </Key>
        <Key node={view.btnLast} sign="max">
          最大回合
        </Key>
      </Row>
      <Row gap={8}>
        <Key node={view.btnTables}>表修改</Key>
        <Key node={view.btnStat}>统计</Key>
        <Key node={view.btnClose}>关闭战斗</Key>
      </Row>
    </Column>
  </Column>
))
