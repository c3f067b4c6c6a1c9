/** A text's colour, and that of its outline. */
type Ink = readonly [color: string, outline: string]

/** How the head of each room is written, in the order of the camps. */
export const looks: readonly { name: Ink; caption: Ink; entry: Ink }[] = [
  { name: ['#ffffff', '#002fb2'], caption: ['#9cfffe', '#2c3a82'], entry: ['#ffffff', '#2c3a82'] },
  { name: ['#ffffff', '#b20100'], caption: ['#ffdeb4', '#5c3020'], entry: ['#ffffff', '#5c2020'] },
  { name: ['#ffffff', '#008a1e'], caption: ['#8dffc3', '#0d4d27'], entry: ['#fefefe', '#0d4d27'] },
  { name: ['#ffffff', '#984b18'], caption: ['#ffd8bc', '#5b3c1b'], entry: ['#ffffff', '#5b3c1b'] },
  { name: ['#ffffff', '#d68800'], caption: ['#ffe4b9', '#704e16'], entry: ['#ffffff', '#704e16'] },
  { name: ['#ffffff', '#6200b2'], caption: ['#efbfff', '#482b6a'], entry: ['#ffffff', '#482ba6'] },
]
