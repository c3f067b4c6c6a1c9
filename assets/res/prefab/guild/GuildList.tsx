/*
 * Lays out the screen for a player looking for a guild: search by name, a list of guilds, and
 * buttons to found one or join quickly. GuildListView drives the screen, GuildCell a single row.
 */
import { prefab } from '#engine'
import { GuildCell } from '#game/play/guild/GuildCell'
import { GuildListView } from '#game/play/guild/GuildListView'
import { Area, Button, Cell, Empty, Input, List, ListBox, ListRow, RoundButton, Row, Screen, Text } from '#kit'
import { guildFlag } from '../../guild/flag'

/**
 * On a screen 1080 wide the insets of 24 and 24 per side leave 984, so width and insets change
 * together.
 */
const ROW = { width: 984, height: 204 }

/**
 * Join, apply and the waiting note lie on one spot and none starts inactive, so GuildCell must
 * leave just one showing. Their area starts at 984 − 24 − 184 = 776, clear of the declaration,
 * which ends at 732.
 */
const guildRow = prefab(GuildCell, view => (
  <ListRow {...ROW} frame="row">
    <Cell of={guildFlag} ref={view.flag} scale={0.8} left={20} centerY={4} />
    <Row left={192} top={28} gap={20}>
      <Text ref={view.labName} look="heading" />
      <Text ref={view.labMembers} look="note" />
    </Row>
    <Text ref={view.labDeclaration} look="note" left={192} top={84} width={540} height={72} valign="top" />
    <Text ref={view.labNeeds} look="small" right={32} top={24} />
    <Area width={184} height={84} right={24} centerY={-12}>
      <Button node={view.btnJoin} size="small">
        加入
      </Button>
      <Button node={view.btnApply} size="small" kind="quiet">
        申请
      </Button>
      <Text node={view.waiting} look="note">
        等待同意
      </Text>
    </Area>
  </ListRow>
))

/**
 * The box stops 184 above the bottom to leave room for the two buttons.
 */
export default prefab(GuildListView, view => (
  <Screen title="协会" topBar bottomBar>
    <Row top={16} centerX={0} gap={16}>
      <Input ref={view.inputName} placeholder="请输入协会名字" maxLength={6} width={700} />
      <RoundButton face="search" node={view.btnSearch} />
    </Row>
    <ListBox flow="free" left={24} right={24} top={136} bottom={184}>
      <List ref={view.list} cell={guildRow} gap={4} left={24} right={24} top={16} bottom={16} />
      <Empty node={view.empty} active={false}>
        没有找到这样的协会
      </Empty>
    </ListBox>
    <Row bottom={48} centerX={0} gap={48}>
      <Button node={view.btnCreate} kind="quiet">
        创建协会
      </Button>
      <Button node={view.btnJoinAny}>快速加入</Button>
    </Row>
  </Screen>
))
