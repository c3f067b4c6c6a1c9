/*
 * Tells whether a function id belongs to the single or the team trial.
 */
import { WildTrialType } from '#game/base/data/wild/WildTrialData'

export const isTrial = (funcId: number): boolean => funcId === WildTrialType.One || funcId === WildTrialType.All
