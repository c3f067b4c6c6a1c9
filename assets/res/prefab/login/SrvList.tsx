/*
 * Lays out the server picker: folders on the left, the servers in a folding list on the right, and
 * a legend of status lamps below. Picking and filling are left to the view and cell classes, which
 * receive the nodes through refs. Row heights come from the sizes object exported beside the view,
 * so the layout and that module work from the same numbers.
 */
import { type LayoutNode, prefab } from '#engine'
import { SrvListCell, SrvListCell1, SrvListCell2 } from '#game/play/login/SrvListCells'
import { SrvListView, sizes } from '#game/play/login/SrvListView'
import { Area, Avatar, Button, FoldList, FullList, Image, List, Popup, Row, skin, Tag, Text } from '#kit'

const WIDTH = 590

/**
 * The highlighted skin lies over the plain one and starts hidden; the label comes last so that it
 * stays readable on both.
 */
const FolderRow = prefab(SrvListCell, view => (
  <Area width={210} height={88}>
    <Area width={210} height={84} add={[skin('tabOff')]} />
    <Area node={view.sp} active={false} width={210} height={84} add={[skin('tabOn')]} />
    <Text ref={view.lab} width={170} fit align="center" y={2} />
  </Area>
))

/**
 * At 590 - 40 = 550 wide, a role row is narrower than the server row it hangs under.
 */
const RoleRow = prefab(SrvListCell2, view => (
  <Area width={WIDTH - 40} height={sizes.role} add={[skin('rowOn')]}>
    <Avatar ref={view.head} width={64} left={14} centerY={2} />
    <Text ref={view.lab1} left={96} centerY={2} />
  </Area>
))

/**
 * Everything hangs from the top edge (anchorY 1). The role list starts at -sizes.server, exactly
 * the row's lower edge, so it unfolds downwards without covering the server. It starts hidden. The
 * clickable part is 6 shorter and shifted down by 3, which leaves a gap of 3 above and below.
 */
const ServerRow = prefab(SrvListCell1, view => (
  <Area width={WIDTH} height={sizes.server} anchorY={1}>
    <Area node={view.subNode} active={false} width={WIDTH} height={10} y={-sizes.server} anchorY={1}>
      <FullList ref={view.list} cell={RoleRow} flow="column" gap={sizes.gap} anchorY={1} />
    </Area>
    <Area node={view.clickNode} width={WIDTH} height={sizes.server - 6} y={-3} anchorY={1} add={[skin('row')]}>
      <Row gap={16} left={24} centerY={2}>
        <Image ref={view.status} width={44} height={44} />
        <Text ref={view.labSrv} size={32} />
        <Tag node={view.rec}>推荐</Tag>
      </Row>
      <Text node={view.juese} look="note" right={28} centerY={2}>
        有角色
      </Text>
    </Area>
  </Area>
))

/**
 * A legend entry only: it takes fixed text and a picture, and hands no ref to the view.
 */
const Lamp = ({ lamp, children }: { lamp: string; children: string }): LayoutNode => (
  <Row gap={8}>
    <Image url={lamp} width={32} height={32} />
    <Text look="note">{children}</Text>
  </Row>
)

export default prefab(SrvListView, view => (
  <Popup title="选择服务器" width={960}>
    <Row gap={16} cross="start">
      <Area width={226} height={900} add={[skin('list')]}>
        <List ref={view.list} cell={FolderRow} select width={214} height={880} gap={4} pad={[4, 2]} />
      </Area>
      <Area width={WIDTH + 20} height={900} add={[skin('list')]}>
        <FoldList ref={view.list1} cell={ServerRow} width={WIDTH} height={880} />
      </Area>
    </Row>
    <Row gap={32}>
      <Lamp lamp="img/login/atlas/hong">爆满</Lamp>
      <Lamp lamp="img/login/atlas/lv">流畅</Lamp>
      <Lamp lamp="img/login/atlas/huang">顺畅</Lamp>
      <Lamp lamp="img/login/atlas/hui">维护</Lamp>
    </Row>
    <Button node={view.close} kind="quiet">
      关闭
    </Button>
  </Popup>
))
