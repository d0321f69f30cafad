import { taskColorByDate } from './taskColorByDate';

const now = new Date(2024, 11, 31, 23, 30);

test.each([
  [{ is_done: 2, deadline: '2024-12-30 08:00:00' }, 'active'],
  [{ is_done: 0, deadline: '2024-12-31 23:29:59' }, 'error'],
  [{ deadline: '2024-12-31 23:59:00' }, 'pending'],
  [{ deadline: '2025-01-01 00:00:00' }, 'neutral80'],
  [{}, 'neutral80'],
])('the task %j is drawn in "%s"', (task, color) => {
  expect(taskColorByDate(task, now)).toBe(color);
});
