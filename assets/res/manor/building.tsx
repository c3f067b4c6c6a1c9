import { type Fields, type LayoutNode, type Node, prefab, type Sink } from '#engine'
import { ManorBase } from '#game/play/manor/ManorBase'
import { ManorReward } from '#game/play/manor/ManorReward'
import {
  Area,
  Backdrop,
  Button,
  Cell,
  type Children,
  itemNameCell,
  NavBar,
  Rich,
  RoundButton,
  Row,
  skin,
  TabFace,
  Title,
} from '#kit'

/** What a building makes in a minute, on dark ground. */
export const rewardLine = prefab(ManorReward, view => (
  <Row gap={4} pad={[6, 28, 8, 16]} add={[skin('currency')]}>
    <Cell of={itemNameCell} ref={view.cost} />
    <Rich ref={view.num} look="onDark" size={30} />
  </Row>
))

interface BuildingProps {
  view: Pick<Fields<ManorBase>, 'imgBg' | 'name' | 'reward' | 'btnTip' | 'btnUp' | 'btnClose'>
  /** On the way to a higher bonus. */
  dot?: Sink<Node>
  /** Tabs at the foot beside the building's own. */
  tabs?: Children
  children?: Children
}

/** The window of a building: its picture, what it makes, and the ways to more of it and back. */
export const BuildingWindow = ({ view, dot, tabs, children }: BuildingProps): LayoutNode => (
  <Area width={1080} height={1920} left={0} right={0} top={0} bottom={0}>
    <Backdrop ref={view.imgBg} />
    {children}
    <Title title={view.name} width={520} top={148} centerX={0} />
    <RoundButton face="help" node={view.btnTip} right={24} top={152} />
    <Cell of={rewardLine} ref={view.reward} top={268} centerX={0} />
    <Button node={view.btnUp} dot={dot} size="large" bottom={210} centerX={0}>
      提升加成
    </Button>
    <NavBar gap={8} align="start" pad={[0, 24, 0, 148]}>
      {tabs ?? (
        <TabFace kind="nav" selected>
          建筑
        </TabFace>
      )}
    </NavBar>
    <RoundButton face="back" node={view.btnClose} left={28} bottom={28} />
  </Area>
)

export const plainBuilding = prefab(ManorBase, view => <BuildingWindow view={view} />)
