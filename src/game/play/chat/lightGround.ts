import { ColorType } from '#game/base/util/def/Type'

/** Chat texts are coloured for dark grounds; the same colours, dark enough for a bubble. */
const darker: Readonly<Record<string, string>> = {
  [ColorType.TextQ0]: '#8d7f70',
  [ColorType.TextQ1]: '#3f8f2f',
  [ColorType.TextQ2]: '#2f7fc9',
  [ColorType.TextQ3]: '#9150d0',
  [ColorType.TextQ4]: '#d0700a',
  [ColorType.TextQ5]: '#d63c2e',
  [ColorType.TextQ6]: '#a87c08',
}

export const onLightGround = (text: string): string =>
  text.replace(/<color=(#\w{6})>/g, (tag, color: string) => (darker[color] ? `<color=${darker[color]}>` : tag))
