/*
 * Lays out the popup for filtering vehicles by quality and star, with a button to reset the choice
 * and one to confirm it.
 */
import { prefab } from '#engine'
import { QualityType } from '#game/base/util/def/Type'
import {
  filterQualities,
  filterStars,
  MasterVehicleFilterView,
} from '#game/play/master/vehicle/MasterVehicleFilterView'
import { Button, Check, Grid, Heading, Popup, Row } from '#kit'

const WIDTH = 736

/**
 * The boxes are built from the lists exported beside the view, so qualities[index] stands for
 * filterQualities[index], and likewise for the stars. The view must read them back by the same
 * index and have a slot for each entry.
 */
export default prefab(MasterVehicleFilterView, view => (
  <Popup title="筛选" close={view.btnClose} width={WIDTH + 112}>
    <Heading>品质</Heading>
    <Row width={WIDTH} align="between">
      {filterQualities.map((quality, index) => (
        <Check ref={view.qualities[index]}>{QualityType.getName(quality)}</Check>
      ))}
    </Row>
    <Heading>星级</Heading>
    <Grid width={WIDTH} gap={20}>
      {filterStars.map((star, index) => (
        <Check ref={view.stars[index]}>{`${star}星`}</Check>
      ))}
    </Grid>
    <Row gap={48}>
      <Button node={view.btnReset} kind="quiet">
        初始化
      </Button>
      <Button node={view.btnSure}>确定</Button>
    </Row>
  </Popup>
))
