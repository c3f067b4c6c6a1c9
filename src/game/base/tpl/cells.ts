import type { TplCell } from './rows'

/** Whether an optional cell says something: an empty one, 0 and "0" don't. */
export const isSet = (cell: TplCell | undefined): boolean => !!cell && cell !== '0'
