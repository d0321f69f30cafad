import { renderHook, waitFor } from '@testing-library/react-native';
import { listen } from '@/platform/navigation';
import { permissions } from '@/platform/permissions';
import { storage } from '@/platform/storage';
import { registerBlank } from '../../../../tests/startApp';
import { useNotificationPermission } from './useNotificationPermission';

test('who has refused notifications for good is told once what they miss', async () => {
  registerBlank('PERMISSION_ASKING');
  const check = jest.spyOn(permissions, 'checkNotifications').mockResolvedValue('blocked');
  const read = jest.spyOn(storage, 'getItem');
  const opened = jest.fn();
  listen(({ type }) => type === 'command' && opened());
  renderHook(useNotificationPermission);
  await waitFor(() => expect(opened).toHaveBeenCalledTimes(1));
  renderHook(useNotificationPermission);
  await waitFor(() => expect(read).toHaveBeenCalledTimes(2));
  await read.mock.results[1]?.value;
  expect(check).toHaveBeenCalledTimes(2);
  expect(opened).toHaveBeenCalledTimes(1);
});
