/*
 * Lays out the facts page of the character window: a picture with three captioned facts and a
 * chart button, then four attributes, then five skills. The cells come from shared prefabs, and
 * TujianDetailInfoView reaches them by index in its attrs and skills.
 */
import { type Label, type LayoutNode, prefab, type Sink } from '#engine'
import { TujianDetailInfoView } from '#game/play/hero/tujian/TujianDetailInfoView'
import { Area, attrCell, Button, Cell, Column, Grid, Image, Row, Text } from '#kit'
import { atlasFoot } from '../../hero/atlas'
import { skillCell } from '../../hero/skill'

/**
 * In the top row the picture takes 150, the facts 600 and the two gaps 56, which leaves 178 of the
 * 984 for the chart button.
 */
const WIDTH = 984

/**
 * The caption is fixed text, and the label is a sink that the second Text fills, so the view later
 * writes the value alone.
 */
const Fact = ({ name, label }: { name: string; label: Sink<Label> }): LayoutNode => (
  <Row gap={4}>
    <Text look="note">{name}</Text>
    <Text ref={label} />
  </Row>
)

/** A page of an atlas card's window. */
export default prefab(TujianDetailInfoView, view => (
  <Area left={0} right={0} top={0} bottom={0}>
    <Column node={view.content} width={WIDTH} height={atlasFoot} pad={[32, 0, 28, 0]} align="between">
      <Row width={WIDTH} gap={28}>
        <Image ref={view.icon} width={150} height={150} />
        <Column width={600} gap={8} cross="start">
          <Fact name="等级上限：" label={view.labLevel} />
          <Fact name="食灵职业：" label={view.labJob} />
          <Fact name="食灵定位：" label={view.labType} />
        </Column>
        <Button node={view.btnChart} kind="quiet" size="small">
          雷达图
        </Button>
      </Row>
      <Grid width={WIDTH} gap={16} align="center">
        {[0, 1, 2, 3].map(index => (
          <Cell of={attrCell} ref={view.attrs[index]} />
        ))}
      </Grid>
      <Row gap={40}>
        {[0, 1, 2, 3, 4].map(index => (
          <Cell of={skillCell} ref={view.skills[index]} />
        ))}
      </Row>
    </Column>
  </Area>
))
