/*
 * Lays out the blessing page: a ring of job leaves around the main blessing in the upper part, and
 * a detail panel for the chosen one below. The job leaves are wired into one Tab through a list of
 * local handles, while the main leaf stands outside that list and reaches the view through its own
 * button and glow nodes. The panel is shared by all choices, so the view fills the same title,
 * cap, skills, attribute lines, cost and buttons each time.
 */
import { type Label, type LayoutNode, local, type Node, prefab, type Sink, type Source, use } from '#engine'
import { SweepLight } from '#game/base/ui/comp/SweepLight'
import { Tab } from '#game/base/ui/comp/Tab'
import { type TabCell, TabCell2 } from '#game/base/ui/comp/TabCell'
import { DotType } from '#game/base/util/def/DotType'
import { JobType } from '#game/base/util/def/Type'
import { BlessingAttrCell } from '#game/play/resonateTree/blessing/BlessingAttrCell'
import { BlessingView, tabJobs } from '#game/play/resonateTree/blessing/BlessingView'
import { skillHandle } from '#game/play/resonateTree/blessing/VocationSkillCell'
import { jobDots } from '#game/play/resonateTree/ResonateTreeMan'
import {
  Area,
  Button,
  Cell,
  Column,
  costCell,
  Dot,
  Frame,
  Heading,
  Image,
  press,
  RedDot,
  RoundButton,
  Row,
  skin,
  Text,
} from '#kit'
import { jobSkillCell } from '../../resonateTree/skills'

/**
 * The plus sign and the next value sit together under the arrow node, so hiding that one node
 * removes the whole preview of the next level. The sweep of light is attached to the current value
 * and handed out as view.light, which lets the view play it on this line alone.
 */
const attrLine = prefab(BlessingAttrCell, view => (
  <Area width={880} height={80} add={[skin('row')]}>
    <Image ref={view.imgType} width={40} height={40} left={24} centerY={2} />
    <Text ref={view.labType} left={80} centerY={2} />
    <Text ref={view.labValue} x={60} y={2} add={[use(SweepLight, {}, view.light)]} />
    <Row node={view.arrow} right={32} centerY={2} gap={12}>
      <Text look="good">+</Text>
      <Text ref={view.labNext} look="good" />
    </Row>
  </Area>
))

/**
 * The four slots are fixed and tied to view.cells by index, so the handle has to offer four
 * entries. The cell itself is the same one the skill popup lists.
 */
const skillStrip = prefab(skillHandle, view => (
  <Row gap={56}>
    {[0, 1, 2, 3].map(index => (
      <Cell of={jobSkillCell} ref={view.cells[index]} />
    ))}
  </Row>
))

/** What a blessing has come to, below its picture. */
const Level = ({ label }: { label: Sink<Label> }): LayoutNode => (
  <Row pad={[0, 16]} bottom={-18} centerX={0} add={[skin('currency')]}>
    <Text ref={label} look="count" size={26} />
  </Row>
)

/** Around the main blessing, three at each side. */
const spots = [
  [-390, 150],
  [-250, -10],
  [-390, -170],
  [390, 150],
  [250, -10],
  [390, -170],
] as const

/** The last tab of the world tree. */
export default prefab(BlessingView, view => {
  // One handle for each job, made before the layout because two places need the same objects: the
  // Tab on the parent area takes the whole list, and each leaf fills its own entry through
  // TabCell2. The index also picks the leaf's place in spots and its label in view.jobLvs, so the
  // order of tabJobs decides all three. There are six spots; a seventh job would have no pair to
  // unpack and would throw here.
  const cells = tabJobs.map(() => local<TabCell2>())
  return (
    <Area active={false} left={0} right={0} top={0} bottom={0}>
      <RoundButton face="help" node={view.helpBtn} right={24} top={152} />
      <Area top={210} height={500} left={0} right={0} add={[use(Tab, { cells: cells as Source<TabCell>[] }, view.tab)]}>
        <Area node={view.mainBtn} width={220} height={220} y={40} add={[press()]}>
          <Frame frame="glow" node={view.mainOn} width={330} height={330} />
          <Image url="img/resonateTree/leaf" width={216} height={221} />
          <Image url="img/icon/itemfruit-tree_green" width={110} height={110} y={24} />
          <Text look="heading" size={28} y={-48}>
            世界树祝福
          </Text>
          <Level label={view.mainLv} />
          <Dot dots={[DotType.Tree_Tab_main]} right={6} top={6} />
        </Area>
        {tabJobs.map((job, index) => {
          // Made inside the map so that each leaf has a glow of its own, which starts hidden and
          // is switched by that leaf's TabCell2. The job number, unlike index, counts from 1: job
          // 1 reads jobDots[0], and the first entry of tabJobs stands at x -390, y 150 whatever
          // its job number is.
          const selectNode = local<Node>()
          const [x, y] = spots[index]!
          return (
            <Area x={x} y={y} width={132} height={132} add={[press(), use(TabCell2, { selectNode }, cells[index])]}>
              <Frame frame="glow" node={selectNode} active={false} width={210} height={210} />
              <Image url="img/resonateTree/leaf" width={132} height={135} />
              <Image url={`img/base/atlas/hero/job${job}`} width={62} height={62} y={18} />
              <Text size={24} y={-30}>
                {JobType.getName(job)}
              </Text>
              <Level label={view.jobLvs[index]} />
              <Dot dots={[jobDots[job - 1]!]} right={-4} top={-4} />
            </Area>
          )
        })}
      </Area>
      <Area left={24} right={24} top={790} bottom={166} add={[skin('panel')]}>
        <Heading ref={view.title} top={28} centerX={0} />
        <Column top={116} left={0} right={0} gap={20}>
          <Row node={view.cap} gap={12} height={60}>
            <Text>职业祝福等级上限:</Text>
            <Text ref={view.capNum} look="number" add={[use(SweepLight, {}, view.capLight)]} />
          </Row>
          <Cell of={skillStrip} ref={view.skills} />
          {[0, 1, 2].map(index => (
            <Cell of={attrLine} ref={view.attrs[index]} />
          ))}
        </Column>
        <Cell of={costCell} ref={view.cost} bottom={164} centerX={0} />
        <Text node={view.max} look="heading" size={40} bottom={72} centerX={0}>
          已满级
        </Text>
        <Row bottom={40} left={40} right={40} height={112} align="between">
          <Area width={264} height={104}>
            <Button node={view.resetBtn} kind="quiet">
              重置
            </Button>
            <Button node={view.sourceBtn} kind="quiet">
              涓流之息来源
            </Button>
          </Area>
          <Button node={view.heroBtn} kind="quiet">
            职业食灵
          </Button>
        </Row>
        <Area node={view.upBtn} width={264} height={104} bottom={44} centerX={0}>
          <Button>升级</Button>
          <RedDot node={view.upDot} right={-2} top={-4} />
        </Area>
      </Area>
    </Area>
  )
})
