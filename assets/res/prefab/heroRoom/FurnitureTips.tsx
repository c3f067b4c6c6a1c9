/*
 * Popup with the details of one piece of furniture: picture, name, level, grade and score, then up
 * to three strengthening effects, then the actions. The layout builds every grade tag and effect
 * line in advance and hands the nodes to the view, which can then show those that apply.
 */
import { prefab } from '#engine'
import { FurnitureTipsView } from '#game/play/heroRoom/furTips/FurnitureTipsView'
import {
  Area, attrCell, Button, Cell, CloseHint, Column, Image, ListBox, Popup, qualityColors, Row, Tag, Text, TIP_WIDTH,
  TipActions,
} from '#kit' // biome-ignore format: a list

const grades = ['史诗', '传说', '神话']

/**
 * The order of grades is tied to the palette: grade 0 takes qualityColors[3], grade 1 takes 4 and
 * grade 2 takes 5, while view.marks goes by 0 to 2. In the effect lines one index joins the row
 * node, its image, the text for whom it serves and the attribute cell. That text has a fixed width
 * of 220 so that the attribute cells start at the same place in each line. The three buttons sit
 * in view.buttons, so they can be shown or hidden as a group.
 */
export default prefab(FurnitureTipsView, view => (
  <Popup title="家具属性" width={TIP_WIDTH + 112}>
    <Row width={TIP_WIDTH} gap={24}>
      <Image ref={view.icon} width={160} height={160} />
      <Column gap={12} cross="start">
        <Row gap={16}>
          <Text ref={view.labName} look="heading" />
          <Text ref={view.labLevel} look="number" />
        </Row>
        <Row gap={12}>
          {grades.map((grade, index) => (
            <Tag node={view.marks[index]} color={qualityColors[3 + index]}>
              {grade}
            </Tag>
          ))}
          <Text ref={view.labRegion} look="note" />
        </Row>
        <Row gap={12}>
          <Text look="note">评分</Text>
          <Text ref={view.labScore} look="number" size={32} />
        </Row>
      </Column>
    </Row>
    <ListBox width={TIP_WIDTH} pad={[20, 20, 24, 20]} gap={10} cross="start">
      <Text look="heading" size={28}>
        强化效果
      </Text>
      {[0, 1, 2].map(index => (
        <Row node={view.lines[index]} gap={12}>
          <Image ref={view.images[index]} width={52} height={52} />
          <Area width={220} height={56}>
            <Text ref={view.labServes[index]} size={28} left={0} centerY={0} width={220} fit />
          </Area>
          <Cell of={attrCell} ref={view.attrs[index]} />
        </Row>
      ))}
    </ListBox>
    <TipActions node={view.buttons}>
      <Button node={view.btnRecycle} kind="quiet" width={224} height={100}>
        回收
      </Button>
      <Button node={view.btnArrange} kind="quiet" width={224} height={100}>
        布置
      </Button>
      <Button node={view.btnUp} width={224} height={100}>
        强化
      </Button>
    </TipActions>
    <CloseHint />
  </Popup>
))
