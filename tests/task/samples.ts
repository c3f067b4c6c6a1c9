/**
 * Makes the data for opening the window of a done task.
 */
export default {
  'task/TaskDone': () => ({ index: 0, taskId: 210001 }),
}
