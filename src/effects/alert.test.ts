import { getShown, registerLoaded } from '@/platform/navigation';
import type { SystemConfirm } from '@/services/notices/overlays';
import { actions } from '@/state';
import type { AlertRequest } from '@/state/alert';
import { showAlert } from './alert';

beforeAll(() => registerLoaded('CUSTOM_CONFIRM_MODAL', () => null));

function show(request: AlertRequest) {
  showAlert(actions.showModal(request));
  const [shown] = getShown().overlays;
  return { ...(shown?.props as SystemConfirm), goBack: shown?.onBack };
}

test.each([
  ['an OK text', { okButtonText: 'Agree' }, 'Agree', undefined],
  ['a cancel action', { cancelButton: () => {} }, undefined, 'Cancel'],
  ['both', { okButton: () => {}, cancelButtonText: 'No' }, 'OK', 'No'],
  ['no button', { title: 'Saved' }, 'OK', undefined],
])('an alert that names %s can be closed by a button only', (_, request, ok, cancel) => {
  const dialog = show(request);
  expect(dialog).toMatchObject({ leftButtonText: ok, rightButtonText: cancel, goBack: undefined });
  const press = ok ? dialog.onPressLeftButton : dialog.onPressRightButton;
  press?.();
  expect(getShown().overlays).toEqual([]);
});

test('each button runs its own action', () => {
  const done: string[] = [];
  const request = { okButton: () => done.push('ok'), cancelButton: () => done.push('cancel') };
  show(request).onPressRightButton?.();
  show(request).onPressLeftButton?.();
  expect(done).toEqual(['cancel', 'ok']);
});
