/*
 * Runs an HTTP server on the loopback address and lets WebSocket clients in on the same port.
 * startServer locks the folder, creates the World and collects the routes that the features offer,
 * then waits until the port is bound. A request goes through serve, which tries the routes in a
 * fixed order; a socket gets a Client from connect, and its frames are decoded and handed to
 * answer with that Client. Both ways share one World and the counters in flow.
 */
import { readFile } from 'node:fs/promises'
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http'
import type { AddressInfo } from 'node:net'
import { type WebSocket, WebSocketServer } from 'ws'
import { answer, collect } from './answer'
import type { Client, Feature, ServiceReply } from './feature'
import { readFrame, writeFrame } from './frames'
import { lockFolder } from './lock'
import { isForUs, isFromUs } from './visitors'
import { World } from './world'

/** Only this machine reaches the server. */
const LOOPBACK = '127.0.0.1'
/**
 * In bytes, 1048576; it limits a request's body and a socket's message alike.
 */
const MAX_BODY = 1 << 20

export interface GameServer {
  port: number
  address: string
  readonly world: World
  /** For tests, which wait until nothing is on its way: what happened so far, and who is connected now. */
  readonly flow: { readonly requests: number; readonly received: number; readonly sent: number; readonly open: number }
  /** Cuts every connection, as a bad network does. */
  dropClients(): void
  /** Sends bytes as they are to every connection. */
  sendRaw(bytes: Uint8Array): void
  stop(): Promise<void>
}

export interface ServerOptions {
  /** 0 takes a free one. */
  port?: number
  now?: () => number
  /** Folder in which accounts and roles outlive the server. */
  saves?: string | null
}

/** The game server and the operator's services on one port. */
export async function startServer({ port = 0, now = Date.now, saves = null }: ServerOptions = {}): Promise<GameServer> {
  // The lock comes first, so that no World is made for a folder that another server holds. Without
  // a folder there is nothing to lock.
  const unlock = saves === null ? () => {} : await lockFolder(saves)
  const world = new World(saves, now)
  const services = collect<NonNullable<Feature['services']>[string]>(feature => feature.services)
  const documents = collect<NonNullable<Feature['documents']>[string]>(feature => feature.documents)
  const pages = collect<string>(feature => feature.pages)
  const files = collect<string>(feature => feature.files)
  const flow = { requests: 0, received: 0, sent: 0, open: 0 }

  async function serve(request: IncomingMessage, response: ServerResponse): Promise<void> {
    flow.requests++
    if (!isForUs(request)) {
      response.writeHead(403).end()
      return
    }
    const { pathname, searchParams } = new URL(request.url ?? '/', 'http://localhost')
    const service = services.get(pathname)
    const page = pages.get(pathname)
    if (page) {
      response.writeHead(200, { 'Content-Type': 'text/html; charset=utf-8' }).end(page)
      return
    }
    const file = files.get(pathname)
    if (file) {
      response.end(await readFile(new URL(`../generated/${file}`, import.meta.url)))
      return
    }
    // Pages and files are answered before this check; documents and services come after it.
    if (!isFromUs(request)) {
      response.writeHead(403).end()
      return
    }
    const cross = { 'Access-Control-Allow-Origin': '*', 'Access-Control-Allow-Headers': 'Content-Type' }
    // The path '/a/b' looks up the documents under '/a/' and asks them for 'b'.
    const name = pathname.lastIndexOf('/') + 1
    const document = documents.get(pathname.slice(0, name))?.(pathname.slice(name), world)
    if (document) {
      response.writeHead(200, { ...cross, 'Content-Type': 'application/json' }).end(JSON.stringify(document))
      return
    }
    if (request.method === 'OPTIONS' || !service) {
      response.writeHead(service ? 204 : 404, cross).end()
      return
    }
    const body = await readBody(request)
    // The port asked for may be 0, so the address is built from the one that the system gave.
    const place = `${LOOPBACK}:${bound()}`
    const details = { query: searchParams, body, socketUri: `ws://${place}`, address: `http://${place}`, world }
    const reply: ServiceReply = service(details)
    response.writeHead(200, { ...cross, 'Content-Type': 'application/json' }).end(JSON.stringify(reply))
  }

  const web = createServer((request, response) => {
    // Whatever serve throws, such as for a body that is too long, ends here: the connection is cut
    // without a status.
    serve(request, response).catch(error => {
      console.error(request.url?.split('?')[0], error)
      response.destroy()
    })
  })
  const sockets = new WebSocketServer({
    server: web,
    maxPayload: MAX_BODY,
    verifyClient: ({ req }: { req: IncomingMessage }) => isForUs(req) && isFromUs(req),
  })
  const bound = () => (web.address() as AddressInfo).port

  sockets.on('connection', socket => {
    flow.open++
    socket.on('close', () => flow.open--)
    const client = connect(socket, world, () => flow.sent++)
    socket.on('error', error => console.error('socket', error.message))
    socket.on('close', () => world.left(client))
    socket.on('message', data => {
      flow.received++
      try {
        const { msg, srvId, body } = readFrame(data as Buffer)
        // Goes before answer, so that the handler finds the srvId of its own frame in the client.
        client.srvId = srvId
        answer(client, msg, body)
      } catch (error) {
        console.error('frame', error)
      }
    })
  })

  await new Promise<void>((resolve, reject) => {
    // It passes on what the web server meets.
    sockets.once('error', reject)
    web.listen(port, LOOPBACK, resolve)
  }).catch(error => {
    // Gives the folder back, so that the caller can try again: start in here.ts does so when its
    // usual port is taken, and a lock still held would end that second try with FolderInUse.
    world.close()
    unlock()
    throw error
  })

  return {
    world,
    port: bound(),
    address: `http://${LOOPBACK}:${bound()}`,
    flow,
    dropClients: () => {
      for (const socket of sockets.clients) socket.terminate()
    },
    sendRaw: bytes => {
      for (const socket of sockets.clients) {
        flow.sent++
        socket.send(bytes)
      }
    },
    // The world closes while the folder is still locked, so that no other server takes it in
    // between. The sockets are terminated separately because closeAllConnections leaves upgraded
    // ones alone, and web.close calls back only when no connection is left.
    stop: () => {
      for (const socket of sockets.clients) socket.terminate()
      sockets.close()
      world.close()
      web.closeAllConnections()
      unlock()
      return new Promise(resolve => web.close(() => resolve()))
    },
  }
}

function connect(socket: WebSocket, world: World, sending: () => void): Client {
  return {
    role: null,
    account: null,
    srvId: 0,
    playing: false,
    world,
    now: world.now,
    send: (msg, body) => {
      if (socket.readyState === socket.OPEN) sending()
      socket.send(writeFrame(msg, body))
    },
    close: () => socket.close(),
  }
}

async function readBody(request: IncomingMessage): Promise<string> {
  const parts: Buffer[] = []
  let size = 0
  for await (const part of request) {
    size += (part as Buffer).length
    if (size > MAX_BODY) throw new Error('the request is too long')
    parts.push(part as Buffer)
  }
  // Decoded only when whole, since a chunk may end in the middle of a character.
  return Buffer.concat(parts).toString()
}
