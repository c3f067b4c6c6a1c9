/*
 * Lays out a screen for choosing two line-ups and starting a fight between them. A panel shows the
 * left and right choice, a text field and a button serve to filter, and the list below offers the
 * line-ups as LineUpRow cells.
 */
import { prefab } from '#engine'
import { BattleTestCell, BattleTestView } from '#game/play/battleTest/BattleTestView'
import { Button, Card, Check, Column, Input, List, ListBox, Panel, Row, Screen, Text } from '#kit'

/**
 * As wide as the list that holds it, which leaves 32 of the 1000 wide box on either side.
 */
const LineUpRow = prefab(BattleTestCell, view => (
  <Card width={936} height={96}>
    <Text ref={view.labName} />
  </Card>
))

/**
 * The left check starts ticked and the right one doesn't; the layout itself doesn't make them
 * exclude each other. The list box is pinned at top and bottom, so it takes up the change when the
 * screen's height differs, and its top of 392 has to clear the panel and the filter row.
 */
export default prefab(BattleTestView, view => (
  <Screen title="战斗测试" topBar bottomBar>
    <Column gap={24} top={24} centerX={0}>
      <Panel width={1000}>
        <Row gap={24}>
          <Column gap={12} width={420}>
            <Check ref={view.toggleLeft} checked>
              左边阵容
            </Check>
            <Text ref={view.labLeft} look="heading" width={400} fit align="center" />
          </Column>
          <Text look="heading">vs</Text>
          <Column gap={12} width={420}>
            <Check ref={view.toggleRight}>右边阵容</Check>
            <Text ref={view.labRight} look="heading" width={400} fit align="center" />
          </Column>
        </Row>
      </Panel>
      <Row gap={16}>
        <Input ref={view.inputFilter} width={760} placeholder="输入过滤值，可以是文本，可以是编号" />
        <Button node={view.btnFilter} kind="quiet" size="small">
          过滤
        </Button>
      </Row>
    </Column>
    <ListBox width={1000} top={392} bottom={160} centerX={0} flow="free">
      <List ref={view.list} cell={LineUpRow} gap={8} width={936} top={16} bottom={16} centerX={0} />
    </ListBox>
    <Row gap={32} bottom={28} centerX={0}>
      <Button node={view.btnClose} kind="quiet">
        关闭
      </Button>
      <Button node={view.btnFight}>开战</Button>
    </Row>
  </Screen>
))
