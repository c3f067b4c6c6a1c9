import { createHash, randomBytes, scryptSync, timingSafeEqual } from 'node:crypto'
import type { Saves } from './saves'

interface Account {
  name: string
  salt: string
  hash: string
  /** Digests of the tokens of its last logins. */
  tokens: string[]
}

/** Devices that stay logged in at a time. */
const MOST_TOKENS = 5

const digest = (token: string) => createHash('sha256').update(token).digest('hex')
const hashOf = (password: string, salt: string) => scryptSync(password, Buffer.from(salt, 'hex'), 32)

/** The name is the player's own text and no file name. */
const fileOf = (name: string) => `account-${digest(name).slice(0, 32)}`

const isAccount = ({ name, salt, hash, tokens }: Account, file: string): boolean =>
  [name, salt, hash].every(text => typeof text === 'string') && Array.isArray(tokens) && file === fileOf(name)

/** Who may play. Passwords are kept salted and hashed. */
export class Accounts {
  private readonly byName = new Map<string, Account>()

  constructor(private readonly saves: Saves) {
    for (const account of saves.readAll('account-', isAccount)) this.byName.set(account.name, account)
  }

  /** Answers a token, or null when the password is another one. A new name becomes a new account. */
  login(name: string, password: string): string | null {
    let account = this.byName.get(name)
    if (account) {
      if (!timingSafeEqual(hashOf(password, account.salt), Buffer.from(account.hash, 'hex'))) return null
    } else {
      const salt = randomBytes(16).toString('hex')
      account = { name, salt, hash: hashOf(password, salt).toString('hex'), tokens: [] }
      this.byName.set(name, account)
    }
    const token = randomBytes(24).toString('hex')
    account.tokens = [digest(token), ...account.tokens].slice(0, MOST_TOKENS)
    this.saves.write(fileOf(name), account)
    return token
  }

  /** The account that a token belongs to. */
  owner(token: string): string | null {
    const known = digest(token)
    for (const { name, tokens } of this.byName.values()) if (tokens.includes(known)) return name
    return null
  }
}
