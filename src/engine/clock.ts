/** The one place where the client reads the device time, in milliseconds. A test replaces `now`. */
export const clock = {
  now: (): number => Date.now(),
}
