/*
 * Lays out a popup with a single band of job skills, using the same skill cell as the blessing
 * page.
 */
import { prefab } from '#engine'
import { VocationSkillView } from '#game/play/resonateTree/blessing/VocationSkillView'
import { CloseHint, List, ListBox, Popup } from '#kit'
import { jobSkillCell } from '../../resonateTree/skills'

/**
 * The wide side padding of 84 pulls the cells in from the edges, leaving 664 of the list's 832 for
 * them.
 */
export default prefab(VocationSkillView, view => (
  <Popup title={view.title}>
    <ListBox width={848} height={240} flow="free">
      <List ref={view.list} cell={jobSkillCell} gap={56} pad={[24, 84]} left={8} right={8} top={8} bottom={8} />
    </ListBox>
    <CloseHint />
  </Popup>
))
