import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { Messages } from '@/messages/signIn';
import { loadScreen } from '@/platform/navigation';
import { showBriefMessage } from '@/services/notices';
import { readPhoneNumber } from '@/services/words/phoneNumber';
import { type Id, type PreLoginShop, selectors } from '@/state';
import { useChecks } from '@/ui/form/useChecks';
import { useIntl } from '@/ui/intl';
import { validateEmail, validatePhone } from '../contacts';
import { createFlow, type Mode } from '../signInFlow';
import { confirmPhone } from './confirmPhone';

type Contact = 'email' | 'phone';

export interface SignInProps {
  readonly mode?: Mode;
  /** What the form asks for first. */
  readonly defautl_sign_type?: Contact;
  /** The workplace to switch to, and the user's contact details there. */
  readonly shop?: PreLoginShop;
  readonly user?: { readonly email?: string; readonly phone?: string; readonly phone_code?: Id };
}

/** This many taps on a plain text unlock what only our own staff needs. */
const SECRET_TAPS = 15;

export function useSignIn({ mode = 'signin', defautl_sign_type = 'email', shop, user }: SignInProps) {
  const { formatMessage } = useIntl();
  const dialCode = useSelector(selectors.getDialCodeByLocation);
  const [flow] = useState(() => createFlow(mode, shop));
  const [contact, setContact] = useState(defautl_sign_type);
  const [email, setEmail] = useState(user?.email ?? '');
  const [phone, setPhone] = useState(() => readPhoneNumber(user?.phone ?? '', dialCode));
  const [titleTaps, setTitleTaps] = useState(0);
  const [orTaps, setOrTaps] = useState(0);
  // Loads the next screen while the user types.
  useEffect(() => void loadScreen('SWITCH_VERIFICATION'), []);

  const isEmail = contact === 'email';
  const { errors, check } = useChecks({
    email: isEmail && !email.trim() && formatMessage(Messages.please_enter_email),
    phone: !isEmail && !phone && formatMessage(Messages.need_enter_phone),
  });
  function choose(next: Contact) {
    setContact(next);
    // Nothing is wrong yet with what was only just asked for.
    check({ email: false, phone: false });
  }
  function goOn() {
    if (!check()) return;
    if (isEmail) return void validateEmail(flow, email.trim().toLowerCase());
    confirmPhone(dialCode, phone, () => void validatePhone(flow, phone, titleTaps > SECRET_TAPS));
  }

  function tapTitle() {
    if (titleTaps > SECRET_TAPS) showBriefMessage('Amazing good job!');
    else setTitleTaps(titleTaps + 1);
  }

  return {
    flow,
    contact,
    choose,
    email,
    setEmail,
    phone,
    setPhone,
    tapTitle,
    tapOr: () => setOrTaps(orTaps + 1),
    canChangeServers: orTaps > SECRET_TAPS,
    errors,
    goOn,
  };
}
