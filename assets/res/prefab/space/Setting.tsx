/*
 * Builds the settings popup from three identical switch rows and a close button. Rows and ticks
 * are bound by index into two parallel arrays of the view.
 */
import { type LayoutNode, type Node, prefab, type Sink } from '#engine'
import { SettingView } from '#game/play/space/seting/SettingView'
import { Area, Button, CloseHint, Frame, Popup, press, skin, Text } from '#kit'

/**
 * The tick lies exactly over the empty box, both 60 by 62, so hiding the tick node alone shows the
 * switch as off.
 */
const Switch = ({ row, tick, children }: { row: Sink<Node>; tick: Sink<Node>; children: string }): LayoutNode => (
  <Area node={row} width={560} height={104} add={[skin('row'), press(undefined, 1.03, 'none')]}>
    <Text left={36} centerY={2}>
      {children}
    </Text>
    <Frame frame="checkOff" width={60} height={62} right={32} centerY={2}>
      <Frame frame="checkOn" node={tick} width={60} height={62} />
    </Frame>
  </Area>
)

/**
 * Index 0 is music, 1 sound effects and 2 voice.
 */
export default prefab(SettingView, view => (
  <Popup title="设置" width={720} gap={12}>
    <Switch row={view.rows[0]!} tick={view.ticks[0]!}>
      音乐
    </Switch>
    <Switch row={view.rows[1]!} tick={view.ticks[1]!}>
      音效
    </Switch>
    <Switch row={view.rows[2]!} tick={view.ticks[2]!}>
      语音
    </Switch>
    <Button node={view.btnClose} kind="quiet">
      关闭
    </Button>
    <CloseHint />
  </Popup>
))
