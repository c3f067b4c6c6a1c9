/*
 * Shows the gear that a box holds by job and camp, and asks the server to open it with what the
 * player chose. Opening sets the job tabs, then the camp tabs, then the cells; a later change of
 * either tab runs updateDown again. The selected tabs are where job and camp are read from, while
 * tpl holds the chosen piece. With isLook the same window shows the pieces without a button to
 * claim them.
 */
import type { Label, Node } from '#engine'
import type { PropData } from '#game/base/data/bag/items'
import type { EquipBoxRow } from '#game/base/data/bag/rows'
import type { EquipRow } from '#game/base/data/rows/items'
import { MsgSrvBag } from '#game/base/msg/MsgDef'
import { BoxType, campsOf, jobsOf, piecesOf } from '#game/base/rules/boxes'
import { TplType } from '#game/base/tpl/TplType'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import type { Tab } from '#game/base/ui/comp/Tab'
import { UIEventType } from '#game/base/ui/UIDef'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { GuideNodeComp } from '#game/play/guide/GuideNodeComp'
import { questionFor } from './boxQuestion'
import type { PropEquiptZxCell } from './PropEquiptZxCell'

interface PropEquiptZxParam {
  propData: PropData
  /** Only shows what the box holds. */
  isLook?: boolean
}

const NOTHING_CHOSEN = 700431

export class PropEquiptZxView extends UIView<PropEquiptZxParam> {
  labTitle!: Label
  jobs!: Tab
  campBox!: Node
  labCamp!: Label
  camps!: Tab
  /** Lies over camps that are left to chance. */
  campLock!: Node
  cells!: PropEquiptZxCell[]
  labTxt!: Label
  btnGet!: ScaleBtn
  private prop!: PropData
  private box!: EquipBoxRow
  private isLook = false
  private pieces: EquipRow[] = []
  /** The chosen piece. It goes whenever other pieces are shown, so that it always fits the job. */
  private tpl: EquipRow | null = null

  override getActions(): ClickActions {
    return [[this.btnGet, () => this.confirm()]]
  }

  override onInit(): void {
    this.jobs.getCell(1)!.node.addComponent(GuideNodeComp, { guideKey: 'xz_fashi' })
    this.jobs.node.on(UIEventType.UISelectChange, this.updateDown, this)
    this.camps.node.on(UIEventType.UISelectChange, this.updateDown, this)
  }

  override onOpen({ propData, isLook = false }: PropEquiptZxParam): void {
    const box = Game.tpl.getInfo(TplType.EquipBox, propData.tid)
    if (!box) return
    this.prop = propData
    this.box = box
    this.isLook = isLook
    this.labTitle.string = LangTool.getStr(propData.name)
    this.labTxt.string = LangTool.getStr(box.txt)
    this.btnGet.node.active = !isLook
    this.updateTop()
    this.updateContent()
    // Runs last, because it reads the job and camp from the tabs that the two calls before it
    // select.
    this.updateDown()
  }

  private updateTop(): void {
    this.jobs.superSelect(showOnly(this.jobs, jobsOf(this.box)))
  }

  private updateContent(): void {
    const { camps, free, chosen } = campsOf(this.box)
    this.campBox.active = camps.length > 0
    this.labCamp.string = chosen ? '【自选印记】' : '【随机印记】'
    const first = showOnly(this.camps, camps)
    // Index -1 selects no tab, so camp reads 0, which stands for no mark.
    this.camps.superSelect(chosen ? first : -1)
    this.campLock.active = !free
  }

  private get job(): number {
    // Tabs count from 0 and jobs from 1: the tab at index 2 is job 3.
    return this.jobs.selectIndex + 1
  }

  private get camp(): number {
    return this.camps.selectIndex + 1
  }

  private updateDown(): void {
    const { box, camp, isLook } = this
    // A change of camp drops the chosen piece too, since both tabs lead here and the cells lose
    // their selection below.
    this.tpl = null
    // No more pieces are kept than there are cells to show them; the question in confirm gets this
    // same shortened list.
    this.pieces = piecesOf(Game.tpl, box, this.job).slice(0, this.cells.length)
    const selectDown = (cell: PropEquiptZxCell) => this.selectDown(cell)
    for (const [i, cell] of this.cells.entries()) {
      const tpl = this.pieces[i]
      cell.node.active = !!tpl
      cell.select = false
      if (tpl) cell.data = { tpl, type: box.type, camp, isLook, selectDown }
    }
  }

  private selectDown(chosen: PropEquiptZxCell): void {
    // Goes through all the cells, so the one chosen before is cleared in the same pass.
    for (const cell of this.cells) cell.select = cell === chosen
    this.tpl = chosen.data.tpl
  }

  private confirm(): void {
    const { box, job, camp, pieces, tpl: piece } = this
    // Other types of box need no piece, so they go straight to the question.
    if (box.type === BoxType.OnePiece && !piece) {
      Game.play.notice.showToast({ text: LangTool.getStr(NOTHING_CHOSEN) })
      return
    }
    // Spreading false adds nothing, so a field that does not apply is absent from the request.
    // With job 2, camp 3 and a piece of type 4, a OnePiece box sends job 2, pos 4 and campMark 3;
    // a Random box sends job 2 alone beside its tid.
    const body = {
      tid: this.prop.tid,
      job,
      ...(box.type === BoxType.OnePiece && { pos: piece!.type }),
      ...(box.type !== BoxType.Random && camp > 0 && { campMark: camp }),
    }
    Game.play.notice.showMsgBox({
      text: questionFor({ box, job, camp, pieces, piece }),
      type: 1,
      yesCallback: () => {
        this.emitClose()
        Game.msg.sendSrv(MsgSrvBag.PropEquipZxReq, body)
      },
    })
  }
}

/** Shows the tabs of these numbers, counted from 1, and answers the first one's index. */
function showOnly(tab: Tab, numbers: readonly number[]): number {
  const indexes = tab.cells.map((_, i) => i)
  for (const i of indexes) tab.activeCell(i, numbers.includes(i + 1))
  // With numbers 2 and 4, the tabs at indexes 1 and 3 show and the answer is 1. With no numbers,
  // all tabs are hidden and the answer is -1.
  return indexes.find(i => numbers.includes(i + 1)) ?? -1
}
