import { useRef } from 'react';
import { useSelector } from 'react-redux';
import { enterNew } from '@/effects/session/enterSession';
import { Messages } from '@/messages/companySetup';
import { gotoRoute } from '@/services/navigation';
import { explainFailure, NotSent } from '@/services/notices/failures';
import { behindSpinner } from '@/services/notices/overlays';
import { eventTrack } from '@/services/reporting/analytics';
import { getRequest, postRequest, RestError, readPage } from '@/services/rest/restClient';
import { getStore } from '@/services/store';
import { actions, type Id, selectors } from '@/state';
import { useIntl } from '@/ui/intl';
import { useSubmit } from '@/ui/useSubmit';
import { type Answers, toBody } from './answers';

type Tokens = Readonly<Partial<Record<'api_token' | 'token' | 'refresh_token', string>>>;

async function fetchWorkplaces() {
  try {
    const { data } = await getRequest<unknown>('shop/list-shop', undefined, { quiet: true });
    return readPage<{ readonly id: Id }>(data).items.map(({ id }) => id);
  } catch (error) {
    throw new NotSent(explainFailure(error));
  }
}

/** Tells the service about the company, and opens the home tabs: those of the new one if there is a new one. */
export function useCompanySubmit(isNew: boolean) {
  const intl = useIntl();
  const shop = useSelector(selectors.getShop);
  const privileges = useSelector(selectors.getPrivilege);
  const { busy, submit } = useSubmit();
  const earlier = useRef<readonly Id[]>(undefined);
  const isUnsure = useRef(false);

  /** After a lost answer, the new workplace may exist already. */
  async function found(body: object) {
    if (!earlier.current || isUnsure.current) {
      const workplaces = await fetchWorkplaces();
      earlier.current ??= workplaces;
      const known = earlier.current;
      if (workplaces.some(id => !known.includes(id)))
        throw new NotSent(intl.formatMessage(Messages.workplace_exists));
      isUnsure.current = false;
    }
    return postRequest<Tokens | undefined>('auth/new-business', body);
  }

  async function send(answers: Answers) {
    const body = toBody(answers, shop, isNew, intl);
    try {
      if (isNew) return await found(body);
      return await postRequest<Tokens | undefined>('shop/update-user-and-shop-name', body);
    } catch (error) {
      isUnsure.current ||= !(error instanceof RestError);
      eventTrack('Event Create New Business Fail');
      throw error;
    }
  }

  function follow({ data }: { readonly data?: Tokens }) {
    if (isNew) eventTrack('Event Create New Business Success');
    const token = data?.api_token || data?.token;
    // Signing in loads the new company's details; asking for them here as well would open the next step twice.
    if (token) return enterNew(token, data?.refresh_token);
    gotoRoute('Home', privileges);
    getStore().dispatch(actions.getShopRequest());
  }

  return {
    busy,
    submit: (answers: Answers) =>
      submit(() => behindSpinner(send(answers)), { onSent: follow, isRepeatable: !isNew }),
  };
}
