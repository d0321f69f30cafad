import { renderHook, waitFor } from '@testing-library/react-native';
import { getShown } from '@/platform/navigation';
import { closeNotice, useNotice } from '@/services/notices';
import type { SystemAlert, SystemConfirm } from '@/services/notices/overlays';
import type { PreLoginShop } from '@/state';
import { useStandIn } from './standIn';
import { openedScreen, registerBlank, startApp } from './startApp';

// All dialogs here are made by `showSystemAlert` and `showSystemConfirm`, so they have these props.
const getDialogs = () =>
  getShown().overlays.map(({ name, props }) => ({ name, ...(props as SystemAlert & SystemConfirm) }));

const getNotice = () => renderHook(useNotice).result.current?.text;

/** For tests of signing in and up. The screens are blank, and the test does what a user would do on them. */
export function useSignInSteps() {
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

    /** Waits for what the user sees in the end: this screen, and dialogs or notices with these texts. */
    settle: (screen: string, ...words: readonly unknown[]) =>
      waitFor(() => {
        const dialogs = getDialogs().map(({ name, content }) => (name === 'SPINNER' ? name : content));
        const notice = getNotice();
        expect([openedScreen().name, ...dialogs, ...(notice ? [notice] : [])]).toEqual([screen, ...words]);
      }),

    /** The bodies of all calls of this kind. */
    sent: async (call: string) =>
      (await service.calls())
        .filter(one => one.call === call)
        .map(({ fields }) => Object.fromEntries(fields)),

    /** Presses a button of the topmost dialog. */
    press(button: 'onPressOkButton' | 'onPressLeftButton') {
      getDialogs().at(-1)?.[button]?.();
    },

    /** Chooses a workplace from the list on the screen. */
    choose(at: number) {
      const { listShop, onSelectShop } = openedScreen().props as {
        listShop: readonly PreLoginShop[];
        onSelectShop: (shop?: PreLoginShop) => void;
      };
      onSelectShop(listShop[at]);
    },
  };
}
