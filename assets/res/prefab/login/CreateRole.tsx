/*
 * Popup for a new player's name and figure. Each figure is built twice, plain and chosen, and a
 * tab cell is given both nodes to switch between; the Tab on the row joins the two cells into one
 * choice, which the view reads through view.tabGender. The refs must be made before the layout
 * that uses them, as they carry the nodes from the pictures to the components.
 */
import { type LayoutNode, local, type Node, prefab, type Ref, use } from '#engine'
import { Tab } from '#game/base/ui/comp/Tab'
import { type TabCell, TabCell1 } from '#game/base/ui/comp/TabCell'
import { CreateRoleView } from '#game/play/login/CreateRoleView'
import { Area, Button, Frame, Image, Input, Popup, Rich, RoundButton, Row, skin } from '#kit'

/** One of the two figures: bright when chosen, else in the shade. */
function Figure({ cell, picture, sign }: { cell: Ref<TabCell>; picture: string; sign: string }): LayoutNode {
  // A fresh pair for each figure, so that the two do not share nodes.
  const [normalNode, selectNode] = [local<Node>(), local<Node>()]
  // The plain version starts active and the chosen one inactive, so neither figure looks chosen
  // until the tab selects one. Both have the same outer size, so switching does not shift the row.
  const body = (node: Ref<Node>, chosen: boolean) => (
    <Area node={node} active={!chosen} width={380} height={500} add={[skin(chosen ? 'rowOn' : 'row')]}>
      {chosen && <Frame frame="glow" width={420} height={420} color="#ffd98a" y={10} />}
      <Image
        url={picture}
        width={450}
        height={540}
        y={chosen ? 24 : 10}
        scale={chosen ? 1 : 0.84}
        opacity={chosen ? 255 : 150}
      />
      <Image url={sign} width={52} height={52} left={20} top={20} />
      {chosen && <Frame frame="tick" right={12} top={14} />}
    </Area>
  )
  return (
    <Area width={380} height={500} add={[use(TabCell1, { normalNode, selectNode }, cell as Ref<TabCell1>)]}>
      {body(normalNode, false)}
      {body(selectNode, true)}
    </Area>
  )
}

export default prefab(CreateRoleView, view => {
  // Position is the tab index: 0 goes with the sign sex1 and 1 with sex0, so the index and the
  // number in the picture's name run opposite ways.
  const cells = [local<TabCell>(), local<TabCell>()] as const
  return (
    <Popup title="给自己取个名字吧" width={940}>
      <Rich ref={view.desc} width={780} align="center" />
      <Row gap={20} add={[use(Tab, { cells: [...cells] }, view.tabGender)]}>
        <Figure cell={cells[0]} picture="img/hero/full70200" sign="img/base/atlas/sex1" />
        <Figure cell={cells[1]} picture="img/hero/full70100" sign="img/base/atlas/sex0" />
      </Row>
      <Row gap={16}>
        <Input ref={view.edit} placeholder="请输入您的名字" maxLength={7} width={600} height={92} />
        <RoundButton node={view.touzi} icon="img/login/atlas/icon_rolling-dices" scale={1.1} />
      </Row>
      <Button node={view.sure} size="large">
        确定
      </Button>
    </Popup>
  )
})
