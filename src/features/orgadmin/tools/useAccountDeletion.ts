import { useDispatch } from 'react-redux';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/managerTools';
import { config } from '@/platform/config';
import { useSubmit } from '@/records/useSubmit';
import { askIfSure } from '@/services/notices/ask';
import { behindSpinner, showSystemAlert } from '@/services/notices/overlays';
import { postRequest } from '@/services/rest/restClient';
import { actions } from '@/state';
import { useIntl } from '@/ui/intl';

const deactiveAccount = () => behindSpinner(postRequest('shop/deactive'));

/** The button that deletes the company, and then signs the user out. */
export function useAccountDeletion() {
  const { formatMessage } = useIntl();
  const dispatch = useDispatch();
  const { busy, submit } = useSubmit();
  const title = formatMessage(Messages.deactive_account);

  const tellDeleted = () =>
    showSystemAlert({
      isSingle: true,
      title,
      content: formatMessage(Messages.deactive_account_success),
      okButtonText: formatMessage(Common.close),
      onPressOkButton: () => dispatch(actions.logout()),
    });

  async function confirmDeactiveAccount() {
    const question = formatMessage(Messages.deactive_account_confirm, { email: config.SUPPORT_EMAIL });
    if (await askIfSure(question, Messages.deactive_account))
      await submit(deactiveAccount, { onSent: tellDeleted });
  }

  return { label: title, busy, onPress: confirmDeactiveAccount };
}
