/** A language id, or the text itself. */
export type TextCell = string | number
/** Nothing, "0", or entries "kind:tid:count" joined by "#". */
export type ItemsCell = string | number | null
/** Nothing, or entries "type:value" joined by "#". */
export type AttrsCell = string | null
