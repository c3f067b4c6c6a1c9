/*
 * Builds the flash gift popup: a strip of tabs, a banner for the chosen offer, its contents and a
 * buy button. The layout writes no offer data itself; it hands nodes to FgView and FgTabCell
 * through refs, and those classes fill them.
 */
import { prefab, use } from '#engine'
import { HCUIAniScaleBig } from '#game/base/ui/comp/HCUIAniScaleBig'
import { FgTabCell } from '#game/play/flashGift/FgTabCell'
import { FgView } from '#game/play/flashGift/FgView'
import { Area, CountDown, Heading, Image, List, Popup, PriceButton, palette, press, Rich, skin, Text, Veil } from '#kit'
import { offerItem } from '../../store/parts'

/**
 * Both states of a tab are stacked at full size, with "select" drawn last so that it covers the
 * plain one while shown. The name is therefore written twice, and labNames needs the same text at
 * index 0 and 1.
 */
const tab = prefab(FgTabCell, view => (
  <Area width={200} height={80} add={[press()]}>
    <Area left={0} right={0} top={0} bottom={0} add={[skin('tabOff')]}>
      <Text ref={view.labNames[0]!} look="buttonQuiet" size={28} width={172} fit align="center" y={2} />
    </Area>
    <Area name="select" left={0} right={0} top={0} bottom={0} add={[skin('tabOn')]}>
      <Text ref={view.labNames[1]!} look="button" size={28} width={172} fit align="center" y={2} />
    </Area>
  </Area>
))

/**
 * The opening animation sits on the banner alone and starts at scale 0.8; its component goes to
 * view.appearance. Tabs 80 high with a pad of 4 above and below need 88 of the strip's 92.
 */
export default prefab(FgView, view => (
  <Popup close={view.btnClose} width={960} gap={20}>
    <List
      ref={view.tabs}
      center={view.tabCenter}
      cell={tab}
      select
      horizontal
      width={848}
      height={92}
      gap={10}
      pad={4}
    />
    <Area
      width={848}
      height={360}
      add={[use(HCUIAniScaleBig, { isOpenScale: true, scaleStart: 0.8, isOpenOpacity: true }, view.appearance)]}
    >
      <Image url="img/store/flash" width={848} height={360} />
      <Rich ref={view.rtWord} size={36} width={500} color="#fff3dc" left={40} y={60} />
      <Area width={220} height={220} right={28} y={10}>
        <Text ref={view.labDisscouts} look="title" size={72} color="#ffe07a" y={20} />
        <Text look="count" size={32} y={-56}>
          超值返利
        </Text>
      </Area>
      <Veil left={32} bottom={28}>
        <CountDown ref={view.labTime} look="onDark" />
      </Veil>
    </Area>
    <Heading>礼包内容</Heading>
    <List ref={view.list} center={view.center} cell={offerItem} horizontal width={848} height={148} gap={16} pad={12} />
    <Text ref={view.labCount} look="note" color={palette.inkSoft} />
    <PriceButton ref={view.btnBuy} price={view.cost} label={view.labPrice} width={320} />
  </Popup>
))
