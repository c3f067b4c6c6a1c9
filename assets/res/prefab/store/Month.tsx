/*
 * Lays out the monthly card page as two large cards stacked in the centre. Both come from one
 * builder and use the same card class, so they differ just in the title and picture fixed here;
 * amounts, remaining time, rewards and button state arrive through the class's fields.
 */
import { prefab } from '#engine'
import { STOMonthCard } from '#game/play/store/month/STOMonthCard'
import { STOMonthView } from '#game/play/store/month/STOMonthView'
import { Area, Button, Cell, Column, Heading, Image, List, Rich, Row, skin, Text, Veil } from '#kit'
import { offerItem } from '../../store/parts'

/**
 * Each call makes a separate prefab with its title and picture baked in. The picture is a bare
 * name that is put into the path, so 'gourmet' loads img/store/month/gourmet. The remaining-time
 * text sits inside the lastTime veil, so hiding that node removes the backing along with the text.
 */
const cardOf = (title: string, picture: string) =>
  prefab(STOMonthCard, view => (
    <Area width={1032} height={700}>
      <Area left={0} right={0} top={0} bottom={0} add={[skin('panel')]} />
      <Image url={`img/store/month/${picture}`} width={1000} height={280} top={16} centerX={0} />
      <Text look="title" size={52} left={56} top={48}>
        {title}
      </Text>
      <Row gap={8} left={56} top={136}>
        <Text look="onDark">30天累计可领取</Text>
        <Image ref={view.totalIcon} width={72} height={72} />
        <Text ref={view.totalCount} look="count" size={44} />
      </Row>
      <Veil node={view.lastTime} left={48} top={220}>
        <Rich ref={view.rtLastTime} size={28} />
      </Veil>
      <Heading ref={view.rewardType} top={308} centerX={0} />
      <List
        ref={view.list}
        center={view.center}
        cell={offerItem}
        horizontal
        width={780}
        height={148}
        gap={16}
        pad={12}
        top={376}
        centerX={0}
      />
      <Button ref={view.btn} label={view.labBtn} dot={view.dot} bottom={36} centerX={0} width={320} />
    </Area>
  ))
/**
 * Position decides the pairing: the first result becomes card1 in the page below and the second
 * card2.
 */
const [first, second] = [cardOf('佳肴鉴赏券', 'gourmet'), cardOf('豪华吃货券', 'foodie')]

export default prefab(STOMonthView, view => (
  <Area width={1080} height={1634} left={0} right={0} top={0} bottom={0}>
    <Column gap={24} centerX={0} centerY={0}>
      <Text look="note">买一次，一个月天天有热饭</Text>
      <Cell of={first} ref={view.card1} />
      <Cell of={second} ref={view.card2} />
    </Column>
  </Area>
))
