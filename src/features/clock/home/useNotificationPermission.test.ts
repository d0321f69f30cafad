import { act, renderHook, waitFor } from '@testing-library/react-native';
import { getShown } from '@/platform/navigation';
import { permissions } from '@/platform/permissions';
import { gotoRoute } from '@/services/navigation';
import { useStandIn } from '../../../../tests/standIn';
import { openedScreen, registerBlank, shownScreens, startApp } from '../../../../tests/startApp';
import { useNotificationPermission } from './useNotificationPermission';

useStandIn();

test('who has skipped the question about notifications isn’t asked each morning', async () => {
  registerBlank('INTRO', 'PERMISSION_ASKING');
  await startApp();
  await waitFor(() => expect(getShown().entries).toHaveLength(1));
  const check = jest.spyOn(permissions, 'checkNotifications').mockResolvedValue('denied');
  renderHook(useNotificationPermission);
  await waitFor(() => expect(openedScreen().name).toBe('PERMISSION_ASKING'));
  act(() => (openedScreen().props as { onSkip(): void }).onSkip());
  renderHook(useNotificationPermission);
  await waitFor(() => expect(check).toHaveBeenCalledTimes(2));
  await new Promise(resolve => setTimeout(resolve, 50));
  expect(openedScreen().name).toBe('INTRO');
});

test('the answer closes the question, and not the form that has opened above it', async () => {
  registerBlank('INTRO', 'PERMISSION_ASKING', 'UPDATE_COMPANY_INFO');
  await startApp();
  await waitFor(() => expect(getShown().entries).toHaveLength(1));
  jest.spyOn(permissions, 'checkNotifications').mockResolvedValue('denied');
  renderHook(useNotificationPermission);
  await waitFor(() => expect(openedScreen().name).toBe('PERMISSION_ASKING'));
  const { onFinish } = openedScreen().props as { onFinish(): void };
  act(() => gotoRoute('UPDATE_COMPANY_INFO'));
  act(onFinish);
  expect(shownScreens()).toEqual(['INTRO', 'UPDATE_COMPANY_INFO']);
});
