/*
 * Lays out the page for people asking to join the guild, with the joining rules above the list.
 * Level and free entry are edited in place and have a save button of their own, apart from the
 * answers to applicants. Below the list there is a refuse-all button but no accept-all.
 */
import { prefab } from '#engine'
import { GuildApplicantCell } from '#game/play/guild/GuildApplicantCell'
import { GuildApplicantsView } from '#game/play/guild/GuildApplicantsView'
import { Area, Button, Check, Empty, Input, List, ListBox, Row, Text } from '#kit'
import { PlayerRow } from '../../friends/parts'

/**
 * Keeps rows and list equally wide.
 */
const WIDTH = 816

/**
 * Answers a single applicant. The bulk refusal is a different node, btnClear on the page's view.
 */
const applicantRow = prefab(GuildApplicantCell, view => (
  <PlayerRow view={view} width={WIDTH}>
    <Button node={view.btnRefuse} kind="quiet" size="small">
      拒绝
    </Button>
    <Button node={view.btnAccept} size="small">
      接受
    </Button>
  </PlayerRow>
))

/** A page of the guild's members. */
export default prefab(GuildApplicantsView, view => (
  <Area left={0} right={0} top={0} bottom={0}>
    <Row left={16} top={8} gap={12}>
      <Text look="note">加入等级</Text>
      <Input ref={view.inputLevel} placeholder="0" maxLength={3} width={130} />
    </Row>
    <Check ref={view.free} left={320} top={18}>
      不用审批
    </Check>
    <Button node={view.btnSave} size="small" kind="quiet" right={16} top={6}>
      保存
    </Button>
    <ListBox flow="free" left={0} right={0} top={108} bottom={124}>
      <List ref={view.list} cell={applicantRow} width={WIDTH} gap={4} top={16} bottom={16} centerX={0} />
      <Empty node={view.empty} active={false}>
        还没有人来敲门
      </Empty>
    </ListBox>
    <Button node={view.btnClear} kind="quiet" bottom={4} centerX={0}>
      全部拒绝
    </Button>
  </Area>
))
