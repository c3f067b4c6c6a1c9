/*
 * Builds the guild ranking page: a podium for the leaders, a scrolling list below it, and a bar
 * for the player's own guild at the bottom. The podium has a component of its own, RankGuildTop,
 * which gets its flags and labels as parallel arrays and is then handed to RankGuildView. The list
 * and the own bar are filled by the view directly, and their columns are lined up by hand.
 */
import { type Label, type LayoutNode, local, prefab, type Sink, use } from '#engine'
import type { GuildFlagCell } from '#game/play/guild/GuildFlagCell'
import { RankGuildCell } from '#game/play/rank/RankGuildCell'
import { RankGuildTop } from '#game/play/rank/RankGuildTop'
import { RankGuildView } from '#game/play/rank/RankGuildView'
import { Area, Cell, Column, Effect, Empty, Image, List, ListBox, ListRow, Row, Screen, skin, Text } from '#kit'
import { guildFlag } from '../../guild/flag'
import { STEPS } from '../../rank/podium'

/**
 * The width is what a 1080 screen leaves after the box's insets of 24 and the list's insets of 24:
 * 1080 - 48 - 48 = 984.
 */
const ROW = { width: 984, height: 140 }

const guildRow = prefab(RankGuildCell, view => (
  <ListRow {...ROW} frame="row">
    <Text ref={view.labNum} look="heading" x={-420} y={2} />
    <Cell of={guildFlag} ref={view.flag} scale={0.56} x={-310} y={2} />
    <Column left={250} centerY={2} gap={4} cross="start">
      <Text ref={view.labName} look="heading" size={32} />
      <Row gap={12}>
        <Text ref={view.labLv} look="note" />
        <Text ref={view.labMember} look="note" />
      </Row>
    </Column>
    <Text ref={view.labActive} look="number" x={380} y={2} />
  </ListRow>
))

/**
 * Builds one place for each entry of STEPS, with the flag, name and value of a place under the
 * same index in three arrays. All three derive from STEPS, so adding a step extends them together.
 */
function Podium({ top }: { top: Sink<RankGuildTop> }): LayoutNode {
  const flags = STEPS.map(() => local<GuildFlagCell>())
  const names = STEPS.map(() => local<Label>())
  const values = STEPS.map(() => local<Label>())
  // RankGuildTop gets the arrays as its properties, and the component itself goes out through top,
  // so the caller needs no reference to single labels.
  return (
    <Area width={1080} height={740} top={-136} centerX={0} add={[use(RankGuildTop, { flags, names, values }, top)]}>
      <Image url="img/rank/podium" left={0} right={0} top={0} bottom={0} />
      {STEPS.map(({ x, y }, index) => (
        <Area x={x} y={y}>
          <Effect url="ui/rank/paimingbang" />
          <Cell of={guildFlag} ref={flags[index]} scale={1.2} y={96} />
          <Text ref={names[index]} look="count" size={30} y={-104} />
          <Text ref={values[index]} look="count" size={26} y={-146} />
        </Area>
      ))}
    </Area>
  )
}

/**
 * The podium ends at -136 + 740 = 604, so the list box starting at 576 overlaps it by 28. The own
 * bar is wider than a row, 1032 against 984, yet both are centred, so equal x offsets line up.
 * Left offsets need 24 more: 250 in a row and 274 here both mean 242 left of the centre. The own
 * rank and the "no rank" text share a spot, so one must be hidden. The "no guild" text stands
 * outside own, so it can show while that block is hidden.
 */
export default prefab(RankGuildView, view => (
  <Screen title="协会排名" back={view.btnClose} topBar>
    <Podium top={view.top} />
    <ListBox flow="free" left={24} right={24} top={576} bottom={184}>
      <Row top={18} left={32} gap={196}>
        <Text look="note">排名</Text>
        <Text look="note">协会名称</Text>
      </Row>
      <Text look="note" top={18} right={72}>
        活跃度
      </Text>
      <List ref={view.list} cell={guildRow} gap={4} left={24} right={24} top={64} bottom={16} />
      <Empty node={view.noneImg} active={false}>
        什么都没有
      </Empty>
    </ListBox>
    <Area width={1032} height={148} bottom={16} centerX={0} add={[skin('rowOn')]}>
      <Text ref={view.labMyNum} look="heading" x={-444} y={2} />
      <Text ref={view.labNoRank} look="note" x={-444} y={2} />
      <Area node={view.own} left={0} right={0} top={0} bottom={0}>
        <Cell of={guildFlag} ref={view.myFlag} scale={0.56} x={-310} y={2} />
        <Column left={274} centerY={2} gap={4} cross="start">
          <Text ref={view.labMyName} look="heading" size={32} />
          <Row gap={12}>
            <Text ref={view.labMylv} look="note" />
            <Text ref={view.labMyMember} look="note" />
          </Row>
        </Column>
        <Text ref={view.labValue} look="number" x={380} y={2} />
      </Area>
      <Text node={view.labNoGuild} look="note">
        暂无协会信息
      </Text>
    </Area>
  </Screen>
))
