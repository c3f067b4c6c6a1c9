/*
 * Registers the mailbox under 860, to open with story stage 3.
 */
import { opens, stage } from '../opening'

opens(860, '邮箱', stage(3), 'envelope_cream')
