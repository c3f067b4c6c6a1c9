/** Swaps the characters in pairs, all but the last ones; doing it twice gives the text back. */
function swapPairs(text: string): string {
  const end = text.length - (text.length % 2 ? 5 : 6)
  let swapped = ''
  for (let i = 0; i < end; i += 2) swapped += text[i + 1]! + text[i]!
  return swapped + text.slice(Math.max(0, end))
}

/** Each 16-bit unit by itself, so that a character beyond the basic plane takes six bytes. */
function toBytes(text: string): string {
  const bytes: string[] = []
  for (let i = 0; i < text.length; i++) {
    const u = text.charCodeAt(i)
    if (u < 0x80) bytes.push(String.fromCharCode(u))
    else if (u < 0x800) bytes.push(String.fromCharCode((u >> 6) | 0xc0, (u & 0x3f) | 0x80))
    else bytes.push(String.fromCharCode((u >> 12) | 0xe0, ((u >> 6) & 0x3f) | 0x80, (u & 0x3f) | 0x80))
  }
  return bytes.join('')
}

function fromBytes(bytes: string): string {
  const units: string[] = []
  let at = 0
  const next = () => bytes.charCodeAt(at++) & 0x3f
  while (at < bytes.length) {
    const b = bytes.charCodeAt(at++)
    if (b < 0x80) units.push(String.fromCharCode(b))
    else if (b >= 0xc0 && b < 0xe0) units.push(String.fromCharCode(((b & 0x1f) << 6) | next()))
    else units.push(String.fromCharCode(((b & 0x0f) << 12) | (next() << 6) | next()))
  }
  return units.join('')
}

export function scramble(text: string): string {
  return swapPairs(btoa(toBytes(text.replaceAll('\r\n', '\n'))))
}

export function unscramble(text: string): string {
  return fromBytes(atob(swapPairs(text).replace(/[^A-Za-z0-9+/=]/g, '')))
}
