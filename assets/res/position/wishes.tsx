/*
 * Stacks the requirement, the recommendation and the challenge in one column, aligned at its end.
 * Each of the first two sits in a panel with its own node, so the view can hide caption and text
 * together.
 */
import { prefab } from '#engine'
import { PositionChallenge } from '#game/play/position/PositionChallenge'
import { PositionChallengeCell } from '#game/play/position/PositionChallengeCell'
import { PositionWishes } from '#game/play/position/PositionWishes'
import { Area, Cell, Column, FullList, Image, Rich, Row, Text, Veil } from '#kit'

/**
 * The fixed area around the star keeps its 36 even when the image is hidden, so the text starts at
 * 36 + 12 = 48 on every line.
 */
const line = prefab(PositionChallengeCell, view => (
  <Row gap={12} pad={[4, 0]}>
    <Area width={36} height={36}>
      <Image ref={view.star} width={36} height={36} />
    </Area>
    <Rich ref={view.content} look="onDark" size={24} width={350} />
  </Row>
))

/**
 * The lines come from the view's list, so the veil has no fixed number of them.
 */
const challenge = prefab(PositionChallenge, view => (
  <Veil>
    <FullList ref={view.challengeList} cell={line} flow="column" cross="start" />
  </Veil>
))

/** Beside the board: what the mode wants. */
export const wishes = prefab(PositionWishes, view => (
  <Column gap={12} cross="end">
    <Veil node={view.needPanel} flow="column" cross="start" pad={[12, 24]}>
      <Text look="onDark">英雄阵营要求</Text>
      <Rich ref={view.labNeed} look="onDark" size={26} />
    </Veil>
    <Veil node={view.recPanel} flow="column" cross="start" pad={[12, 24]}>
      <Text look="onDark">英雄推荐</Text>
      <Rich ref={view.labRec} look="onDark" size={26} width={400} />
    </Veil>
    <Cell of={challenge} ref={view.challenge} />
  </Column>
))
