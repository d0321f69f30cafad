import { useState } from 'react';
import { useSelector } from 'react-redux';
import { Messages as About } from '@/messages/aboutApp';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/consultation';
import { createOnce } from '@/records/createOnce';
import { useSubmit } from '@/records/useSubmit';
import { sendStep } from '@/services/getStarted';
import { back, gotoRoute, type PropsOf } from '@/services/navigation';
import { behindSpinner, showSystemAlert } from '@/services/notices/overlays';
import { eventTrack } from '@/services/reporting/analytics';
import { getStore } from '@/services/store';
import { handleDefaultEmail, handleDefaultPhone } from '@/services/words/text';
import { selectors } from '@/state';
import { RoundButton } from '@/ui/buttons/RoundButton';
import { PhoneNumberInput } from '@/ui/fields/PhoneNumberInput';
import { FormDatePicker } from '@/ui/form/FormDatePicker';
import { FormInput } from '@/ui/form/FormInput';
import { useChecks } from '@/ui/form/useChecks';
import { useIntl } from '@/ui/intl';
import { FormPage } from '@/ui/pages/FormPage';

/** Addresses and numbers that the service has made up would reach nobody, so they count as missing. */
function useBooking() {
  const member = useSelector(selectors.getUserOrganization);
  const common = useSelector(selectors.getDialCodeByLocation);
  const phone = handleDefaultPhone(member?.phone?.replace(`+${member.phone_code}`, ''));
  const [booking, setBooking] = useState({
    name: member?.name ?? '',
    phone,
    phone_code: `${(phone && member?.phone_code) || common}`,
    email: handleDefaultEmail(member?.email),
    time: '',
  });
  const { time, ...contact } = booking;
  return {
    booking,
    change: (part: Partial<typeof booking>) => setBooking(held => ({ ...held, ...part })),
    // The service expects two spaces before the time.
    body: { ...contact, contact_time: time.replace(' ', '  ') },
  };
}

/** Books a call from the service's staff. */
export default function Consultation({ componentId }: PropsOf<'BOOK_A_CONSULTATION'>) {
  const { formatMessage } = useIntl();
  const { booking, change, body } = useBooking();
  const { busy, submit } = useSubmit();
  const { errors, check } = useChecks({
    contact: !booking.phone && !booking.email && formatMessage(Messages.please_fill_phone_or_email),
  });

  function finish(isStep: boolean) {
    if (!isStep) return back(componentId);
    gotoRoute('Home', selectors.getPrivilege(getStore().getState()));
  }

  function send() {
    eventTrack('Press Submit Book Consulation');
    if (!check()) return;
    const post = (mark: object) => createOnce('shop/register-demo', { ...body, ...mark });
    void submit(() => behindSpinner(sendStep('SCHEDULE_DEMO', post)), {
      onSent({ isStep }) {
        eventTrack('Event Submit Book Consulation Succes');
        showSystemAlert({
          title: formatMessage(Common.success),
          content: formatMessage(Messages.book_consultation_success),
          okButtonText: formatMessage(Common.close),
          onPressOkButton: () => finish(isStep),
        });
      },
    });
  }

  return (
    <FormPage
      componentId={componentId}
      title={formatMessage(About.book_a_consultation)}
      end={<RoundButton label={formatMessage(Messages.submit)} busy={busy} onPress={send} />}
    >
      <FormInput
        label={formatMessage(Common.full_name)}
        value={booking.name}
        onChangeText={name => change({ name })}
      />
      <PhoneNumberInput
        label={formatMessage(Common.phone_number)}
        phoneNumber={booking.phone}
        updatePhoneNumber={phone => change({ phone })}
        phoneCode={booking.phone_code}
        updatePhoneCode={phone_code => change({ phone_code })}
        error={errors.contact}
      />
      <FormInput
        label={formatMessage(Common.email)}
        keyboardType="email-address"
        autoCapitalize="none"
        value={booking.email}
        onChangeText={email => change({ email })}
      />
      <FormDatePicker
        label={formatMessage(Common.start_at)}
        placeholder={formatMessage(Common.time)}
        mode="datetime"
        date={booking.time}
        outputFormat="YYYY-MM-DD HH:mm:00"
        onDateChange={time => change({ time })}
      />
    </FormPage>
  );
}
