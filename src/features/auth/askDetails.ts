import { Messages } from '@/messages/auth';
import { getIntl } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { gotoRoute } from '@/services/navigation';
import type { InputDescriptor, InputInfoProps } from './screens/useInputInfo';
import { addDetails, type SignInFlow } from './signInFlow';

type Contact = 'email' | 'phone';

/** Asks new users for their remaining details. What they type is kept for another try. */
export function askDetails(
  flow: SignInFlow,
  known: Contact,
  next: InputInfoProps['onFinish'],
  isFixed = true,
) {
  const { formatMessage, locale } = getIntl();
  const { details } = flow;
  // Vietnamese users are reached by phone, others by e-mail.
  const usual: Contact = locale === 'vi' ? 'phone' : 'email';

  const contact = (key: Contact): InputDescriptor => ({
    key,
    ...(key === 'phone'
      ? { label: formatMessage(Messages.your_phone_number), type: 'phone-pad' }
      : { label: formatMessage(Common.email), keyboardType: 'email-address' }),
    defaultValue: details[key],
    required: key === known || key === usual,
    // The account is theirs by this one.
    disabled: key === known && isFixed,
  });
  const fullname: InputDescriptor = {
    key: 'fullname',
    label: formatMessage(Messages.what_your_full_name),
    placeholder: formatMessage(Common.full_name),
    defaultValue: details.fullname,
    required: true,
  };
  gotoRoute('MODAL_INPUT_INFO', {
    inputArray: [contact(known), fullname, contact(known === 'phone' ? 'email' : 'phone')],
    onFinish: typed => {
      addDetails(flow, typed);
      next(typed);
    },
  });
}
