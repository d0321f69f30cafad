import { call, delay, put, select } from 'typed-redux-saga';
import { setDateFormat, setTimeFormat } from '@/services/dates/formats';
import { gotoRoute } from '@/services/navigation';
import { getRequest, RestError } from '@/services/rest/restClient';
import { isUserManager } from '@/services/session/roles';
import { actions, type Shop, selectors } from '@/state';
import { attempt } from '../attempt';

const FIRST_PAUSE_MS = 5_000;
/** All apps ask a service that has trouble. */
const LONGEST_PAUSE_MS = 60_000;

const isRefusal = (error: unknown) =>
  error instanceof RestError && !(error.response && error.response.status >= 500);

/** Nobody opens a screen for these, where one could ask again: founders would miss all that is left to set up. */
function* untilAnswered<T>(fetch: () => Promise<T>) {
  for (let pause = FIRST_PAUSE_MS; ; pause = Math.min(2 * pause, LONGEST_PAUSE_MS)) {
    try {
      return yield* call(fetch);
    } catch (error) {
      if (isRefusal(error)) throw error;
      yield* delay(pause);
    }
  }
}

const fetchShop = () => getRequest('shop/detail', undefined, { quiet: true });
const fetchOnboardingSteps = () => getRequest('shop/onboarding-steps', undefined, { quiet: true });

function applyFormats({ dateFormat, timeFormat }: Shop) {
  if (dateFormat) void attempt(() => setDateFormat(dateFormat));
  if (timeFormat) void attempt(() => setTimeFormat(timeFormat === '24hour' ? 'HH:mm' : 'hh:mm a'));
}

/** Opens the most urgent of the things that a manager still has to complete. */
function openDuty({ need_field_update, setup_steps, need_verify_phone, need_verify_email }: Shop) {
  const lastStep = setup_steps?.[4];
  // An empty list stands for what every company has to give: its name, size and fields.
  if (need_field_update) return gotoRoute('UPDATE_COMPANY_INFO');
  if (lastStep && lastStep.is_done !== 1) return gotoRoute('MODAL_ORGANIZATION_HOXLY');
  if (need_verify_phone) return gotoRoute('VERIFY_ACCOUNT_MODAL', { need_validate_field: 'phone' });
  if (need_verify_email) return gotoRoute('VERIFY_ACCOUNT_MODAL', { need_validate_field: 'email' });
}

function openSurvey({ surveys }: Shop) {
  const survey = surveys?.find(({ template_type }) => template_type === 'modal');
  if (survey?.code) gotoRoute('MODAL_SURVEY', { survey_code: survey.code });
}

/** The last known workplace stays until the service answers, because clocking without a network needs it. */
export function* loadShop() {
  const { data: shop } = yield* untilAnswered(fetchShop);
  if (!shop) return;
  yield* put(actions.getShopSuccess(shop));
  applyFormats(shop);
  const organization = yield* select(selectors.getUserOrganization);
  if (organization && isUserManager(organization)) openDuty(shop);
  openSurvey(shop);
  yield* put(actions.getOnboardingStep());
}

export function* loadOnboardingSteps() {
  const { data: steps } = yield* untilAnswered(fetchOnboardingSteps);
  if (steps) yield* put(actions.getOnboardingStepSuccess(steps));
}
