/*
 * Lays out the login notice popup: a row of three tabs above one article. A Tab component placed
 * on the row receives the three cell refs that the tabs bind themselves to. The tabs have no text
 * here, because their labels are handed to the view, and a single article serves them all.
 */
import { type Label, type LayoutNode, local, type Node, prefab, type Ref, type Sink, use } from '#engine'
import { Tab } from '#game/base/ui/comp/Tab'
import { type TabCell, TabCell1 } from '#game/base/ui/comp/TabCell'
import { LoginNoticeView } from '#game/play/login/LoginNoticeView'
import { Area, CloseHint, Popup, Row, skin, Text } from '#kit'
import { Article } from '../../login/Article'

/**
 * Three tabs and two gaps take 3 × 264 + 2 × 12 = 816 of the popup's 960.
 */
const WIDTH = 264

function NoticeTab({ cell, name, chosen }: { cell: Ref<TabCell>; name: Sink<Label>; chosen: Sink<Label> }): LayoutNode {
  // Fresh refs on each call give every tab its own pair of faces. They overlap at the same size,
  // and the selected one starts hidden.
  const [normalNode, selectNode] = [local<Node>(), local<Node>()]
  return (
    <Area width={WIDTH} height={80} add={[use(TabCell1, { normalNode, selectNode }, cell as Ref<TabCell1>)]}>
      <Area node={normalNode} width={WIDTH} height={80} add={[skin('tabOff')]}>
        <Text ref={name} look="buttonQuiet" width={WIDTH - 40} fit align="center" />
      </Area>
      <Area node={selectNode} width={WIDTH} height={80} active={false} add={[skin('tabOn')]}>
        <Text name="lab" ref={chosen} look="button" width={WIDTH - 40} fit align="center" />
      </Area>
    </Area>
  )
}

export default prefab(LoginNoticeView, view => {
  // The refs must exist before the layout, since both Tab and the NoticeTab elements take them.
  const cells = [0, 1, 2].map(() => local<TabCell>())
  return (
    <Popup title="公告" width={960}>
      <Row gap={12} add={[use(Tab, { cells }, view.tab)]}>
        {cells.map((cell, i) => (
          <NoticeTab cell={cell} name={view.names[i]!} chosen={view.chosenNames[i]!} />
        ))}
      </Row>
      <Article text={view.text} height={860} />
      <CloseHint />
    </Popup>
  )
})
