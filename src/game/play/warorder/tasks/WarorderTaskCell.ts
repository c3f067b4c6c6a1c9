/*
 * Gives the pass its own task cell, with all behaviour inherited from TaskCell.
 */
import { TaskCell } from '#game/play/task/TaskCell'

export class WarorderTaskCell extends TaskCell {}
