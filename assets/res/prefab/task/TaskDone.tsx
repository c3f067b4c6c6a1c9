/*
 * Lays out a small pressable card with a tick, two stacked texts and an arrow; the view receives
 * the card and both texts and fills them itself.
 */
import { prefab } from '#engine'
import { TaskDoneView } from '#game/play/task/TaskDoneView'
import { Area, Column, Frame, press, skin, Text } from '#kit'

/**
 * The outer area spans the width but has zero height, so the card's `y` of 138 is measured from a
 * line at the top edge rather than from the middle of the screen.
 */
export default prefab(TaskDoneView, view => (
  <Area left={0} right={0} top={0} height={0}>
    <Area node={view.go} width={720} height={128} y={138} add={[skin('popup'), press(undefined, 1.03)]}>
      <Frame frame="tick" left={36} centerY={2} />
      <Column left={124} centerY={2} cross="start" gap={4}>
        <Text ref={view.labName} look="note" />
        <Text ref={view.desc} width={480} fit />
      </Column>
      <Frame frame="arrow" scale={0.6} right={20} centerY={0} />
    </Area>
  </Area>
))
