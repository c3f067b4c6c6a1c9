/*
 * Builds the skill popup from the shared head and buff parts, adding the framed picture, the
 * description, the next level and a note.
 */
import { prefab } from '#engine'
import { SkillTipView } from '#game/play/hero/skill/SkillTipView'
import { CloseHint, Column, Image, ListBox, Popup, Rich, Text } from '#kit'
import { SKILL_TEXT, SKILL_WIDTH, SkillBuffs, SkillHead } from '../../hero/skillInfo'

/**
 * The next level's heading and text share view.nextNode, so they can be hidden together, for
 * instance at a last level. The note has its own node outside the box.
 */
export default prefab(SkillTipView, view => (
  <Popup width={SKILL_WIDTH + 112}>
    <SkillHead view={view}>
      <Image ref={view.frame} width={144} height={144} />
    </SkillHead>
    <ListBox width={SKILL_WIDTH} pad={[24, 28, 28, 28]} gap={20} cross="start">
      <Rich ref={view.labDesc} width={SKILL_TEXT} />
      <Column node={view.nextNode} gap={4} cross="start">
        <Text ref={view.labNextLevel} look="heading" size={28} />
        <Rich ref={view.labNext} look="note" width={SKILL_TEXT} />
      </Column>
      <SkillBuffs view={view} />
    </ListBox>
    <Column node={view.noteNode}>
      <Text ref={view.labNote} look="bad" size={26} width={SKILL_WIDTH} align="center" />
    </Column>
    <CloseHint />
  </Popup>
))
