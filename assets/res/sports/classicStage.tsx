import { prefab } from '#engine'
import { ClassicStagePage } from '#game/play/sports/classic/ClassicStagePage'
import { Area, Clock, IconButton, Image, Panel, press, RedDot, Rich, Row, skin, Text } from '#kit'
import { Podium } from '../rank/podium'

export const stagePage = prefab(ClassicStagePage, view => (
  <Area left={0} right={0} top={0} bottom={0}>
    <Podium ref={view.top} top={-136} centerX={0} />
    <Panel flow="free" width={1040} height={176} top={648} centerX={0}>
      <Text ref={view.labPeriod} look="heading" size={40} left={44} top={32} />
      <Text ref={view.labMine} look="note" left={44} bottom={36} />
      <Clock ref={view.labTime} right={44} centerY={2} />
    </Panel>
    <Panel flow="free" width={1040} height={372} top={848} centerX={0}>
      <Row gap={140} top={32} centerX={0}>
        <Area node={view.btnGift} width={120} height={132}>
          <IconButton icon="img/enter/icon/envelope_red">食神红包</IconButton>
          <RedDot node={view.dotGift} right={0} top={-4} />
        </Area>
        <IconButton node={view.btnTeam} icon="img/enter/icon/crossed-swords_orange">
          参赛阵容
        </IconButton>
        <IconButton node={view.btnReplays} icon="img/enter/icon/film-projector_blue">
          精彩回放
        </IconButton>
      </Row>
      <Row gap={140} bottom={36} centerX={0}>
        <IconButton node={view.btnRank} icon="img/enter/icon/podium_gold">
          排行榜
        </IconButton>
        <IconButton node={view.btnPrizes} icon="img/enter/icon/trophy_gold">
          名次奖励
        </IconButton>
        <IconButton node={view.btnShop} icon="img/enter/icon/knife-fork_red">
          试味铺
        </IconButton>
      </Row>
    </Panel>
    <Area
      node={view.btnChat}
      width={1032}
      height={92}
      top={1244}
      centerX={0}
      add={[skin('veil'), press(undefined, 1.02)]}
    >
      <Image url="img/enter/icon/conversation_cream" width={76} height={76} left={20} centerY={0} />
      <Rich ref={view.labChat} look="onDark" left={112} centerY={0} />
    </Area>
  </Area>
))
