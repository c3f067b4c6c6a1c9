import { startServer } from './server'

const server = await startServer({ port: Number(process.env.PORT) || 0 })
console.log(`game server: ${server.address}`)
