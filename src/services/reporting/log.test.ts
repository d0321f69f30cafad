import { logFile as file } from '@/platform/files/logFile';
import { crashReporter } from '@/platform/reporting/crashReporter';
import { RestError } from '../rest/restError';
import { notify } from './crashReporter';
import { logFile } from './log';

const TOKEN = 'eyJhbGciOiJIUzI1NiJ9.eyJleHAiOjF9.c2ln-_bmF0dXJl';

test.each([
  [`Bearer ${TOKEN} sent`, 'Bearer [token] sent'],
  ['{"refresh_token": "a b=","id":1}', '{"refresh_token": "[token]","id":1}'],
  [JSON.stringify({ reply: '{"token":"secret"}' }), JSON.stringify({ reply: '{"token":"[token]"}' })],
  ['clock-in of shift 7', 'clock-in of shift 7'],
])('the log holds no token: %s', async (text, kept) => {
  const append = jest.spyOn(file, 'append').mockResolvedValue();
  await logFile(text);
  expect(append).toHaveBeenLastCalledWith(kept);
});

test('a crash report holds no words of the service', () => {
  const report = jest.spyOn(crashReporter, 'notify').mockReturnValue();
  notify(new RestError('An Nguyen has no shift', { error_code: 5 }));
  notify('a text');
  notify(5);
  expect(report.mock.calls).toEqual([[new Error('Refused with error_code 5')], [new Error('a text')]]);
});
