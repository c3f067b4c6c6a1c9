/*
 * Checks how marked-up text becomes lines of styled pieces, and how these are wrapped, measured,
 * copied and touched. `make` builds a component at font size 20 and `show` flattens its `lines`
 * into one string, so a case is simply a pair of source and expected string. A full-width
 * character is 20 wide here, which means five of them fill the width of 100 used for wrapping. The
 * results are read without a frame in between, since layout happens within the call that changes
 * the text.
 */
import { expect, test } from 'vitest'
import { Atlas, cloneNode, escapeRichText, Node, RICH_TEXT_LINK, RichText, SpriteFrame } from '#engine'

/**
 * `fields` can replace the font size but not the text, which is spread last.
 */
const make = (string: string, fields: Partial<RichText> = {}) =>
  new Node().addComponent(RichText, { fontSize: 20, ...fields, string })

/** "text|colour|size|outline|_|handler:param" of each piece, lines joined by "/". */
const show = (text: RichText) =>
  text.lines
    .map(l =>
      l.pieces
        .map(p =>
          [
            p.text ?? `[${p.frame!.path}]`,
            p.color,
            p.size === 20 ? '' : p.size,
            p.outline && `${p.outline.color} ${p.outline.width}`,
            p.underline && '_',
            p.click && `${p.click.handler}:${p.click.param}`,
          ]
            .filter(Boolean)
            .join('|'),
        )
        .join(' + '),
    )
    .join(' / ')

// The rows cover tolerant reading as well as refusal. Spaces, quotes, missing end tags and a stray
// letter after a colour are accepted, and `#fff` is widened to six digits. Unknown or incomplete
// tags stay visible as text. An endless size is held at 1000, while a negative one leaves its tag
// as plain text.
test.each([
  ['<color=#3DDB00>a</c>b', 'a|#3ddb00 + b'],
  ['<color = #615F59>a</color>', 'a|#615f59'],
  ['<color="#ffb04aq">a</c>', 'a|#ffb04a'],
  ['<color=#fff>a', 'a|#ffffff'],
  [
    '<outline color=#1a1a1a  width=3><size=30><color=#ececec>a</c>b</size></outline>c',
    'a|#ececec|30|#1a1a1a 3 + b|30|#1a1a1a 3 + c',
  ],
  ['a<br/>b<br />c<br>d\ne', 'a / b / c / d / e'],
  [`<on click="handler" param="2"><u>a</u></on><u click='go'>b</u>`, 'a|_|handler:2 + b|_|go:'],
  ["<img src='1' height=40 align=top/>x<img src='none' />", '[1]|40 + x'],
  ['  a  <u> b  </u>', '  a   +  b  |_'],
  ['1 < 2 > 0 <3 <b>x</b> <color>y <color=#aabbcc', '1 < 2 > 0 <3 <b>x</b> <color>y <color=#aabbcc'],
  ['</c>a<script src=x>', '</c>a<script src=x>'],
  [`a${escapeRichText('<u>b</u> & &lt;')}<u>c</u>`, 'a<u>b</u> & &lt; + c|_'],
  ['<size=1e999>a</size><size=-4>b', 'a|1000 + <size=-4>b'],
])('%s', (source, shown) => {
  // Holds a single picture, so the tag naming `none` finds nothing and leaves no piece behind.
  const atlas = new Atlas('', '')
  atlas.frames.set('1', Object.assign(new SpriteFrame('1', '1'), { width: 20, height: 20 }))
  expect(show(make(source, { atlas }))).toBe(shown)
})

test('a hostile text costs no more than its length', () => {
  const start = performance.now()
  // Tags that never close, broken at width 0, and below that thousands of nested colours: work
  // that grew with the square of the length would miss the limit of one second.
  make('<a "'.repeat(20_000), { maxWidth: 0 })
  make('<color=#ffffff>'.repeat(5_000))
  expect(performance.now() - start).toBeLessThan(1000)
})

test('wraps, grows with pictures and tells its size within the call; a copy shows the same', () => {
  const text = make('一二三<color=#ff0000>四五六</c>七', { maxWidth: 100, lineHeight: 30 })
  // Five characters fit a line, so the red run is split in two and both parts keep their colour.
  expect(show(text)).toBe('一二三 + 四五|#ff0000 / 六|#ff0000 + 七')
  expect([text.node.width, text.node.height, text.firstLineWidth, text.lineCount]).toEqual([100, 60, 100, 2])
  text.align = 'right'
  // The second line holds two characters, 40 wide. Set to the right of 100 it begins at 60, and
  // its second piece at 80.
  expect(text.lines[1]!.pieces.map(p => p.x)).toEqual([60, 80])
  text.string = '一<size=40>二</size>'
  // The larger character exceeds the font size by 20, and the line grows from 30 to 50 with it.
  expect(text.node.height).toBe(50)
  expect(show(cloneNode(text.node).getComponent(RichText)!)).toBe('一 + 二|40')
  text.string = ''
  // An empty text keeps the height of one line.
  expect(text.node.height).toBe(30)
})

// Five characters would fit, but a comma may not open the second line, so the character before it
// moves down too. An opening mark in fifth place moves down in the same way. A run of nothing but
// closing marks has no such character to take along and is cut at the width.
test.each([
  ['一二三四五，六', '一二三四 / 五，六'],
  ['一二三四《五》六', '一二三四 / 《五》六'],
  // Nothing of another colour is pulled along: the mark stands beyond the edge.
  ['一二三四<color=#ff0000>五</c>。六', '一二三四 + 五|#ff0000 + 。 / 六'],
  ['，'.repeat(7), '，，，，， / ，，'],
])('no line begins with a closing mark or ends with an opening one: %s', (source, shown) => {
  expect(show(make(source, { maxWidth: 100 }))).toBe(shown)
})

test('a touch on a link names its operation and param; beside it nothing happens', () => {
  const text = make('一<on click="handler" param="5">二</on>\n三')
  const heard: unknown[] = []
  // Only the operation and the param are compared; further arguments of the event are left out.
  text.node.on(RICH_TEXT_LINK, (...args: unknown[]) => heard.push(args.slice(0, 2)))
  // 40 x 50, anchored in the middle: the link is the upper right quarter.
  for (const location of [
    { x: 10, y: 10 },
    { x: -10, y: 10 },
    { x: 10, y: -10 },
  ])
    text.node.emit('touchend', { location })
  expect(heard).toEqual([['handler', '5']])
  text.string = 'plain'
  // Without a link the node must give up its touch listener, or plain text would go on catching
  // touches.
  expect(text.node.listeners.has('touchend')).toBe(false)
})
