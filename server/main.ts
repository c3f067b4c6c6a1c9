import { startServer } from './server'

const server = await startServer({ port: Number(process.env.PORT) || 0, saves: '.saves' })
server.world.saveAtEnd()
console.log(`game server: ${server.address}`)
