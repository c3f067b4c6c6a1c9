/*
 * Plays the lines of one stage and timing one by one, then closes and runs the request's callback.
 * Opening fills a queue, playSingle takes the next line from its front and show lays it out. A
 * touch moves the queue on, and so does a timer after each fully written line while auto play is
 * on. An empty queue or a confirmed skip leads to finish.
 */
import type { Label, Node } from '#engine'
import type { ScenarioRow } from '#game/base/data/zhuXian/rows'
import { MsgCliZhuXian } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { LablePop } from '#game/base/ui/comp/LablePop'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import type { SpineEffect } from '#game/base/ui/comp/SpineEffect'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { FuncId } from '#game/base/util/def/FuncId'
import type { Handler } from '#game/base/util/Handler'
import { MusicTool } from '#game/base/util/MusicTool'
import { TimerTool } from '#game/base/util/TimerTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { PositionTool } from '../../position/PositionTool'
import { leaderModel } from './leaderModel'
import type { DialogueRequest } from './request'
import { isSameFigure, Speaker } from './Speaker'

const MUSIC_KEY = 'zhuxian/Scenario'
const ADVANCE_MS = 1000
const INK = '#62646e'
const PALE_INK = '#d4d5de'
/** The name stands on the speaker's side. */
const NAME_X = 326

/** How a line stands there. */
const Mode = { Left: 1, Right: 2, NoFigure: 3, Story: 4 } as const

/**
 * A direct of 1 or 2 decides alone. Otherwise fullImg goes before aside, so a line with both has
 * no figure but keeps its name plate, one with only aside is told as story, and one with neither
 * stands left.
 */
function modeOf({ aside, fullImg, direct }: ScenarioRow): number {
  if (direct === Mode.Left || direct === Mode.Right) return direct
  return fullImg ? Mode.NoFigure : aside ? Mode.Story : Mode.Left
}

/** People talk, one line after the other. */
export class ScenarioView extends UIView<DialogueRequest> {
  imgBg!: NativeImg
  picture!: NativeImg
  model!: SpineEffect
  textBox!: Node
  bubble!: NativeImg
  namePlate!: Node
  labName!: Label
  labText!: LablePop
  btnAuto!: Node
  /** Shows that the lines go on by themselves. */
  autoOn!: Node
  btnSkip!: Node
  private lines: ScenarioRow[] = []
  private line: ScenarioRow | null = null
  private callback: Handler | null = null
  private speaker!: Speaker

  onLoad(): void {
    this.speaker = new Speaker(this.picture, this.model, leaderModel)
  }

  override getHandlers(): MsgHandlers {
    return {
      [MsgCliZhuXian.LabelPlayEnd]: ({ target }) => {
        // The message is not bound to one label, hence the check of the target. Whether autoOn is
        // active is itself the auto play flag.
        if (target === this.labText && this.autoOn.active) TimerTool.once(ADVANCE_MS, this, this.playSingle)
      },
    }
  }

  override onOpen({ task, timing, callback }: DialogueRequest): void {
    // A timer left from an earlier dialogue would take a line out of the new queue.
    this.stopTalk()
    this.callback = callback ?? null
    // Without a former line isSameFigure is false, so the first line hides whatever figure was
    // left.
    this.line = null
    this.lines = Game.tpl.getInfo(TplType.ZhuXianScenario, null, { section: task!, timing })
    this.imgBg.url = `img/battle/bg/${PositionTool.getPositionBg(FuncId.ZhuXian, task!)}`
    this.playSingle()
    const music = Game.tpl.getInfo(TplType.ZhuXianBGM, null, { task: task!, timing })[0]
    if (music) MusicTool.playMusic(MUSIC_KEY, music.bgm)
  }

  /**
   * Closing by another way than finish, as when the socket closes, does not run the callback.
   */
  override onClose(): void {
    this.stopTalk()
    MusicTool.stopMusic(MUSIC_KEY)
  }

  private stopTalk(): void {
    TimerTool.clear(this, this.playSingle)
    this.labText.stopPlay()
  }

  private playSingle(): void {
    const line = this.lines.shift()
    if (line) this.show(line)
    else this.finish()
  }

  /** Whoever waits for the end goes on, once. */
  private finish(): void {
    // The callback is taken out first and run last, since it may open the next dialogue, which
    // sets these fields anew.
    const { callback } = this
    this.callback = null
    this.lines = []
    this.emitClose()
    callback?.run()
  }

  // ---- a line --------------------------------------------------------------------------------------

  private show(line: ScenarioRow): void {
    const mode = modeOf(line)
    const told = mode === Mode.Story
    // Compares with the line before, so this must come before the field is replaced. The same
    // figure in the same place stays visible without a break.
    if (!isSameFigure(this.line, line)) this.speaker.hide()
    this.line = line
    if (mode === Mode.Left || mode === Mode.Right) this.speaker.show(line)
    else this.speaker.leave()
    this.bubble.url = `img/zhuxian/scenario/atlas/${told ? 'wzd2' : 'wzd1'}`
    this.labText.node.color = told ? PALE_INK : INK
    this.namePlate.active = !told
    this.namePlate.x = mode === Mode.Right ? NAME_X : -NAME_X
    this.labName.string = line.main
      ? LangTool.getStr('{s0}:', [Game.data.player.name])
      : LangTool.getStr(line.speakerName ?? '')
    this.labText.startPlay(LangTool.getStr(line.content))
  }

  // ---- the player ----------------------------------------------------------------------------------

  override getActions(): ClickActions {
    return [
      [this.imgBg, () => this.touch()],
      [this.btnAuto, () => this.toggleAuto()],
      [this.btnSkip, () => this.askSkip()],
    ]
  }

  /**
   * One touch does one thing: it brings back a hidden text box, or completes the text being
   * written, or goes on to the next line.
   */
  private touch(): void {
    if (!this.textBox.active) this.textBox.active = true
    else if (this.labText.playing) this.labText.showAll()
    else {
      // A pending auto play timer would otherwise skip past the new line too early.
      TimerTool.clear(this, this.playSingle)
      this.playSingle()
    }
  }

  private toggleAuto(): void {
    this.autoOn.active = !this.autoOn.active
    // A line already written sends no further end message, so auto play would wait forever without
    // this step.
    if (!this.labText.playing) this.touch()
  }

  private askSkip(): void {
    Game.play.notice.showMsgBox({
      text: '是否跳过剧情动画',
      notAgain: '主线剧情跳过',
      yesCallback: () => {
        // The box may be answered after the dialogue has already ended, and finish must not run
        // then.
        if (this.opened) this.finish()
      },
    })
  }
}
