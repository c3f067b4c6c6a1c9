/*
 * Lays out a hero summoning poster: a full-page picture, the hero's model, a column with name,
 * type and job, and shortcut buttons on the right. The view class fills in the hero's data and
 * model through the bound fields. At the bottom an award block stands beside the button that leads
 * to the summoning.
 */
import { prefab } from '#engine'
import { ActCUpCallPosterPanelType1 } from '#game/play/activity/upCallPoster/ActCUpCallPosterPanelType1'
import { Area, Button, Column, Effect, IconButton, Image, ItemSpot, Rich, Row, Text, Veil } from '#kit'
import { TimeLeft } from '../../../activity/parts'

/**
 * The model effect has no url, so it stays empty until the view gives it one. The award item and
 * its text sit inside layAward, so hiding that one node removes both. The picture reaches 40 units
 * above the page and 10 below it.
 */
export default prefab(ActCUpCallPosterPanelType1, view => (
  <Area width={1080} height={1634} left={0} right={0} top={0} bottom={0}>
    <Image url="img/activity/poster" left={0} right={0} top={-40} bottom={-10} />
    <Area x={40} y={-420}>
      <Effect ref={view.model} scale={1.25} />
    </Area>
    <Column left={36} top={24} cross="start" gap={12}>
      <Text look="count" size={32}>
        限时召唤
      </Text>
      <Text ref={view.heroName1} look="title" size={72} />
      <Text ref={view.heroType} look="count" size={34} color="#ffe07a" />
      <TimeLeft ref={view.labTime} />
      <Veil>
        <Text ref={view.heroJob} look="onDark" size={26} />
      </Veil>
    </Column>
    <Column right={28} top={280} gap={28}>
      <IconButton node={view.btnGift} icon="img/enter/icon/star-medal_purple" dot={view.giftDot}>
        升星礼包
      </IconButton>
      <IconButton node={view.btnShop} icon="img/enter/icon/present_red" dot={view.shopDot}>
        限时商城
      </IconButton>
      <IconButton node={view.btnState} icon="img/enter/icon/histogram_cyan">
        能力分布
      </IconButton>
    </Column>
    <Row bottom={48} centerX={0} gap={48}>
      <Veil node={view.layAward} pad={[12, 24]} gap={20}>
        <ItemSpot node={view.ctn} size={116} />
        <Rich ref={view.rtAward} look="onDark" size={28} />
      </Veil>
      <Button node={view.btnGo} size="large">
        前往抽卡
      </Button>
    </Row>
  </Area>
))
