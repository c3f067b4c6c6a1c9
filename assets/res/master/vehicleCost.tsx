/*
 * Lays out one forging cost as a square with frame, icon, level and stars, and the amount below
 * it. All star nodes are created up front and bound by index, so the cell decides how many are
 * seen.
 */
import { prefab } from '#engine'
import { MasterVehicleForgeCostCell } from '#game/play/master/vehicle/MasterVehicleForgeCostCell'
import { Area, Frame, Image, Row, Text } from '#kit'

/**
 * Indexes 0 to 9 of view.stars. The negative gap makes neighbours overlap by 8, so ten stars take
 * 10 × 22 - 9 × 8 = 148 instead of 220.
 */
const STARS = 10

/** What a vehicle takes: a material, or another vehicle. */
export const vehicleCost = prefab(MasterVehicleForgeCostCell, view => (
  <Area width={132} height={164}>
    <Area node={view.ctn} width={128} height={128} top={0} centerX={0}>
      <Image ref={view.frame} width={128} height={128} />
      <Image ref={view.icon} width={128} height={128} />
      <Text ref={view.labLevel} look="count" size={24} right={12} top={8} />
      <Row gap={-8} bottom={4} centerX={0}>
        {Array.from({ length: STARS }, (_, index) => (
          <Frame node={view.stars[index]} frame="starOn" width={22} height={22} />
        ))}
      </Row>
    </Area>
    <Text ref={view.labNum} size={26} bottom={0} centerX={0} />
  </Area>
))
