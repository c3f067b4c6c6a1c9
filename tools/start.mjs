import { installAndRun } from './install.mjs'

// Old versions know no await here, and must come as far as hearing what is needed.
void installAndRun('start.ts')
