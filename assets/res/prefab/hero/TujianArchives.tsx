/*
 * Lays out a popup with a portrait, three captioned facts beside it and a longer description
 * below. The captions are fixed here, while TujianArchivesView fills the picture and the texts
 * through the refs.
 */
import { type Label, type LayoutNode, prefab, type Sink } from '#engine'
import { TujianArchivesView } from '#game/play/hero/tujian/TujianArchivesView'
import { Area, CloseHint, Column, Image, ListBox, Popup, Rich, Row, Text } from '#kit'

const WIDTH = 848

const Fact = ({ name, label }: { name: string; label: Sink<Label> }): LayoutNode => (
  <Row gap={8}>
    <Text look="note" size={30}>
      {name}
    </Text>
    <Text ref={label} look="heading" />
  </Row>
)

/**
 * The description is WIDTH - 80 = 768 wide because the box around it takes a pad of 40 at either
 * side.
 */
export default prefab(TujianArchivesView, view => (
  <Popup title="档案">
    <Row width={WIDTH} gap={40}>
      <Area width={252} height={384}>
        <Image ref={view.icon} width={252} height={384} />
      </Area>
      <Column gap={32} cross="start">
        <Fact name="姓名：" label={view.labName} />
        <Fact name="所属阵营：" label={view.labCamp} />
        <Fact name="食物原型：" label={view.labDish} />
      </Column>
    </Row>
    <ListBox width={WIDTH} height={360} pad={[32, 40]} cross="start">
      <Rich ref={view.labDesc} width={WIDTH - 80} />
    </ListBox>
    <CloseHint />
  </Popup>
))
