/*
 * Popup for strengthening one piece of furniture. The top compares the piece and its numbers
 * before and after, with side 0 as it is now and side 1 as it will be, and the same index runs
 * through all the paired view arrays. Below are the material list and its buttons in view.growing,
 * and the message for the highest level in view.grown. Nothing here hides either of those two, so
 * the view has to switch between them.
 */
import { prefab } from '#engine'
import { FurStrengthenCell, FurStrengthenView } from '#game/play/heroRoom/FurStrengthen/FurStrengthenView'
import {
  Area, Button, Card, CloseHint, Column, Empty, Frame, ItemSpot, List, ListBox, Popup, Progress, Row, Text,
} from '#kit' // biome-ignore format: a list
import { MATERIAL, materialCell } from '../../bag/material'

/**
 * Five material cells plus 16 for the box. The list takes the 16 off again, so exactly five cells
 * fit across. Its box is 2.4 cells high, which leaves part of a row visible as a hint that there
 * is more. The popup's width also follows from this, so a change to MATERIAL resizes the whole.
 */
const WIDTH = 5 * MATERIAL.width + 16
/**
 * Built once here and shared by every row of the list. In the comparison below, row 0 binds
 * labStep and row 1 labRaise.
 */
const material = materialCell(FurStrengthenCell, 0.1)

/** The piece as it is, and as it will be. */
export default prefab(FurStrengthenView, view => (
  <Popup title="家具强化" width={WIDTH + 96} gap={16}>
    <Row gap={20}>
      {[0, 1].map(side => [
        side > 0 && <Frame frame="arrow" />,
        <Card flow="column" width={360} gap={6}>
          <ItemSpot node={view.ctn[side]} />
          <Row gap={12}>
            <Text ref={view.labName[side]} />
            <Text ref={view.labLevel[side]} look="number" size={30} />
          </Row>
        </Card>,
      ])}
    </Row>
    <ListBox width={WIDTH} pad={[12, 24, 16, 24]} gap={4}>
      <Text look="heading" size={28}>
        强化效果
      </Text>
      {(['强化等级', '等级加成'] as const).map((name, row) => (
        <Row gap={24}>
          <Area width={160} height={44}>
            <Text look="note">{name}</Text>
          </Area>
          {[0, 1].map(side => [
            side > 0 && <Frame frame="arrow" width={40} height={42} />,
            <Area width={140} height={44}>
              <Text ref={row ? view.labRaise[side] : view.labStep[side]} look={side ? 'good' : 'body'} />
            </Area>,
          ])}
        </Row>
      ))}
      <Text look="small">强化加成每多1点，家具给房客的属性就多1%</Text>
    </ListBox>
    <Column node={view.growing} gap={12}>
      <Row gap={20}>
        <Text look="heading" size={28}>
          消耗
        </Text>
        <Progress ref={view.progress} label={view.labProgress} width={680} height={40} />
      </Row>
      <ListBox flow="free" width={WIDTH} height={2.4 * MATERIAL.height}>
        <List ref={view.list} cell={material} width={WIDTH - 16} height={2.4 * MATERIAL.height - 16} renderMax={10} />
        <Empty node={view.no}>没有木板，也没有多余的家具</Empty>
      </ListBox>
      <Row gap={32}>
        <Area width={264} height={104}>
          <Button ref={view.btnClear} kind="quiet">
            取消放入
          </Button>
        </Area>
        <Button ref={view.btnPick} kind="quiet">
          一键放入
        </Button>
        <Button ref={view.btnUp}>强化</Button>
      </Row>
    </Column>
    <Text node={view.grown} look="heading">
      已强化到最高等级
    </Text>
    <CloseHint />
  </Popup>
))
