import { type LayoutNode, local, type Node, prefab, use } from '#engine'
import { CommonSuccTitle } from '#game/play/notice/CommonSuccTitle'
import { RewardCell } from '#game/play/notice/RewardCell'
import { ListRow } from './lists'
import { Area, type Place } from './place'
import { Text, type TextLook } from './text'
import { type Caption, Title } from './window'

const reward = (look: TextLook) =>
  prefab(RewardCell, view => (
    <ListRow width={168} height={188}>
      <Area node={view.ctn} width={144} height={144} top={0} centerX={0} />
      <Text ref={view.name1} look={look} size={26} width={168} fit align="center" bottom={0} centerX={0} />
    </ListRow>
  ))

/** Something that the player gets, with its name. */
export const namedRewardCell = reward('note')
export const rewardCellOnDark = reward('onDark')

/** Crowns a window that tells of a success: the title drops in among stars each time the window is shown. */
export function SuccessTitle({ title, ...place }: Omit<Place, 'children'> & { title: Caption }): LayoutNode {
  const node = local<Node>()
  return (
    <Area width={560} height={104} {...place} add={[use(CommonSuccTitle, { title: node })]}>
      <Title node={node} title={title} width={560} />
    </Area>
  )
}
