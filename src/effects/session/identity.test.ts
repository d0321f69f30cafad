import { waitFor } from '@testing-library/react-native';
import { analytics } from '@/platform/reporting/analytics';
import { useStandIn } from '../../../tests/standIn';
import { registerBlank, startApp } from '../../../tests/startApp';

jest.mock('@/platform/reporting/analytics', () => {
  const names = ['start', 'track', 'time', 'identify', 'registerOnce', 'reset', 'setUserProperty'];
  return { analytics: Object.fromEntries(names.map(name => [name, jest.fn()])) };
});

const service = useStandIn();

test('analytics are told who uses the app, and in which role', async () => {
  registerBlank('TAB_INOUT_SHIFT', 'TAB_ACCOUNT');
  await startApp({ api_token: service.tokens('manager').api_token });
  await waitFor(() => expect(analytics.identify).toHaveBeenCalledWith('5002'));
  expect(analytics.registerOnce).toHaveBeenCalledWith({ Role: 'MANAGER' });
  expect(jest.mocked(analytics.setUserProperty).mock.calls).toEqual([['MANAGER', '1']]);
});
