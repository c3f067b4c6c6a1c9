import { type LayoutNode, local, type Node, use } from '#engine'
import { LockedLook } from '#game/play/func/LockedLook'
import { Area, Frame } from '#kit'

/** Hangs at the edge of a tab for as long as its feature isn't open: `marks={[undefined, padlock(FuncId.TaskWeek)]}` */
export function padlock(funcId: number): LayoutNode {
  const [art, lock] = [local<Node>(), local<Node>()]
  return (
    <Area left={10} width={36} height={40} centerY={2} add={[use(LockedLook, { funcId, art, padlock: lock })]}>
      {/* Tabs keep their colours. */}
      <Area node={art} />
      <Frame node={lock} active={false} frame="lock" width={36} height={40} />
    </Area>
  )
}
