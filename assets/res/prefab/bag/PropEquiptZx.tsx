/*
 * Lays out a popup for choosing equipment by job and camp. Two tab rows select the job and the
 * camp, four fixed cells show the matching pieces, and a button claims them. The view can hide the
 * camp section or lock it without removing it.
 */
import { BlockInput, prefab, use } from '#engine'
import { HoldDownClick } from '#game/base/ui/comp/HoldDownClick'
import { CampType, JobType } from '#game/base/util/def/Type'
import { PropEquiptZxCell } from '#game/play/bag/prop/PropEquiptZxCell'
import { PropEquiptZxView } from '#game/play/bag/prop/PropEquiptZxView'
import { Area, Button, Cell, CloseHint, Column, ItemSpot, ListBox, Popup, Row, Tabs, Tag, Text } from '#kit'
import { ChosenMark } from '../../bag/choose'

const WIDTH = 760
/**
 * Serves as ids for both tab rows. Ids start at 1 while tab positions start at 0, so the first tab
 * stands for id 1.
 */
const six = [1, 2, 3, 4, 5, 6]

/**
 * The mark starts inactive and is identified by the node name select instead of a view handle.
 */
const slot = prefab(PropEquiptZxCell, view => (
  <Area width={180} height={208} add={[use(HoldDownClick)]}>
    <ItemSpot node={view.ctn} top={12} centerX={0} />
    <ChosenMark name="select" active={false} top={12} />
    <Text ref={view.labName} look="note" width={168} fit align="center" bottom={12} centerX={0} />
    <Tag node={view.tagRandom} color="#a865e6" left={4} top={4}>
      随机
    </Tag>
  </Area>
))

/**
 * The campLock area matches the camp tabs in size and comes after them, so while active it
 * swallows their touches and leaves them visible. Four cells of 180 with three gaps of 4 take 732,
 * inside the 744 left by the box padding.
 */
export default prefab(PropEquiptZxView, view => (
  <Popup title={view.labTitle} width={WIDTH + 112}>
    <Text look="note">【选择职业】</Text>
    <Tabs ref={view.jobs} labels={six.map(job => JobType.getName(job)!)} width={WIDTH} gap={8} />
    <Column node={view.campBox} gap={24}>
      <Text ref={view.labCamp} look="note" />
      <Area width={WIDTH} height={80}>
        <Tabs ref={view.camps} labels={six.map(camp => CampType.getName(camp)!)} width={WIDTH} gap={8} />
        <Area node={view.campLock} width={WIDTH} height={80} add={[use(BlockInput)]} />
      </Area>
    </Column>
    <ListBox width={WIDTH} pad={[16, 8, 20, 8]}>
      <Row gap={4}>
        {[0, 1, 2, 3].map(i => (
          <Cell of={slot} ref={view.cells[i]!} />
        ))}
      </Row>
      <Text ref={view.labTxt} look="note" />
    </ListBox>
    <Button ref={view.btnGet}>领取</Button>
    <CloseHint />
  </Popup>
))
