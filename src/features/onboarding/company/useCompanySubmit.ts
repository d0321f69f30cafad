import { useState } from 'react';
import { useSelector } from 'react-redux';
import { enterNew } from '@/effects/session/enterSession';
import { Messages } from '@/messages/companySetup';
import { refresh } from '@/records/refresh';
import { useSubmit } from '@/records/useSubmit';
import { back, gotoRoute } from '@/services/navigation';
import { announce } from '@/services/notices/announce';
import { behindSpinner } from '@/services/notices/overlays';
import { eventTrack } from '@/services/reporting/analytics';
import { postRequest } from '@/services/rest/restClient';
import { getStore } from '@/services/store';
import { actions, selectors } from '@/state';
import { useIntl } from '@/ui/intl';
import { forgetDraft } from '../draft';
import { type Answers, toBody } from './answers';
import { type Attempt, foundOnce } from './foundOnce';

interface Founding {
  readonly componentId: string;
  readonly isNew: boolean;
  /** The last try to found this company whose outcome isn't known. */
  readonly attempt?: Attempt;
  readonly keepAttempt: (attempt?: Attempt) => void;
}

/** Tells the service about the company, and opens the home tabs: those of the new one if there is a new one. */
export function useCompanySubmit({ componentId, isNew, attempt, keepAttempt }: Founding) {
  const intl = useIntl();
  const shop = useSelector(selectors.getShop);
  const privileges = useSelector(selectors.getPrivilege);
  const { busy, submit } = useSubmit();
  const [hasFailed, setHasFailed] = useState(false);

  async function send(answers: Answers) {
    const body = toBody(answers, shop, isNew, intl);
    try {
      if (isNew) return await foundOnce(body, attempt, keepAttempt);
      return await postRequest('shop/update-user-and-shop-name', body);
    } catch (error) {
      eventTrack('Event Create New Business Fail');
      setHasFailed(true);
      throw error;
    }
  }

  function follow(reply: Awaited<ReturnType<typeof send>>) {
    void forgetDraft();
    if (!reply) {
      back(componentId);
      refresh();
      return announce(intl.formatMessage(Messages.workplace_exists));
    }
    if (isNew) eventTrack('Event Create New Business Success');
    const { api_token, token = api_token, refresh_token } = reply.data ?? {};
    // Signing in loads the new company's details; asking for them here as well would open the next step twice.
    if (token) return enterNew(api_token || token, refresh_token);
    gotoRoute('Home', privileges);
    getStore().dispatch(actions.getShopRequest());
  }

  return {
    busy,
    hasFailed,
    submit: (answers: Answers) =>
      submit(() => behindSpinner(send(answers)), { onSent: follow, isRepeatable: !isNew }),
  };
}
