/*
 * Lays out a popup for leafing through the hallows one at a time. Two arrows stand beside the
 * model, the name and description follow, and a row of stars marks the page, above a button that
 * leads to unlocking.
 */
import { prefab } from '#engine'
import { MasterHallowOverviewView } from '#game/play/master/hallow/MasterHallowOverviewView'
import { Area, Button, Effect, Frame, ListBox, Popup, Rich, Row, skin, Text } from '#kit'
import { Turn } from '../../master/parts'

/**
 * A lit star is a child laid over an unlit one of the same size, so hiding view.pages[index]
 * leaves the unlit star visible. There are four of them, one for each page index from 0 to 3. The
 * button sits in a fixed area of 264 by 104, so the popup keeps its height when the view hides the
 * button.
 */
export default prefab(MasterHallowOverviewView, view => (
  <Popup title="圣器总览" close={view.btnClose} width={900}>
    <Area width={788} height={520}>
      <Effect ref={view.model} y={-200} scale={1.15} />
      <Turn node={view.btnLeft} back left={0} centerY={0} />
      <Turn node={view.btnRight} right={0} centerY={0} />
      <Row node={view.teamNode} bottom={0} centerX={0} pad={[4, 20, 8, 20]} add={[skin('veil')]}>
        <Text ref={view.labTeam} look="onDark" />
      </Row>
    </Area>
    <Row gap={16}>
      <Text ref={view.labName} look="heading" size={40} />
      <Text ref={view.labSubTitle} look="note" />
    </Row>
    <ListBox width={788} height={176} flow="free">
      <Rich ref={view.labDesc} width={716} align="center" />
    </ListBox>
    <Row gap={4}>
      {[0, 1, 2, 3].map(index => (
        <Frame frame="starOff" width={36} height={36}>
          <Frame node={view.pages[index]} frame="starOn" width={36} height={36} />
        </Frame>
      ))}
    </Row>
    <Area width={264} height={104}>
      <Button node={view.btnGo}>前往解锁</Button>
    </Area>
  </Popup>
))
