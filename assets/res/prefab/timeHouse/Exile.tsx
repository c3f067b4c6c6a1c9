import { prefab } from '#engine'
import { ExileView } from '#game/play/timeHouse/exile/ExileView'
import { Area, Button, Frame, IconButton, List, press, Row, skin, Text, Veil } from '#kit'
import { foot, Heroes, refundCell, Stage } from '../../timeHouse/parts'

/** The second tab of the time house. */
export default prefab(ExileView, view => (
  <Area left={0} right={0} top={0} bottom={0}>
    <Stage view={view} />
    <Area left={40} right={40} top={216} height={400}>
      <Veil node={view.getText} active={false} top={0} centerX={0}>
        <Text look="onDark">放逐可获得：</Text>
      </Veil>
      <Area top={64} width={920} height={324} centerX={0}>
        <List
          ref={view.RewardList}
          center={view.center}
          cell={refundCell}
          width={920}
          height={324}
          gap={16}
          pad={12}
          add={[skin('veil')]}
        />
      </Area>
    </Area>
    <Area node={view.shop} width={132} height={140} left={28} top={140}>
      <Area name="appear" width={132} height={140}>
        <IconButton icon="img/icon/itemshop_gold">商店</IconButton>
      </Area>
    </Area>
    <Heroes view={view} bottom={foot + 200} />
    <Row left={56} right={56} bottom={foot + 120} height={72} align="between">
      <Row node={view.automatic} gap={12} add={[press()]}>
        <Frame frame="checkOff" width={60} height={62}>
          <Frame frame="checkOn" node={view.gou} width={60} height={62} />
        </Frame>
        <Text look="onDark">抽到2-3星食灵自动放逐</Text>
      </Row>
      <Text ref={view.wenzi} look="count" size={30} />
    </Row>
    <Area node={view.btns} height={112} bottom={foot} left={0} right={0}>
      <Row name="background" gap={32}>
        <Button node={view.putput} kind="quiet">
          快速放入
        </Button>
        <Button node={view.cancel} kind="quiet">
          取消放入
        </Button>
        <Button node={view.put}>放逐</Button>
      </Row>
    </Area>
  </Area>
))
