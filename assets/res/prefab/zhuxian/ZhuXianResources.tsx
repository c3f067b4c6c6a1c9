/*
 * Shows resources in a folding list, each opening to the ways of getting it. The view fills the
 * outer list, and each resource cell fills its own inner list of ways, whose rows have a title and
 * a go button.
 */
import { prefab } from '#engine'
import { ZhuXianResourceCell } from '#game/play/zhuXian/strategy/ZhuXianResourceCell'
import { ZhuXianResourceGetCell } from '#game/play/zhuXian/strategy/ZhuXianResourceGetCell'
import { ZhuXianResources } from '#game/play/zhuXian/strategy/ZhuXianResources'
import { Area, Button, Column, FoldList, Frame, FullList, ItemSpot, ListRow, palette, press, skin, Text } from '#kit'
import { guide } from '../../zhuxian/fold'

const FOLDED = { width: guide.width, height: 208 }
/**
 * The drawer is guide.width - 24 wide, so a way leaves 20 free on each side.
 */
const WAY = { width: guide.width - 64, height: 136 }

const wayCell = prefab(ZhuXianResourceGetCell, view => (
  <ListRow {...WAY} frame="row">
    <Text ref={view.labTitle} left={36} centerY={2} />
    <Button node={view.btnGo} size="small" right={28} centerY={2}>
      前往
    </Button>
  </ListRow>
))

/**
 * The drawer is drawn before the header and starts 16 under its lower edge, so of the 28 above the
 * first way only 12 show. It has no height here, since that depends on the ways: three take 3 *
 * 136 + 2 * 8 = 424 below those 28. The whole header takes the fold press.
 */
const resourceCell = prefab(ZhuXianResourceCell, view => (
  <ListRow {...FOLDED} anchorY={1}>
    <Area
      node={view.inner}
      width={guide.width - 24}
      anchorY={1}
      y={-FOLDED.height + 16}
      color={palette.creamDeep}
      add={[skin('whiteRound')]}
    >
      <FullList ref={view.ways} cell={wayCell} flow="column" gap={8} top={28} centerX={0} />
    </Area>
    <Area node={view.btnFold} {...FOLDED} anchorY={1} add={[skin('row'), press(undefined, 1.02)]}>
      <ItemSpot node={view.ctn} size={136} left={32} centerY={2} />
      <Column left={196} centerY={2} gap={10} cross="start">
        <Text ref={view.labName} look="heading" />
        <Text ref={view.labDesc} look="note" width={540} />
      </Column>
      <Area node={view.arrow} width={92} height={96} right={12} centerY={2}>
        <Frame frame="arrow" angle={-90} scale={0.7} />
      </Area>
    </Area>
  </ListRow>
))

export default prefab(ZhuXianResources, view => (
  <Area width={guide.width} height={guide.height}>
    <FoldList ref={view.list} cell={resourceCell} width={guide.width} height={guide.height} />
  </Area>
))
