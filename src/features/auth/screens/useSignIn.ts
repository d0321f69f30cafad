import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { Messages } from '@/messages/signIn';
import { loadScreen } from '@/platform/navigation';
import { showBriefMessage } from '@/services/notices';
import { type Id, type PreLoginShop, selectors } from '@/state';
import { useIntl } from '@/ui/intl';
import { validateEmail, validatePhone } from '../contacts';
import { createVisit, type Mode } from '../visit';
import { confirmPhone } from './confirmPhone';

export type Contact = 'email' | 'phone';

export interface SignInProps {
  readonly mode?: Mode;
  /** What the person is asked for first. */
  readonly defautl_sign_type?: Contact;
  /** The workplace to switch to, and what it knows the person by. */
  readonly shop?: PreLoginShop;
  readonly user?: { readonly email?: string; readonly phone?: string; readonly phone_code?: Id };
}

/** So many taps on a plain text open what only our own people need. */
const SECRET_TAPS = 15;

export function useSignIn({ mode = 'signin', defautl_sign_type = 'email', shop, user }: SignInProps) {
  const { formatMessage } = useIntl();
  const dialCode = useSelector(selectors.getDialCodeByLocation);
  const [visit] = useState(() => createVisit(mode, shop));
  const [contact, choose] = useState(defautl_sign_type);
  const [email, setEmail] = useState(user?.email ?? '');
  const [phone, setPhone] = useState(user?.phone ?? '');
  const [titleTaps, setTitleTaps] = useState(0);
  const [orTaps, setOrTaps] = useState(0);
  // Fetched while the person types.
  useEffect(() => void loadScreen('SWITCH_VERIFICATION'), []);

  function continueWithEmail() {
    if (!email) return showBriefMessage(formatMessage(Messages.please_enter_email));
    void validateEmail(visit, email.trim().toLowerCase());
  }
  const continueWithPhone = () =>
    confirmPhone(dialCode, phone, () => void validatePhone(visit, phone, titleTaps > SECRET_TAPS));

  function tapTitle() {
    if (titleTaps > SECRET_TAPS) showBriefMessage('Amazing good job!');
    else setTitleTaps(titleTaps + 1);
  }

  return {
    visit,
    contact,
    choose,
    email,
    setEmail,
    phone,
    setPhone,
    tapTitle,
    tapOr: () => setOrTaps(orTaps + 1),
    canChangeServers: orTaps > SECRET_TAPS,
    goOn: contact === 'email' ? continueWithEmail : continueWithPhone,
  };
}
