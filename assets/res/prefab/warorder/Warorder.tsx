/*
 * Builds the war order screen: a picture with the order's title, time left, level and experience
 * at the top, and three pages below for levels, tasks and exchange. The navigation tabs and the
 * pages both work with `view.tab`. The view fills the head through its fields, and the pages are
 * included without a ref, so this layout gives it no direct hold on them.
 */
import { Include, prefab } from '#engine'
import { DotType } from '#game/base/util/def/DotType'
import { WarorderView } from '#game/play/warorder/WarorderView'
import {
  Area,
  Button,
  barHeights,
  Column,
  CountDown,
  Effect,
  Image,
  NavBar,
  Progress,
  RoundButton,
  Row,
  Screen,
  skin,
  TabPages,
  Tabs,
  Text,
  Veil,
} from '#kit'
import exchange from '../../warorder/exchange'
import { HEAD } from '../../warorder/head'
import levels from '../../warorder/levels'
import tasks from '../../warorder/tasks'

/**
 * The banner starts 40 above the area and is `HEAD + 80` high, so it ends 40 below the head and
 * leaves no gap where the list background begins at `HEAD`. The area stops at `barHeights.bottom`
 * to keep clear of the navigation bar. Pages, labels, icons and dot types are matched by position.
 * The first label is empty because `names` hands tab 0's two labels to the view, which writes
 * them; the second tab has two dot types, one for daily and one for weekly tasks.
 */
export default prefab(WarorderView, view => (
  <Screen topBar>
    <Area left={0} right={0} top={0} bottom={barHeights.bottom}>
      <Image url="img/warorder/pass" left={0} right={0} top={-40} height={HEAD + 80} />
      <Area node={view.orderInfo} left={0} right={0} top={0} height={HEAD}>
        <Area x={240} y={-180}>
          <Effect ref={view.model} />
        </Area>
        <Column left={36} top={20} cross="start" gap={14}>
          <Text ref={view.labTitle} look="title" size={56} />
          <Veil>
            <Text look="onDark" size={26}>
              剩余时间:
            </Text>
            <CountDown ref={view.labTime} look="onDark" size={26} />
          </Veil>
          <Row gap={12}>
            <Text look="count" size={32}>
              战令等级
            </Text>
            <Text ref={view.labLevel} look="count" size={60} color="#ffda59" />
          </Row>
          <Progress ref={view.barExp} label={view.labExp} width={480} height={38} />
          <Button ref={view.btnBuyLevel} size="small" kind="quiet">
            购买等级
          </Button>
        </Column>
        <RoundButton face="help" node={view.btnTip} right={20} top={20} />
        <Text look="count" size={26} right={14} top={118}>
          战令信息
        </Text>
      </Area>
      <Area node={view.bgBottom} left={12} right={12} top={HEAD} bottom={12} add={[skin('list')]} />
      <TabPages tab={view.tab} left={0} right={0} top={0} bottom={0}>
        <Include prefab={levels} />
        <Include prefab={tasks} />
        <Include prefab={exchange} />
      </TabPages>
    </Area>
    <NavBar back={view.btnClose}>
      <Tabs
        ref={view.tab}
        kind="nav"
        tabWidth={240}
        labels={['', '任务', '兑换']}
        names={{ 0: [view.labTab[0]!, view.labTab[1]!] }}
        icons={['img/enter/icon/scroll-unfurled_gold', 'img/enter/icon/notebook_brown', 'img/enter/icon/coins_gold']}
        dotTypes={[
          [DotType.WarorderBase],
          [DotType.WarorderTaskDaily, DotType.WarorderTaskWeek],
          [DotType.WarorderShop],
        ]}
      />
    </NavBar>
  </Screen>
))
