import { getShown, navigation } from '@/platform/navigation';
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
