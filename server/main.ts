/*
 * Starts the server for this folder and prints its address.
 */
import { startHere } from './here'

const { address } = await startHere()
console.log(`game server: ${address}`)
