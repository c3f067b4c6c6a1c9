import { host } from '#engine'

function decode(text: string): string {
  try {
    return decodeURIComponent(text)
  } catch {
    return text
  }
}

/** What stands before the first "?" of an address, scheme included. */
const webAddress = /^[a-z][a-z0-9+.-]*:\/\/[^?]*\??/i

export const UrlTool = {
  /** A query parameter, decoded; without an address that of the page. */
  getQueryString(name: string, url?: string): string | null {
    const query = (url ?? host.pageAddress.replace(/#.*$/, '')).replace(webAddress, '').replace(/^\?/, '')
    const pair = query.split('&').find(part => part.startsWith(`${name}=`))
    return pair === undefined ? null : decode(pair.slice(name.length + 1))
  },

  setQueryString(url: string, name: string, value: string): string {
    const at = url.indexOf('?')
    const added = `${name}=${value}`
    if (at < 0) return `${url}?${added}`
    const parts = url.slice(at + 1).split('&')
    const old = parts.findIndex(part => part.startsWith(`${name}=`))
    if (old < 0) return `${url}&${added}`
    parts[old] = added
    return `${url.slice(0, at)}?${parts.join('&')}`
  },

  /** Puts another address before the query. */
  replaceLink(url: string, prefix: string): string {
    return url.replace(webAddress, () => `${prefix}?`).replace('&?', '?')
  },

  /** The text after "/name_" in an address. */
  getRouteArgs(name: string, url = host.pageAddress): string | null {
    const mark = `/${name}_`
    const at = url.indexOf(mark)
    return at < 0 ? null : decode(url.slice(at + mark.length).split(/[/?$]/)[0]!)
  },

  getQueryObj(url: string): Record<string, string | undefined> {
    const query = url.replace(webAddress, '')
    return Object.fromEntries(query.split('&').map(pair => pair.split('=', 2) as [string, string | undefined]))
  },
}
