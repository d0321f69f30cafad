import { getShown, navigation } from '@/platform/navigation';
import { RestError } from '../rest/restError';
import { tellFailure } from './failures';
import { showFailure } from './serviceAlerts';

test('who may have sent something is told so, also while an alert says to try again', () => {
  void showFailure({ content: 'Please try again.' });
  tellFailure(new Error('Request timed out'));
  expect(getShown().overlays).toMatchObject([
    { props: { content: 'Please try again.' } },
    { props: { content: expect.stringContaining('check before you try again') } },
  ]);
  navigation.back();
  navigation.back();
  expect(getShown().overlays).toEqual([]);
});

test('who comes too late for a record reads that it is gone, and not to try again', () => {
  tellFailure(
    new RestError('Not found', { response: { status: 404, statusText: '', text: async () => '' } }),
  );
  expect(getShown().overlays).toMatchObject([{ props: { content: 'This is no longer there.' } }]);
  navigation.back();
});
