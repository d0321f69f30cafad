import { act, render, screen } from '@testing-library/react-native';
import { App } from '@/app/App';
import { registerScreens } from '@/app/screens';
import { loadScreen } from '@/platform/navigation';
import { actions, type Organization } from '@/state';
import type { SignIn } from '../dev/service/signIns';
import { useStandIn } from './standIn';
import { registerBlank, startApp } from './startApp';

/** Prepares the app with these screens loaded, and with an empty home tab that makes no calls. */
export function prepareApp(...screens: readonly string[]) {
  const service = useStandIn();
  beforeAll(async () => {
    registerScreens();
    registerBlank('TAB_INOUT_SHIFT');
    await Promise.all(screens.map(loadScreen));
  });

  /** Opens the app as this person of the made-up company, and then the screen that `open` goes to. */
  async function openAs(who: SignIn, open = () => {}) {
    const store = await startApp({ api_token: service.tokens(who).api_token });
    render(<App store={store} />);
    await screen.findByRole('tab', { name: 'More' });
    act(open);
    return store;
  }

  /** Opens it as the manager, whose membership can be changed. */
  async function start(membership: Partial<Organization> = {}) {
    const store = await openAs('manager');
    const { organization } = store.getState().user;
    if (!organization) throw new Error('The workplace is missing');
    act(() => void store.dispatch(actions.setUserOrganization({ ...organization, ...membership })));
    return store;
  }
  return { service, openAs, start };
}
