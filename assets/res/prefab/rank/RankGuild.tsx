import { type Label, type LayoutNode, local, prefab, type Sink, use } from '#engine'
import type { GuildFlagCell } from '#game/play/guild/GuildFlagCell'
import { RankGuildCell } from '#game/play/rank/RankGuildCell'
import { RankGuildTop } from '#game/play/rank/RankGuildTop'
import { RankGuildView } from '#game/play/rank/RankGuildView'
import { Area, Cell, Column, Effect, Empty, List, ListBox, Row, Screen, skin, Text } from '#kit'
import { guildFlag } from '../../guild/flag'

const ROW = { width: 984, height: 140 }

const guildRow = prefab(RankGuildCell, view => (
  <Area {...ROW}>
    <Area name="appear" {...ROW} add={[skin('row')]}>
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
    </Area>
  </Area>
))

/** Where the three best stand, and how high. */
const places = [
  { x: 0, height: 150, scale: 1.15 },
  { x: -320, height: 122, scale: 1 },
  { x: 320, height: 98, scale: 1 },
]

function Podium({ top }: { top: Sink<RankGuildTop> }): LayoutNode {
  const flags = places.map(() => local<GuildFlagCell>())
  const names = places.map(() => local<Label>())
  const values = places.map(() => local<Label>())
  return (
    <Area top={0} centerX={0} width={1000} height={480} add={[use(RankGuildTop, { flags, names, values }, top)]}>
      {places.map(({ x, height, scale }, index) => (
        <Area x={x} width={300} height={480}>
          <Effect url="ui/rank/paimingbang" y={height - 230} />
          <Cell of={guildFlag} ref={flags[index]} scale={scale} y={height - 96} />
          <Area bottom={0} centerX={0} width={300} height={height} add={[skin('rowOn')]}>
            <Text ref={names[index]} look="heading" size={32} top={12} centerX={0} />
            <Text ref={values[index]} look="note" top={52} centerX={0} />
          </Area>
        </Area>
      ))}
    </Area>
  )
}

export default prefab(RankGuildView, view => (
  <Screen title="协会排名" back={view.btnClose} topBar>
    <Podium top={view.top} />
    <Row top={496} left={56} gap={196}>
      <Text look="note">排名</Text>
      <Text look="note">协会名称</Text>
    </Row>
    <Text look="note" top={496} right={96}>
      活跃度
    </Text>
    <ListBox flow="free" left={24} right={24} top={544} bottom={184}>
      <List ref={view.list} cell={guildRow} gap={4} left={24} right={24} top={16} bottom={16} />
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
