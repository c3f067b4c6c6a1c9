/*
 * Builds the star page of the development screen: what a further star changes, the heroes and
 * items it costs, and the button. The gains compare two rows of stars and then list level cap,
 * skill, growth and grade cap. Skill, growth and grade cap each have a node of their own, so they
 * can be hidden singly, while the level cap has none. The skill row also takes its caption from
 * the view through a label, where the others have fixed names.
 */
import { type LayoutNode, prefab, type Sink } from '#engine'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { HeroUpStarView } from '#game/play/hero/upStar/HeroUpStarView'
import { Area, Button, Cell, Column, costCell, Frame, FullList, Image, ListBox, Row } from '#kit'
import { heroCostSlot } from '../../hero/costs'
import { developFoot } from '../../hero/develop'
import { Gain, Step } from '../../hero/grade'

/**
 * Shared by the column and the box of gains, so that the box fills the column from side to side.
 */
const WIDTH = 984

/**
 * Accepts anything that can be indexed from 0 to 4, so view.starCur and view.starNext share this
 * layout. Five stars of 46 overlapping by 2 take 222, which fits in the 240; the row is centred.
 */
const StarRow = ({ stars }: { stars: { readonly [index: number]: Sink<NativeImg> } }): LayoutNode => (
  <Row width={240} gap={-2} align="center">
    {[0, 1, 2, 3, 4].map(index => (
      <Image ref={stars[index]} width={46} height={46} />
    ))}
  </Row>
)

/** A page of the development screen. */
export default prefab(HeroUpStarView, view => (
  <Area left={0} right={0} bottom={0} height={developFoot}>
    <Column width={WIDTH} height={developFoot} bottom={0} centerX={0} pad={[36, 0, 28, 0]} align="between">
      <ListBox width={WIDTH} height={332} pad={[20, 40]} align="center" gap={0}>
        <Row gap={32} height={64}>
          <StarRow stars={view.starCur} />
          <Frame frame="arrow" width={48} height={50} />
          <StarRow stars={view.starNext} />
        </Row>
        <Step name="等级上限：" from={view.levelCur} to={view.levelNext} />
        <Step node={view.skillNode} label={view.skillLab} from={view.skillCur} to={view.skillNext} />
        <Gain node={view.gxNode} name="攻血成长：" value={view.gx} />
        <Step node={view.gradeNode} name="阶数上限：" from={view.gradeCur} to={view.gradeNext} />
      </ListBox>
      <Row height={224} gap={24}>
        {[0, 1, 2].map(index => (
          <Cell of={heroCostSlot} ref={view.heroCostCells[index]} />
        ))}
      </Row>
      <Column gap={8}>
        <FullList ref={view.itemCost} cell={costCell} gap={48} />
        <Button node={view.starUp} size="large" dot={view.dotUpStar}>
          升星
        </Button>
      </Column>
    </Column>
  </Area>
))
