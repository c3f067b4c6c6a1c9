/*
 * Lays out one row of the fight lists, mirrored around its middle. Both sides come from one
 * template run over SIDES, so a change to one player's half changes the other's too, while the
 * round, the VS and the buttons stand once in the centre.
 */
import { prefab } from '#engine'
import { ClassicFightCell } from '#game/play/sports/classic/ClassicFightCell'
import { Area, Button, Cell, Image, ListRow, Row, Tag, Text } from '#kit'
import { playerHead } from '../player/head'

const ROW = { width: 1000, height: 224 }
/**
 * The sign gives the place and the index gives the view's ref, so heads, names, crowns, votes and
 * the rest need two entries, left first. For the left player the head is at -408 and the crown at
 * +68 from it, thus on the inner side; for the right one both signs flip.
 */
const SIDES = [-1, 1] as const

/** A fight of the tournament: the two who meet, and what can be done about it between them. */
export const fightRow = prefab(ClassicFightCell, view => (
  <ListRow {...ROW} frame="row">
    {SIDES.map((side, index) => (
      <Area x={side * 408} y={8}>
        <Cell of={playerHead} ref={view.heads[index]!} scale={0.9} y={24} />
        <Text ref={view.names[index]!} size={26} width={176} fit align="center" y={-74} />
        <Image node={view.crowns[index]!} url="img/icon/itemcrown_gold" width={64} height={64} x={-side * 68} y={64} />
      </Area>
    ))}
    {SIDES.map((side, index) => (
      <Area x={side * 232} y={0}>
        <Button node={view.btnGuess[index]!} size="small" width={140} y={-24}>
          支持
        </Button>
        <Tag node={view.guessed[index]!} color="#4ea72e" y={-24}>
          我押的
        </Tag>
        <Text ref={view.votes[index]!} look="number" size={30} y={44} />
      </Area>
    ))}
    <Text ref={view.labRound} look="heading" size={30} y={62} />
    <Text node={view.waiting} look="title" size={52} y={-20}>
      VS
    </Text>
    <Row gap={8} y={-26}>
      <Button node={view.btnStat} kind="quiet" size="small" width={128}>
        统计
      </Button>
      <Button node={view.btnPlay} size="small" width={128}>
        回放
      </Button>
    </Row>
  </ListRow>
))
