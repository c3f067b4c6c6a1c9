/*
 * Draws a shop screen from a fixed list of goods, with no component behind it: the prefab is built
 * with `null`, and the empty objects passed as `back`, `help` and `more` merely make those buttons
 * appear. Each entry of the list becomes one panel in a grid, between the purses at the top and
 * the tabs at the foot.
 */
import { prefab } from '#engine'
import { Button, Clock, Grid, ListBox, NavBar, Panel, Purse, Row, Screen, TabFace, Tag, Text } from '#kit'
import { icons } from './icons'
import { Slot } from './Slot'

/**
 * Nine entries fill three lines, since three panels take 3 × 334 + 2 × 4 = 1010 of the grid's
 * 1016. `quality` picks the slot's frame, so 4 loads `item_grid4`. `sold` changes the note under
 * the slot and disables the button; an entry without `tag` gets no ribbon.
 */
const goods = [
  { name: '秘制海盐', icon: icons.salt, quality: 4, count: 20, price: 300, tag: '八折' },
  { name: '热腾腾的见识', icon: icons.pot, quality: 3, count: 5, price: 120 },
  { name: '老灶电饭锅', icon: icons.cooker, quality: 5, count: 1, price: 1880, tag: '热卖' },
  { name: '野蜂蜜罐', icon: icons.jar, quality: 2, count: 10, price: 80 },
  { name: '金币', icon: icons.gold, quality: 2, count: 5000, price: 60 },
  { name: '碎钻', icon: icons.gem, quality: 3, count: 200, price: 200, sold: true },
  { name: '节日礼盒', icon: icons.gift, quality: 6, count: 1, price: 680, tag: '限时' },
  { name: '采购篮', icon: icons.basket, quality: 1, count: 3, price: 30 },
  { name: '金牌', icon: icons.medal, quality: 4, count: 1, price: 420 },
]

/** A shop, as a window that fills the screen. */
export default prefab(null, () => (
  <Screen title="交易坊" back={{}} help={{}}>
    <Clock top={32} left={24}>
      05:32:10 后刷新
    </Clock>
    <Row gap={40} top={32} right={32}>
      <Purse icon={icons.goldSmall} more={{}}>
        128.6K
      </Purse>
      <Purse icon={icons.gemSmall} more={{}}>
        2,350
      </Purse>
    </Row>
    <ListBox left={16} right={16} top={112} bottom={166} flow="free">
      <Grid width={1016} gap={4} top={16} centerX={0} align="center">
        {goods.map(({ name, icon, quality, count, price, tag, sold }) => (
          <Panel width={334} gap={12} pad={[28, 16, 32, 16]}>
            <Text width={280} fit align="center">
              {name}
            </Text>
            <Slot quality={quality} icon={icon} size={160}>
              {count}
            </Slot>
            <Text look="note">{sold ? '已售罄' : '限购 3 次'}</Text>
            <Button size="small" width={240} icon={icons.gemSmall} disabled={sold}>
              {String(price)}
            </Button>
            {tag && (
              <Tag top={-2} left={-2}>
                {tag}
              </Tag>
            )}
          </Panel>
        ))}
      </Grid>
    </ListBox>
    <NavBar>
      <TabFace kind="nav" width={256} selected>
        精品
      </TabFace>
      <TabFace kind="nav" width={256}>
        礼包
      </TabFace>
      <TabFace kind="nav" width={256}>
        兑换
      </TabFace>
      <TabFace kind="nav" width={256}>
        特权
      </TabFace>
    </NavBar>
  </Screen>
))
