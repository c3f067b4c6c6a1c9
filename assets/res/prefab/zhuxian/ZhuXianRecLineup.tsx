/*
 * Shows recommended lineups in a folding list. Each row has a header with title, rating leaves and
 * heroes, and a drawer below with a description and extra picks. The list and the cell's view
 * handle the folding; the layout only provides the nodes and hangs them from the row's top, so
 * that a row can grow downward.
 */
import { prefab } from '#engine'
import { ZhuXianHeroCell } from '#game/play/zhuXian/strategy/ZhuXianHeroCell'
import { ZhuXianRecLineup } from '#game/play/zhuXian/strategy/ZhuXianRecLineup'
import { ZhuXianRecLineupCell } from '#game/play/zhuXian/strategy/ZhuXianRecLineupCell'
import { ZhuXianRecLineupExCell } from '#game/play/zhuXian/strategy/ZhuXianRecLineupExCell'
import { Area, Column, FoldList, Frame, FullList, Image, ListRow, press, skin, Text } from '#kit'
import { cardSize, HeroCard } from '../../hero/card'
import { Leaves } from '../../position/leaves'
import { guide } from '../../zhuxian/fold'

const SMALL = 0.68
const card = { width: cardSize.width * SMALL, height: cardSize.height * SMALL }

const heroCell = prefab(ZhuXianHeroCell, view => (
  <Area {...card}>
    <HeroCard view={view} scale={SMALL} />
  </Area>
))

/**
 * The 160 picture leaves a rim of 20 on each side of its 200 slot.
 */
const extraCell = prefab(ZhuXianRecLineupExCell, view => (
  <Column width={256} gap={8}>
    <Text ref={view.labTitle} look="note" />
    <Area width={200} height={200} add={[skin('slot')]}>
      <Image ref={view.img} width={160} height={160} />
    </Area>
    <Text ref={view.labName} />
  </Column>
))

/**
 * The height of a closed row, which also decides where the drawer starts.
 */
const FOLDED = { width: guide.width, height: 292 }

/**
 * The drawer starts at -292 + 8 = -284, tucked 8 under the header, which is drawn later and hides
 * the seam. Being 411 high, it ends 695 below the row's top. Only the upper 92 of the header takes
 * the fold press. The arrow's -90 turn is on the inner frame, so the view can turn the outer node
 * from zero.
 */
const lineupCell = prefab(ZhuXianRecLineupCell, view => (
  <ListRow {...FOLDED} anchorY={1}>
    <Area
      node={view.subNode}
      width={guide.width - 24}
      height={411}
      anchorY={1}
      y={-FOLDED.height + 8}
      add={[skin('list')]}
    >
      <Text ref={view.labDesc} look="note" width={guide.width - 88} top={20} centerX={0} />
      <FullList ref={view.extras} cell={extraCell} gap={16} bottom={20} centerX={0} />
    </Area>
    <Area {...FOLDED} anchorY={1} add={[skin('row')]}>
      <Area node={view.clickNode} width={guide.width} height={92} top={0} add={[press(undefined, 1.01)]}>
        <Text ref={view.labTitle} look="heading" left={32} centerY={0} />
        <Area node={view.arrow} width={92} height={92} right={16} centerY={0}>
          <Frame frame="arrow" angle={-90} scale={0.6} />
        </Area>
      </Area>
      <Leaves ref={view.leaves} right={112} top={24} add={[press()]} />
      <FullList ref={view.heroes} cell={heroCell} gap={8} bottom={28} centerX={0} />
    </Area>
  </ListRow>
))

export default prefab(ZhuXianRecLineup, view => (
  <Area width={guide.width} height={guide.height}>
    <FoldList ref={view.list} cell={lineupCell} width={guide.width} height={guide.height} />
  </Area>
))
