/*
 * Lays out the details of one talent: its head, its present and next effects, the cost of raising
 * it and the action buttons. The head, the buffs and the text widths are shared with the hero
 * skill popup parts.
 */
import { prefab } from '#engine'
import { TalentTipView } from '#game/play/guild/talent/TalentTipView'
import {
  Area,
  Button,
  Cell,
  Check,
  CloseHint,
  Column,
  costCell,
  Divider,
  Image,
  ListBox,
  Popup,
  Rich,
  Row,
  Text,
} from '#kit'
import { SKILL_TEXT, SKILL_WIDTH, SkillBuffs, SkillHead } from '../../hero/skillInfo'

/**
 * What concerns the next level hangs under nextNode and what concerns the cost under costNode, so
 * hiding one node removes its divider, headings and texts together and leaves no gap from a
 * forgotten part. The hint sits in an area 36 high, which keeps its line when the text is empty.
 */
export default prefab(TalentTipView, view => (
  <Popup width={SKILL_WIDTH + 112}>
    <SkillHead view={view}>
      <Image ref={view.frame} width={144} height={144} />
    </SkillHead>
    <ListBox width={SKILL_WIDTH} pad={[24, 28, 28, 28]} gap={12} cross="start">
      <Rich ref={view.labDesc} width={SKILL_TEXT} />
      <Text look="note">全体食灵</Text>
      <Rich ref={view.labAttrs} width={SKILL_TEXT} />
      <Column node={view.nextNode} gap={12} cross="start">
        <Divider width={SKILL_TEXT} />
        <Text look="heading" size={28}>
          下一级
        </Text>
        <Rich ref={view.labNext} width={SKILL_TEXT} />
        <Rich ref={view.labNextAttrs} width={SKILL_TEXT} />
      </Column>
      <SkillBuffs view={view} />
    </ListBox>
    <Column node={view.costNode} gap={12}>
      <Row gap={56}>
        <Cell of={costCell} ref={view.books} />
        <Cell of={costCell} ref={view.wealth} />
      </Row>
      <Check ref={view.auto}>自动购买</Check>
      <Area width={SKILL_WIDTH} height={36}>
        <Text ref={view.labHint} look="note" />
      </Area>
    </Column>
    <Row gap={40}>
      <Button node={view.btnEquip} kind="quiet">
        装备
      </Button>
      <Button node={view.btnUpgrade}>升级</Button>
      <Button node={view.btnUnlock}>解锁</Button>
    </Row>
    <CloseHint />
  </Popup>
))
