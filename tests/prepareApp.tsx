import { act, render, screen } from '@testing-library/react-native';
import { App } from '@/app/App';
import { registerScreens } from '@/app/screens';
import { loadScreen } from '@/platform/navigation';
import { actions, type Organization } from '@/state';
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

  /** Opens the app as the manager of the made-up company, whose membership can be changed. */
  async function start(membership: Partial<Organization> = {}) {
    const store = await startApp({ api_token: service.tokens('manager').api_token });
    render(<App store={store} />);
    await screen.findByRole('tab', { name: 'More' });
    const { organization } = store.getState().user;
    if (!organization) throw new Error('The workplace is missing');
    act(() => void store.dispatch(actions.setUserOrganization({ ...organization, ...membership })));
    return store;
  }
  return { service, start };
}
