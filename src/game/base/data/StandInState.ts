/** State of a feature that isn't built yet: it answers what a player without that feature has. Building the feature replaces the file. */
export class StandInState {
  readonly isDot: boolean = false
}
