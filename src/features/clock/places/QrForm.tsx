import { Messages } from '@/messages/clockPlaces';
import { Messages as Lists } from '@/messages/lists';
import { Messages as Position } from '@/messages/positionUse';
import { SwitchRow } from '@/ui/fields/SwitchRow';
import { FormInput } from '@/ui/form/FormInput';
import { useIntl } from '@/ui/intl';
import { QrCode } from '../QrCode';
import { BranchRows } from './BranchRows';
import { PlaceFormPage } from './PlaceFormPage';
import { StaffRows } from './StaffRows';
import { type PlaceFormProps, usePlaceForm } from './usePlaceForm';

/** A code that people scan to clock. The service makes it when the place is created. */
export default function QrForm(props: PlaceFormProps) {
  const { formatMessage } = useIntl();
  const form = usePlaceForm('qrcode', props);
  const { values, change } = form;
  const code = props.item?.qrcode_data?.qrcode_id;
  return (
    <PlaceFormPage {...props} title="QR" form={form}>
      {code ? <QrCode text={code} label={values.name ?? 'QR'} size={200} /> : null}
      <FormInput
        required
        label={formatMessage(Messages.qr_name)}
        placeholder={formatMessage(Lists.please_type)}
        value={values.name ?? ''}
        onChangeText={name => change({ name })}
      />
      <FormInput
        label={formatMessage(Messages.more_info)}
        placeholder={formatMessage(Lists.please_type)}
        value={values.other_info ?? ''}
        onChangeText={other_info => change({ other_info })}
      />
      <BranchRows form={form} />
      <StaffRows form={form} />
      <SwitchRow
        label={formatMessage(Position.share_location)}
        isOn={Boolean(values.is_location)}
        onToggle={is_location => change({ is_location })}
      />
    </PlaceFormPage>
  );
}
