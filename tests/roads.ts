import { renderHook, waitFor } from '@testing-library/react-native';
import { getShown } from '@/platform/navigation';
import { closeNotice, useNotice } from '@/services/notices';
import type { SystemAlert, SystemConfirm } from '@/services/overlays';
import type { PreLoginShop } from '@/state';
import { useStandIn } from './standIn';
import { openedScreen, registerBlank, startApp } from './startApp';

// The app's own dialogs are all made by `showSystemAlert` and `showSystemConfirm`.
const getDialogs = () =>
  getShown().overlays.map(({ name, props }) => ({ name, ...(props as SystemAlert & SystemConfirm) }));

const getNotice = () => renderHook(useNotice).result.current?.text;

/** For the roads into a session: the screens on them show nothing, and the test does what a person would. */
export function useSignInRoads() {
  const service = useStandIn();
  beforeAll(() =>
    registerBlank(
      'INTRO',
      'INPUT_PHONE_EMAIL',
      'SELECT_SHOP_PRE_LOGIN',
      'SWITCH_VERIFICATION',
      'INPUT_VERIFICATION_CODE',
      'INPUT_OTP_MODAL',
      'MODAL_INPUT_INFO',
      'TAB_INOUT_SHIFT',
      'SPINNER',
      'CUSTOM_ALERT_MODAL',
      'CUSTOM_CONFIRM_MODAL',
    ),
  );
  afterEach(closeNotice);

  return {
    next: service.next,

    async start() {
      const store = await startApp();
      await waitFor(() => expect(openedScreen().name).toBe('INTRO'));
      return store;
    },

    /** Waits for what a person sees in the end: this screen, and these words above it. */
    settle: (screen: string, ...words: readonly unknown[]) =>
      waitFor(() => {
        const dialogs = getDialogs().map(({ name, content }) => (name === 'SPINNER' ? name : content));
        const notice = getNotice();
        expect([openedScreen().name, ...dialogs, ...(notice ? [notice] : [])]).toEqual([screen, ...words]);
      }),

    /** The bodies of all such calls. */
    sent: async (call: string) =>
      (await service.calls())
        .filter(one => one.call === call)
        .map(({ fields }) => Object.fromEntries(fields)),

    /** Presses a button of the dialog on top. */
    press(button: 'onPressOkButton' | 'onPressLeftButton') {
      getDialogs().at(-1)?.[button]?.();
    },

    /** Takes a workplace from the list on the screen. */
    choose(at: number) {
      const { listShop, onSelectShop } = openedScreen().props as {
        listShop: readonly PreLoginShop[];
        onSelectShop: (shop?: PreLoginShop) => void;
      };
      onSelectShop(listShop[at]);
    },
  };
}
