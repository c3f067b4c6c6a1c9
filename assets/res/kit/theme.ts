/** How the whole game looks: every colour, radius and text style, and the frames that windows are made of. */

export const palette = {
  cream: '#fff6e4',
  creamDeep: '#fbe6c4',
  wood: '#b8723c',
  woodDeep: '#7a4222',
  ink: '#5a3620',
  inkSoft: '#96714f',
  inkFaint: '#bfa285',
  white: '#ffffff',
  main: '#ff9a2b',
  mainDeep: '#e8640c',
  good: '#4ea72e',
  bad: '#dc4434',
  link: '#2f86c9',
  shade: '#2b1609',
} as const

/** By quality: 0 plain, 1 green, 2 blue, 3 purple, 4 orange, 5 red, 6 gold, 7 rose, 8 sky. */
export const qualityColors = [
  '#b3a290',
  '#62b83f',
  '#3f9fe6',
  '#a865e6',
  '#ff9a1f',
  '#ee4b3c',
  '#eebb2c',
  '#f0639e',
  '#25bdc4',
] as const

/** By camp; place 0 is nobody's. */
export const campColors = ['#a99883', '#3f9fe6', '#f0603a', '#55b043', '#c98a3c', '#f2b825', '#8a5fd0'] as const

export const campNames = ['', '水', '火', '木', '土', '光', '暗'] as const

export const fonts = { text: 'font/NotoSansCJKsc-Medium', title: 'font/NotoSerifCJKsc-Bold' } as const

export interface TextStyle {
  font: string
  size: number
  color: string
  outline?: { color: string; width: number }
}

export const textStyles = {
  title: { font: fonts.title, size: 42, color: palette.white, outline: { color: '#8a3d10', width: 4 } },
  heading: { font: fonts.title, size: 34, color: palette.ink },
  /** A number that matters. */
  number: { font: fonts.text, size: 38, color: palette.mainDeep },
  body: { font: fonts.text, size: 30, color: palette.ink },
  note: { font: fonts.text, size: 26, color: palette.inkSoft },
  small: { font: fonts.text, size: 22, color: palette.inkSoft },
  /** Where nothing is written yet. */
  faint: { font: fonts.text, size: 30, color: palette.inkFaint },
  good: { font: fonts.text, size: 30, color: palette.good },
  bad: { font: fonts.text, size: 30, color: palette.bad },
  button: { font: fonts.text, size: 32, color: palette.white, outline: { color: '#a34708', width: 3 } },
  buttonQuiet: { font: fonts.text, size: 32, color: palette.woodDeep },
  buttonDanger: { font: fonts.text, size: 32, color: palette.white, outline: { color: '#8f2017', width: 3 } },
  count: { font: fonts.text, size: 26, color: palette.white, outline: { color: '#4a2a16', width: 3 } },
  onDark: { font: fonts.text, size: 28, color: '#fff3dc' },
} as const satisfies Record<string, TextStyle>

/**
 * The frames of the kit, by what they are for. All are nine-part pictures that stretch, unless marked "fixed".
 * A frame's soft shadow lies inside its picture: about 6 units at the sides and 8 below.
 */
export const frames = {
  /** Plain white square, to be coloured by its node. */
  white: 'img/base/atlas/纯白',
  /** White with round corners, to be coloured by its node. */
  whiteRound: 'img/kit/atlas/white_round',
  /** White, a corner up, to be coloured by its node; fixed. */
  hexagon: 'img/kit/atlas/hexagon',
  /** Soft dark edge, for what floats. */
  shadow: 'img/kit/atlas/shadow',
  /** Round soft spot, fixed. */
  glow: 'img/kit/atlas/glow',

  popup: 'img/kit/atlas/popup',
  /** Hangs over the upper edge of a popup; 92 high, at least 300 wide. */
  ribbon: 'img/kit/atlas/ribbon',
  panel: 'img/kit/atlas/panel',
  /** A sunk field within a panel, for lists. */
  list: 'img/kit/atlas/list',
  /** One row of a list. */
  row: 'img/kit/atlas/row',
  rowOn: 'img/kit/atlas/row_on',
  /** A strip behind a heading, fading out to both sides. */
  heading: 'img/kit/atlas/heading',
  /** A fine line between two things. */
  line: 'img/kit/atlas/line',
  /** Dark, see-through: for texts on pictures. */
  veil: 'img/kit/atlas/veil',
  bubble: 'img/kit/atlas/bubble',
  /** The little arrow under a bubble, fixed. */
  bubbleTip: 'img/kit/atlas/bubble_tip',
  toast: 'img/kit/atlas/toast',

  topBar: 'img/kit/atlas/top_bar',
  bottomBar: 'img/kit/atlas/bottom_bar',
  /** The pill behind a currency's amount. */
  currency: 'img/kit/atlas/currency',

  button: 'img/kit/atlas/button',
  buttonQuiet: 'img/kit/atlas/button_quiet',
  buttonDanger: 'img/kit/atlas/button_danger',
  buttonOff: 'img/kit/atlas/button_off',
  /** Round buttons and their marks are fixed, 92 x 96. */
  round: 'img/kit/atlas/round',
  roundQuiet: 'img/kit/atlas/round_quiet',
  close: 'img/kit/atlas/close',
  back: 'img/kit/atlas/back',
  help: 'img/kit/atlas/help',
  plus: 'img/kit/atlas/plus',
  minus: 'img/kit/atlas/minus',
  arrow: 'img/kit/atlas/arrow',
  search: 'img/kit/atlas/search',
  settings: 'img/kit/atlas/settings',

  tabOn: 'img/kit/atlas/tab_on',
  tabOff: 'img/kit/atlas/tab_off',
  /** Tabs along the foot of a screen. */
  navOn: 'img/kit/atlas/nav_on',
  navOff: 'img/kit/atlas/nav_off',

  input: 'img/kit/atlas/input',
  checkOn: 'img/kit/atlas/check_on',
  checkOff: 'img/kit/atlas/check_off',
  tick: 'img/kit/atlas/tick',
  sliderTrack: 'img/kit/atlas/slider_track',
  sliderFill: 'img/kit/atlas/slider_fill',
  sliderKnob: 'img/kit/atlas/slider_knob',

  track: 'img/kit/atlas/track',
  fill: 'img/kit/atlas/fill',
  fillGreen: 'img/kit/atlas/fill_green',
  chest: 'img/kit/atlas/chest',
  chestReady: 'img/kit/atlas/chest_ready',
  chestOpen: 'img/kit/atlas/chest_open',

  redDot: 'img/kit/atlas/red_dot',
  badgeNew: 'img/kit/atlas/badge',
  slot: 'img/kit/atlas/slot',
  lock: 'img/base/atlas/suo',
  clock: 'img/base/atlas/item_time',
  starOn: 'img/kit/atlas/star_on',
  starOff: 'img/kit/atlas/star_off',
  /** A friendly picture for an empty list, fixed. */
  empty: 'img/kit/empty',
  /** Background of a full-screen window, 1080 x 2400. */
  screen: 'img/kit/screen',
} as const
