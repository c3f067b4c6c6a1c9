import type { Fields, LayoutNode } from '#engine'
import { prefab } from '#engine'
import type { MissionCell } from '#game/play/manor/teahouse/ManorTeahouseLookCell'
import { ManorTeahouseLookCell } from '#game/play/manor/teahouse/ManorTeahouseLookCell'
import { Column, Image, ItemSpot, ListRow, type Place, Text } from '#kit'

export const missionSize = { width: 1000, height: 184 } as const

/** A mission: how rare it is, what it is about, what it brings. Whatever can be done with it stands at the right. */
export const MissionRow = ({
  view,
  words = 480,
  children,
  ...place
}: Place & {
  view: Pick<Fields<MissionCell<unknown>>, 'lv' | 'title' | 'subtitle' | 'reward'>
  /** Room for its texts. */
  words?: number
}): LayoutNode => (
  <ListRow {...missionSize} {...place} frame="row">
    <Image ref={view.lv} width={96} height={96} left={24} centerY={4} />
    <Column left={136} centerY={4} gap={8} cross="start">
      <Text ref={view.title} look="heading" width={words} fit />
      <Text ref={view.subtitle} look="note" width={words} />
    </Column>
    <ItemSpot node={view.reward} size={120} left={152 + words} centerY={4} />
    {children}
  </ListRow>
)

export const missionCell = prefab(ManorTeahouseLookCell, view => <MissionRow view={view} words={660} />)
