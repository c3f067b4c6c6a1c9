/*
 * Full screen for ordering furniture, one piece or ten at a time. Above the two order buttons
 * stand the points progress with a reward chest and the note on what ten orders guarantee; links
 * to recommendations and recycling are in the top corner.
 */
import { prefab } from '#engine'
import { GetFurnitureView } from '#game/play/heroRoom/GetFurniture/GetFurnitureView'
import { Area, Button, Card, Cell, Column, costCell, Frame, Progress, press, Row, Screen, Text, Veil } from '#kit'

/**
 * The chest is a plain area made to respond to touch by press, with the frame inside only as its
 * picture. In the last row ten is 0 or 1 and is used as a yes or no: 0 binds oneCost and onceBtn
 * with the quiet look, 1 binds tenCost and tenBtn with the main look. Each price card stands over
 * its own button.
 */
export default prefab(GetFurnitureView, view => (
  <Screen title="全屋定制" back={view.close} background="img/heroRoom/workshop" topBar>
    <Column top={24} right={28} gap={16}>
      <Button node={view.FurTJBtn} kind="quiet" size="small">
        家具推荐
      </Button>
      <Button node={view.huishouBtn} kind="quiet" size="small">
        回收
      </Button>
    </Column>
    <Column bottom={60} centerX={0} gap={36}>
      <Row gap={24}>
        <Veil pad={[16, 28]} flow="column" gap={12}>
          <Text ref={view.jifen} look="onDark" />
          <Progress ref={view.progress} width={560} />
        </Veil>
        <Area node={view.RewardBoxBtn} width={140} height={140} add={[press()]}>
          <Frame frame="chest" />
        </Area>
      </Row>
      <Veil>
        <Text look="onDark">定制十件必出</Text>
        <Text look="count" color="#ffb347">
          传说
        </Text>
        <Text look="onDark">或</Text>
        <Text look="count" color="#ff8d7d">
          神话
        </Text>
        <Text look="onDark">家具</Text>
      </Veil>
      <Row gap={48}>
        {([0, 1] as const).map(ten => (
          <Column gap={8}>
            <Card width={260} align="center" pad={[8, 20, 12, 20]}>
              <Cell of={costCell} ref={ten ? view.tenCost : view.oneCost} />
            </Card>
            <Button node={ten ? view.tenBtn : view.onceBtn} kind={ten ? 'main' : 'quiet'} size="large">
              {ten ? '定制十件' : '定制一件'}
            </Button>
          </Column>
        ))}
      </Row>
    </Column>
  </Screen>
))
