/*
 * Lays out the guild's main screen: a panel with flag, name, members, activity, declaration and
 * experience, and under it nine doors to the guild's other windows. GuildView owns every node; the
 * doors carry names and icons fixed here, and their clicks are left to the view.
 */
import { prefab } from '#engine'
import { DotType } from '#game/base/util/def/DotType'
import { GuildView } from '#game/play/guild/GuildView'
import { Button, Cell, Column, Panel, Progress, Row, Screen, Text } from '#kit'
import { Door } from '../../city/door'
import { guildFlag } from '../../guild/flag'

/**
 * The panel places its children freely, so their offsets must be kept apart by hand: text starts
 * at 256 to clear the flag, and the declaration ends at 256 + 520 = 776, left of the notice
 * button. The panel ends at 8 + 300 = 308, just above the doors at 320. Four doors have red dots:
 * boss, talent, members and envelopes; a door without a dots list has no type to watch.
 */
export default prefab(GuildView, view => (
  <Screen title="协会" topBar bottomBar background="img/guild/hall">
    <Panel flow="free" top={8} centerX={0} width={1032} height={300}>
      <Cell of={guildFlag} ref={view.flag} left={40} centerY={4} />
      <Text ref={view.labName} look="heading" size={40} left={256} top={32} />
      <Row right={40} top={40} gap={24}>
        <Text look="note">成员</Text>
        <Text ref={view.labMembers} />
        <Text look="note">活跃度</Text>
        <Text ref={view.labActive} />
      </Row>
      <Text ref={view.labDeclaration} look="note" left={256} top={104} width={520} height={72} valign="top" />
      <Button node={view.btnNotice} kind="quiet" size="small" right={32} top={92}>
        改招牌
      </Button>
      <Progress ref={view.exp} label={view.labExp} left={256} bottom={48} width={720} />
    </Panel>
    <Column top={320} bottom={20} centerX={0} gap={16} align="center">
      <Row gap={16}>
        <Door
          node={view.btnBoss}
          name="协会BOSS"
          icon="img/icon/itemfanged-skull_red"
          dots={[DotType.GuildBossEnter]}
        />
        <Door node={view.btnShop} name="协会宝库" icon="img/icon/itemlocked-chest_gold" />
        <Door
          node={view.btnTalent}
          name="天赋研究"
          icon="img/icon/itemscroll-unfurled_cream"
          dots={[DotType.GuildTalent]}
        />
      </Row>
      <Row gap={16}>
        <Door node={view.btnBuild} name="协会建设" icon="img/icon/itemhanging-sign_green" />
        <Door
          node={view.btnMember}
          name="成员"
          icon="img/icon/itemtwo-shadows_purple"
          dots={[DotType.GuildMemberEnter]}
        />
        <Door
          node={view.btnEnvelope}
          name="红包"
          icon="img/icon/itemenvelope_red"
          dots={[DotType.GuildEnvelopeEnter]}
        />
      </Row>
      <Row gap={16}>
        <Door node={view.btnAffairs} name="内政" icon="img/icon/itemteapot_green" />
        <Door node={view.btnRank} name="协会排名" icon="img/icon/itempodium_gold" />
        <Door node={view.btnLog} name="协会日志" icon="img/icon/itemnotebook_brown" />
      </Row>
    </Column>
  </Screen>
))
