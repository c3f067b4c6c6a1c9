/*
 * Shows seven doors: six stand in a ring, each with a glow, sparkles, a countdown and a red dot,
 * and the last one in the middle goes without them. Each door is built from its index, which also
 * picks the view's node for it. The view has to provide those nodes and timers in the same order.
 */
import { type Fields, type LayoutNode, prefab } from '#engine'
import { ElementTempleView } from '#game/play/wild/elementTemple/ElementTempleView'
import { Area, Button, CountDown, Effect, Frame, Image, NavBar, press, RedDot, Screen, skin, Text, Title } from '#kit'

/**
 * Size of a door, used for the pressable area and its picture so that the two cover each other.
 */
const DOOR = { width: 300, height: 330 }
/**
 * Order matters: the position gives the door's place in `ring`, its picture and its entries in the
 * view. Names and places must stay equal in number.
 */
const names = ['水族禁地', '火族', '木族', '土族', '光族', '暗族', '融合']
/** Six doors in a ring, and one in the middle. */
const ring: readonly (readonly [x: number, y: number])[] = [
  [0, 470],
  [344, 235],
  [344, -235],
  [0, -470],
  [-344, -235],
  [-344, 235],
  [0, 0],
]
/**
 * Indices below this are ring doors with a timer of their own; the one left over is the middle
 * door.
 */
const ROOMS = 6

/**
 * Index 0 is placed at (0, 470) with the picture `door1` and all extras. Index 6 is placed at (0,
 * 0) with `door7`; 6 < 6 is false, so it gets the picture, the name and the press alone.
 */
function Door({ view, index }: { view: Fields<ElementTempleView>; index: number }): LayoutNode {
  const [x, y] = ring[index]!
  const room = index < ROOMS
  return (
    <Area node={view.doors[index]} {...DOOR} x={x} y={y} add={[press()]}>
      {room && (
        <Area node={view.changeNodes[index]}>
          <Frame frame="glow" width={440} height={440} />
        </Area>
      )}
      <Image url={`img/wild/elementTemple/door${index + 1}`} {...DOOR} />
      {room && (
        <Area node={view.sps[index]} y={20}>
          <Effect url="ui/common/sparkles" />
        </Area>
      )}
      <Text look="title" size={34} y={-92}>
        {names[index]}
      </Text>
      {room && (
        <Area width={280} height={48} y={-146} add={[skin('veil')]}>
          <CountDown ref={view.labs[index]} look="onDark" size={26} />
        </Area>
      )}
      {room && <RedDot node={view.dots[index]} right={16} top={8} />}
    </Area>
  )
}

/**
 * The doors are made from `names`, so its length sets how many there are, and an index without a
 * place in `ring` would break `Door`. Moving the area around them shifts the whole ring at once.
 */
export default prefab(ElementTempleView, view => (
  <Screen topBar background="img/kit/screen_dark">
    <Title title="元素圣殿" top={12} centerX={0} />
    <Area y={38}>
      {names.map((_, index) => (
        <Door view={view} index={index} />
      ))}
    </Area>
    <NavBar back={view.close} />
    <Button node={view.btnRank} kind="quiet" x={-40} bottom={24}>
      排行榜
    </Button>
    <Button node={view.btnRule} kind="quiet" x={260} bottom={24}>
      规则说明
    </Button>
  </Screen>
))
