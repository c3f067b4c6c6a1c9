import { spawnSync } from 'node:child_process'

/** Runs a command and answers whether it went well. */
export function run(command: string, ...args: string[]): boolean {
  return spawnSync(command, args, { stdio: 'inherit' }).status === 0
}

export const runScript = (file: string): boolean => run(process.execPath, '--import', 'tsx', file)

/** Runs the command of an installed package, by the file that it starts with. */
export const runPackage = (file: string, ...args: string[]): boolean =>
  run(process.execPath, `node_modules/${file}`, ...args)
