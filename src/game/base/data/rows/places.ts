/** What a place brings; `end` is null for all that follow. */
export interface PlaceRow {
  id: number
  begin: number
  end?: number | null
  reward: string
}
