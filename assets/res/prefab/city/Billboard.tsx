/*
 * Builds the street's picture carousel with a row of dots beneath it. The carousel creates its
 * pages from one cell prefab and the list its markers from another, while the Billboard class
 * receives both through pageView and dotList. The board art comes after the carousel, so its frame
 * lies over the edges of the pages.
 */
import { prefab } from '#engine'
import { ListCell } from '#game/base/ui/comp/ListCell'
import { BillBoardCell, Billboard } from '#game/play/city/Billboard'
import { Area, Carousel, FullList, Image, skin, Text } from '#kit'
import { growIn } from '../../city/parts'

const WIDTH = 400
const HEIGHT = 180

const page = prefab(BillBoardCell, view => (
  <Area width={WIDTH} height={HEIGHT}>
    <Image ref={view.img} width={WIDTH} height={HEIGHT} />
    <Text ref={view.labTitle} look="title" size={34} width={240} fit left={20} top={24} />
    <Area node={view.nodeDesc} left={20} top={76} width={220} height={80}>
      <Text ref={view.labDesc} look="count" size={23} width={220} top={0} left={0} />
    </Area>
  </Area>
))

/**
 * The gold disc starts inactive; once switched on, its 18 units cover the brown 14-unit one
 * completely.
 */
const dot = prefab(ListCell, () => (
  <Area width={18} height={18} opacity={230}>
    <Area width={14} height={14} color="#8a5a34" add={[skin('whiteRound')]} />
    <Area name="select" active={false} width={18} height={18} color="#ffd25a" add={[skin('whiteRound')]} />
  </Area>
))

/** The notice board of the street. */
export default prefab(Billboard, view => (
  <Area width={WIDTH + 24} height={HEIGHT + 28} add={[growIn()]}>
    <Carousel ref={view.pageView} page={page} width={WIDTH} height={HEIGHT} y={4} />
    <Area width={WIDTH + 24} height={HEIGHT + 34} add={[skin('img/city/atlas/board')]} />
    <FullList ref={view.dotList} cell={dot} select gap={8} bottom={24} centerX={0} />
  </Area>
))
