/*
 * Lays out the hallow page: name, tags and effect above, arrows to turn at the sides, and a foot
 * panel with the hallow buttons and the refining controls. The entries of view.buttons are used
 * twice, once as the cells that are placed and once as the cells given to Tab, so both index lists
 * must stay the same. The model and the arrows are measured from leaderFoot (560 + 150 = 710 and
 * 560 + 300 = 860), not from the 400 this page's panel is high. The notice for a fully refined
 * hallow starts inactive.
 */
import { prefab, use } from '#engine'
import { Tab } from '#game/base/ui/comp/Tab'
import { DotType } from '#game/base/util/def/DotType'
import { HallowButton } from '#game/play/master/hallow/HallowButton'
import { HallowLongPressBtn } from '#game/play/master/hallow/HallowLongPressBtn'
import { MasterHallowView } from '#game/play/master/hallow/MasterHallowView'
import { RefiningPanel } from '#game/play/master/hallow/RefiningPanel'
import { MasterSpriteState } from '#game/play/master/MasterSpriteState'
import {
  Area, Button, Cell, Column, costCell, Effect, Frame, FullList, guideKey, Progress, press, RoundButton, Row, skin, Tag, Text,
} from '#kit' // biome-ignore format: a list
import { leaderFoot } from './foot'
import { Foot, Turn, Way } from './parts'

/**
 * Both backgrounds have the full size of the button and come first, so the texts and the lock lie
 * over them. The selected one starts inactive, which makes a new button look unselected. The
 * colours of the name stand in the opposite order to those of the halo cells, so the two lists
 * cannot be merged into one constant. Four buttons with gaps of 16 take 4 × 232 + 3 × 16 = 976 of
 * the panel's 984.
 */
const hallowButton = prefab(HallowButton, view => (
  <Area width={232} height={108} add={[press()]}>
    <Area node={view.normalNode} width={232} height={108} add={[skin('row')]} />
    <Area node={view.selectNode} active={false} width={232} height={108} add={[skin('rowOn')]} />
    <Text
      ref={view.labName}
      look="heading"
      size={32}
      y={4}
      add={[use(MasterSpriteState, { colors: ['#5a3620', '#a99883'] }, view.nameState)]}
    />
    <Row right={10} top={8} pad={[0, 10]} add={[skin('currency')]}>
      <Text ref={view.labGrade} look="count" size={22} />
    </Row>
    <Frame node={view.lock} frame="lock" width={40} height={40} right={8} top={6} />
  </Area>
))

/**
 * view.button receives the HallowLongPressBtn component added to the button, not the button's
 * node, so dropping that component would leave the field unbound. The progress element serves two
 * fields at once, the bar and its label. How many costs appear depends on what the view puts into
 * the list.
 */
const refining = prefab(RefiningPanel, view => (
  <Column width={984} gap={16}>
    <Row gap={20}>
      <Text look="note">精炼进度</Text>
      <Progress ref={view.progress} label={view.labProgress} width={620} height={40} />
    </Row>
    <Row gap={32}>
      <FullList ref={view.costs} cell={costCell} gap={24} />
      <Button add={[use(HallowLongPressBtn, {}, view.button), guideKey('zj_jinglian')]}>精炼</Button>
    </Row>
  </Column>
))

/** The leader's hallows. */
export default prefab(MasterHallowView, view => (
  <Area left={0} right={0} top={0} bottom={0}>
    <Column top={24} centerX={0} gap={12}>
      <Text ref={view.labName} look="title" size={52} />
      <Row gap={16}>
        <Tag ref={view.labType} color="#e8640c" />
        <Tag ref={view.labType1} color="#4a8fd0" />
      </Row>
    </Column>
    <Effect ref={view.model} bottom={leaderFoot + 150} centerX={0} scale={1.4} />
    <Turn node={view.btnLeft} back left={48} bottom={leaderFoot + 300} />
    <Turn node={view.btnRight} right={48} bottom={leaderFoot + 300} />
    <Column right={36} top={16} gap={16}>
      <RoundButton face="help" node={view.tipBtn} />
      <Way node={view.btnOverview} icon="img/icon/itembook-cover_brown">
        圣器总览
      </Way>
      <Way node={view.btnSkills} icon="img/icon/itemscroll-unfurled_gold" dotTypes={[DotType.HallowSkillEnter]}>
        圣技
      </Way>
    </Column>
    <Foot height={400}>
      <Row gap={16} add={[use(Tab, { cells: [0, 1, 2, 3].map(index => view.buttons[index]!) }, view.tab)]}>
        {[0, 1, 2, 3].map(index => (
          <Cell of={hallowButton} ref={view.buttons[index]} />
        ))}
      </Row>
      <Cell of={refining} ref={view.refining} />
      <Area node={view.finished} active={false} width={984} height={184}>
        <Text look="good">已精炼到顶</Text>
      </Area>
    </Foot>
  </Area>
))
