/*
 * Builds the bar that filters furniture by place, with a panel for camp and job that unfolds above
 * it. The layout is built twice, for wide and for narrow place tabs, and `FurFilterBar` picks one
 * of them. Both use the view `FurFilter`, so a caller's `ref` fits either.
 */
import { prefab } from '#engine'
import { FurFilter } from '#game/play/heroRoom/roomTool/FurFilter'
import { FurTab } from '#game/play/heroRoom/roomTool/FurTab'
import { Area, Button, Cell, type CellProps, Column, Row, skin } from '#kit'
import { Choices, campChoices, jobChoices } from '../hero/filter'

/**
 * Ten tabs of 70 take 700; with the gap of 16 and the button of 156 that makes 872, before any
 * gaps between the tabs.
 */
const WIDTH = 960
/**
 * Also sizes the panel: 232 high around y 156, it reaches from 40 to 272 and overlaps the bar's
 * upper edge by 12.
 */
const ROW = 104
/**
 * The order of the tabs on the bar.
 */
const places = ['全部', '冰柜', '碗柜', '木桶', '书桌', '书架', '椅子', '灯具', '花草', '挂钟']

/** Places, and above them camp and job while it is unfolded. */
const filterOf = (placeWidth: number) =>
  prefab(FurFilter, view => (
    <Area width={WIDTH} height={ROW}>
      <Row width={WIDTH} height={ROW} gap={16} align="center">
        <Choices ref={view.tabType} tab={FurTab} choices={places.map(children => ({ children }))} width={placeWidth} />
        <Button kind="quiet" size="small" width={156} node={view.up}>
          筛选
        </Button>
      </Row>
      <Area node={view.fold} width={WIDTH} height={2 * ROW + 24} y={ROW + 52} add={[skin('panel')]}>
        <Column align="center">
          <Row gap={16}>
            <Choices ref={view.tabCamp} choices={campChoices} width={104} />
            <Button kind="quiet" size="small" width={132} node={view.down}>
              收起
            </Button>
          </Row>
          <Choices ref={view.tabJob} choices={jobChoices} width={128} />
        </Column>
      </Area>
    </Area>
  ))

/** A few places of a region, or all of them. */
const [few, all] = [filterOf(150), filterOf(70)]

/**
 * `wide` is for showing all ten places: at 150 each they would need 1500.
 */
export const FurFilterBar = ({ wide, ...place }: Omit<CellProps<FurFilter>, 'of'> & { wide?: boolean }) => (
  <Cell of={wide ? all : few} {...place} />
)
