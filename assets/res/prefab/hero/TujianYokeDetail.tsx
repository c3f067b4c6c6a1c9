/*
 * Lays out one bond as a row of members that scrolls sideways, with progress, an attribute button
 * and a reward chest below. YokeDetailScroll gets the ScrollView, its content and two layers,
 * together with a cell prefab for each layer: pictures go in one, names and buttons in the other.
 * The view keeps the rest.
 */
import { local, type Node, prefab, ScrollView, use } from '#engine'
import { YokeDetailCell, YokeDetailScroll, YokeDetailUICell } from '#game/play/hero/tujian/yoke/YokeDetailScroll'
import { YokeDetailView } from '#game/play/hero/tujian/yoke/YokeDetailView'
import { Area, Button, Column, Frame, Image, Progress, press, RedDot, Row, Screen, skin, Text } from '#kit'

/** One screen wide: the bonds' rows bring members closer together. */
const MEMBER = 1080

/**
 * Its size must stay equal to that of nameCell, because a member's picture and name sit in
 * different layers and line up by their cells.
 */
const roleCell = prefab(YokeDetailCell, view => (
  <Area width={MEMBER} height={1000}>
    <Image ref={view.role} width={560} height={672} />
  </Area>
))

/**
 * The view holds the outer Areas, not the plate or the Button inside, so moving or hiding one
 * takes its contents along with their offsets. The name's centre at -372 is 36 below the edge of
 * the picture, which reaches 672 / 2 = 336 down.
 */
const nameCell = prefab(YokeDetailUICell, view => (
  <Area width={MEMBER} height={1000}>
    <Area node={view.nameCtn}>
      <Row y={-372} pad={[4, 32, 8, 32]} add={[skin('currency')]}>
        <Text ref={view.labName} look="count" size={32} />
      </Row>
    </Area>
    <Area node={view.btnActive}>
      <Button size="small" y={-456}>
        可激活
      </Button>
    </Area>
  </Area>
))

/**
 * The names layer follows the roles layer in the tree, so a wide picture can't cover a neighbour's
 * name or button.
 */
const [content, roles, names] = [local<Node>(), local<Node>(), local<Node>()]
const scrollView = local<ScrollView>()

/**
 * The content and both layers have anchorX 0, so they grow to the right from a common left edge.
 */
export default prefab(YokeDetailView, view => (
  <Screen back={view.btnBack} title={view.labName} background="img/kit/screen_warm" topBar>
    <Area
      left={0}
      right={0}
      top={0}
      bottom={260}
      add={[
        use(ScrollView, { horizontal: true, vertical: false, content }, scrollView),
        use(YokeDetailScroll, { scrollView, content, roles, names, cell: roleCell, uiCell: nameCell }, view.scroll),
      ]}
    >
      <Area node={content} anchorX={0} height={1000}>
        <Area node={roles} anchorX={0} height={1000} />
        <Area node={names} anchorX={0} height={1000} />
      </Area>
    </Area>
    <Area left={-10} right={-10} bottom={-60} height={300} add={[skin('panel')]} />
    <Row left={40} right={40} bottom={40} height={160} align="between">
      <Column gap={16} cross="start">
        <Text look="note">每激活一位，全体食灵都更强一点</Text>
        <Progress ref={view.bar} label={view.labProgress} width={520} height={44} />
      </Column>
      <Area width={184} height={84}>
        <Button node={view.btnAttr} kind="quiet" size="small">
          属性加成
        </Button>
      </Area>
      <Area node={view.btnReward} width={150} height={140} add={[press()]}>
        <Frame frame="chestOpen" node={view.rewards[0]} />
        <Frame frame="chestReady" node={view.rewards[1]} />
        <RedDot node={view.dotReward} right={4} top={4} />
      </Area>
    </Row>
  </Screen>
))
