/*
 * Asks for a phone number and requests a code for it. The number must first pass the check for an
 * empty field; then `confirmPhone` receives it together with a callback that dispatches the
 * request. Below the button stand the other ways to sign in, which share one flow created for this
 * page.
 */
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { Messages as Auth } from '@/messages/auth';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/signIn';
import { config } from '@/platform/config';
import { gotoPhoneInput } from '@/services/navigation';
import { notify } from '@/services/reporting/crashReporter';
import { actions, selectors } from '@/state';
import { RoundButton } from '@/ui/buttons/RoundButton';
import { PhoneNumberInput } from '@/ui/fields/PhoneNumberInput';
import { useChecks } from '@/ui/form/useChecks';
import { useIntl } from '@/ui/intl';
import { FormPage } from '@/ui/pages/FormPage';
import { SignInMethods } from '../SignInMethods';
import { createFlow } from '../signInFlow';
import { confirmPhone } from './confirmPhone';
import { Divider } from './Divider';
import { JoinTeamCard } from './JoinTeamCard';

/** Loads the workflow while the user types, so that the button responds right away. */
const prepare = () => void import('@/effects/signin/codeRequest').catch(notify);

/** Lets the user try another phone number after leaving the page for the first code. */
export default function InputPhone({ componentId }: { readonly componentId: string }) {
  const { formatMessage } = useIntl();
  const dispatch = useDispatch();
  const dialCode = useSelector(selectors.getDialCodeByLocation);
  // The function form makes `createFlow` run once when the page mounts, not on every render. The
  // setter is left out because the flow is never replaced.
  const [flow] = useState(() => createFlow('signin'));
  const [phoneNumber, setPhoneNumber] = useState('');

  // `prepare` must return nothing, hence its `void`: React would take a returned promise for a
  // cleanup function. A failed load is reported and leaves the page usable.
  useEffect(prepare, []);

  // An empty number yields the message, any other yields `false`, which stands for no error. The
  // format isn't looked at here.
  const { errors, check } = useChecks({ phone: !phoneNumber && formatMessage(Messages.need_enter_phone) });

  function comfirmInputPhone() {
    if (!check()) return;
    // Stays undefined if the config has no shop name.
    const shop_username = config.SHOP_USERNAME?.trim();
    confirmPhone(dialCode, phoneNumber, () =>
      dispatch(actions.registerPhoneCodeRequest({ dialCode, phoneNumber, shop_username })),
    );
  }

  // The keyboard's submit key and the button share one handler, so neither can skip the check.
  // Choosing another contact leaves this page and hands the choice over as `defautl_sign_type`.
  return (
    <FormPage asksToClose={false} componentId={componentId} title={formatMessage(Messages.sign_in_to_hoxly)}>
      <PhoneNumberInput
        label={formatMessage(Common.phone_number)}
        phoneNumber={phoneNumber}
        updatePhoneNumber={setPhoneNumber}
        error={errors.phone}
        onSubmitEditing={comfirmInputPhone}
      />
      <RoundButton label={formatMessage(Auth.sign_in)} onPress={comfirmInputPhone} />
      <Divider text={formatMessage(Messages.or).toLowerCase()} />
      <SignInMethods
        flow={flow}
        selected="phone"
        onChoose={contact => gotoPhoneInput({ defautl_sign_type: contact })}
      />
      <JoinTeamCard />
    </FormPage>
  );
}
