import { type Children, type Fields, type Label, type LayoutNode, type Node, type Sink, Sprite, use } from '#engine'
import { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { ItemTipView } from '#game/play/bag/ItemTipView'
import { Button } from './button'
import { ItemSpot } from './cells'
import { CloseHint } from './hint'
import { Area, Column, type Flow, Row } from './place'
import { ListBox } from './surface'
import { Rich, Text } from './text'
import { Popup, type PopupProps } from './window'

/** The room within a tip. */
export const TIP_WIDTH = 736

export interface ItemTipProps extends Omit<PopupProps, 'width'> {
  /** The layout's own `view`; its class derives from `ItemTipView`. */
  view: Pick<Fields<ItemTipView>, 'ctn' | 'labName' | 'labType' | 'desc' | 'labId' | 'btnGetWay'>
  /** Without a way to the item's sources. */
  noSources?: boolean
  /** Below the name, in place of the kind. */
  head?: Children
  /** For items that speak in figures alone. */
  noDesc?: boolean
}

/**
 * The frame of all windows about one item: icon, name, kind, description; below them the children, the last one as a
 * rule a `TipActions`: `<ItemTip view={view}><TipActions><Button … /></TipActions></ItemTip>`
 */
export const ItemTip = ({ view, noSources, head, noDesc, children, ...popup }: ItemTipProps): LayoutNode => (
  <Popup width={TIP_WIDTH + 112} {...popup}>
    <Row width={TIP_WIDTH} gap={24}>
      <ItemSpot node={view.ctn} />
      <Column width={noSources ? 568 : 372} gap={12} cross="start">
        <Text ref={view.labName} look="heading" width={noSources ? 568 : 372} fit />
        {head ?? <Text ref={view.labType} look="note" />}
      </Column>
      {!noSources && (
        <Button node={view.btnGetWay} kind="quiet" size="small" width={172}>
          查看来源
        </Button>
      )}
    </Row>
    {!noDesc && (
      <ListBox width={TIP_WIDTH} pad={[24, 28, 28, 28]} cross="start">
        <Rich ref={view.desc} width={TIP_WIDTH - 56} />
      </ListBox>
    )}
    {children}
    <Text ref={view.labId} look="small" bottom={16} right={28} />
    <CloseHint />
  </Popup>
)

const HEAD = 196

/** In place of icon and name: both on a ground of the quality's colour, which `showQualityHead` writes. */
export const QualityHead = ({
  view,
}: {
  view: { imgQuality: Sink<NativeImg>; ctn: Sink<Node>; labName: Sink<Label> }
}): LayoutNode => (
  <Area width={TIP_WIDTH} height={HEAD}>
    <Area
      width={TIP_WIDTH}
      height={HEAD}
      add={[use(Sprite, { type: 'sliced', sizeMode: 'custom' }), use(NativeImg, {}, view.imgQuality)]}
    />
    <ItemSpot node={view.ctn} left={26} centerY={0} />
    <Text ref={view.labName} look="title" left={200} centerY={0} width={500} fit />
  </Area>
)

/** The row of buttons at the foot of a tip; hidden ones leave their room to the others. */
export const TipActions = (props: Flow): LayoutNode => <Row gap={24} align="center" {...props} />
