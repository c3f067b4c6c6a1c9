/*
 * Lays out the tournament's front page: the podium, a panel with the period and the clock, six
 * doors to other pages, and a chat bar at the bottom. The view gets the node of a door or of the
 * bar and decides what a press does.
 */
import { prefab } from '#engine'
import { ClassicStagePage } from '#game/play/sports/classic/ClassicStagePage'
import { Area, Clock, Column, Image, Panel, press, Rich, Row, skin, Text } from '#kit'
import { Door } from '../city/door'
import { Podium } from '../rank/podium'

/**
 * Only the height is shared; the width is left to Door. Two rows with their gap need 2 * 240 + 16
 * = 496, and they are centred in whatever height the area between panel and chat bar has.
 */
const size = { height: 240 }

/**
 * The panel ends at 648 + 176 = 824 and the chat bar reaches up to 36 + 92 = 128, so the doors'
 * area, from 840 down to 144 above the bottom, keeps 16 free on both ends.
 */
export const stagePage = prefab(ClassicStagePage, view => (
  <Area left={0} right={0} top={0} bottom={0}>
    <Podium ref={view.top} top={-136} centerX={0} />
    <Panel flow="free" width={1040} height={176} top={648} centerX={0}>
      <Text ref={view.labPeriod} look="heading" size={40} left={44} top={32} />
      <Text ref={view.labMine} look="note" left={44} bottom={36} />
      <Clock ref={view.labTime} right={44} centerY={2} />
    </Panel>
    <Area width={1040} top={840} bottom={144} centerX={0}>
      <Column gap={16} centerX={0} centerY={0}>
        <Row gap={16}>
          <Door {...size} node={view.btnGift} name="食神红包" icon="img/icon/itemenvelope_red" dot={view.dotGift} />
          <Door {...size} node={view.btnTeam} name="参赛阵容" icon="img/icon/itemcrossed-swords_orange" />
          <Door {...size} node={view.btnReplays} name="精彩回放" icon="img/icon/itemfilm-projector_blue" />
        </Row>
        <Row gap={16}>
          <Door {...size} node={view.btnRank} name="排行榜" icon="img/icon/itempodium_gold" />
          <Door {...size} node={view.btnPrizes} name="名次奖励" icon="img/icon/itemtrophy_gold" />
          <Door {...size} node={view.btnShop} name="试味铺" icon="img/icon/itemknife-fork_red" />
        </Row>
      </Column>
    </Area>
    <Area
      node={view.btnChat}
      width={1032}
      height={92}
      bottom={36}
      centerX={0}
      add={[skin('veil'), press(undefined, 1.02)]}
    >
      <Image url="img/enter/icon/conversation_cream" width={76} height={76} left={20} centerY={0} />
      <Rich ref={view.labChat} look="onDark" left={112} centerY={0} />
    </Area>
  </Area>
))
