/*
 * Lays out the talent screen as lists within a list: the main list holds a row for a job, and that
 * row holds its own list of talents. A panel above sums up the attribute bonuses, level and power,
 * and a link to the skill books stands below. The views fill the lists; this code only fixes the
 * places and binds the parts.
 */
import { prefab } from '#engine'
import { GuildTalentCell, GuildTalentJobCell } from '#game/play/guild/talent/GuildTalentCell'
import { GuildTalentView } from '#game/play/guild/talent/GuildTalentView'
import {
  Area,
  attrDuoCell,
  Empty,
  FullList,
  Heading,
  Image,
  List,
  ListBox,
  ListRow,
  Panel,
  press,
  RedDot,
  Rich,
  Row,
  Screen,
  skin,
  Text,
} from '#kit'

/**
 * The press effect is on the whole 232 by 188 cell, so the name responds like the icon. The dot
 * comes after the slot and reaches 2 above the cell's top edge.
 */
const talentCell = prefab(GuildTalentCell, view => (
  <Area width={232} height={188} add={[press()]}>
    <Area width={136} height={136} top={4} centerX={0} add={[skin('slot')]}>
      <Image ref={view.icon} width={120} height={120} />
    </Area>
    <Text ref={view.labName} size={26} width={224} fit align="center" bottom={4} centerX={0} />
    <RedDot node={view.red} right={36} top={-2} />
  </Area>
))

/**
 * The talents are set from the right, towards the job name. Three take 3 * 232 + 2 * 12 = 720,
 * which with the margin of 32 leaves 232 of the 984 for the name; a fourth would run over it.
 */
const jobCell = prefab(GuildTalentJobCell, view => (
  <ListRow width={984} height={228} frame="row">
    <Text ref={view.labJob} look="heading" left={64} centerY={0} />
    <FullList ref={view.list} cell={talentCell} gap={12} right={32} centerY={0} />
  </ListRow>
))

/**
 * The bonus area has a fixed height of 120, so the level and power line stays put whether the
 * attributes or the empty text show. Vertical offsets depend on each other: the panel ends at 8 +
 * 304 = 312 and the list box starts at 328, a gap of 16, and the same gap separates the box from
 * the link below, 112 - (16 + 80).
 */
export default prefab(GuildTalentView, view => (
  <Screen title="天赋" topBar background="img/guild/hall" back={view.btnClose} help={view.btnTip}>
    <Panel left={24} right={24} top={8} height={304} gap={12}>
      <Heading>全体食灵加成</Heading>
      <Area width={824} height={120}>
        <FullList ref={view.attrs} cell={attrDuoCell} flow="column" gap={4} top={0} centerX={0} />
        <Empty node={view.none}>还没有学会任何天赋</Empty>
      </Area>
      <Row gap={56}>
        <Row gap={4}>
          <Text look="note">基础技总等级：</Text>
          <Text ref={view.labLevel} look="number" size={34} />
        </Row>
        <Row gap={4}>
          <Text look="note">战斗力：</Text>
          <Text ref={view.labCP} look="number" size={34} />
        </Row>
      </Row>
    </Panel>
    <ListBox flow="free" left={24} right={24} top={328} bottom={112}>
      <List ref={view.list} cell={jobCell} left={24} right={24} top={16} bottom={16} gap={8} />
    </ListBox>
    <Panel flow="free" width={360} height={80} bottom={16} centerX={0}>
      <Area node={view.btnBooks} width={360} height={80} add={[press()]}>
        <Rich>{'<u>获取技能书</u>'}</Rich>
      </Area>
    </Panel>
  </Screen>
))
