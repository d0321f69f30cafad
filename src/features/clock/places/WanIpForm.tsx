import { Messages } from '@/messages/clockPlaces';
import { Messages as Lists } from '@/messages/lists';
import { fetchPublicIp, hasIpEcho } from '@/services/device/publicIp';
import { behindSpinner } from '@/services/notices/overlays';
import { AppButton } from '@/ui/buttons/Button';
import { FormInput } from '@/ui/form/FormInput';
import { useIntl } from '@/ui/intl';
import { useSubmit } from '@/ui/useSubmit';
import { BranchRows } from './BranchRows';
import { PlaceFormPage } from './PlaceFormPage';
import { type PlaceFormProps, usePlaceForm } from './usePlaceForm';

/** The address of an office network in the internet, from which people may clock. */
export default function WanIpForm(props: PlaceFormProps) {
  const { formatMessage } = useIntl();
  const form = usePlaceForm('wan-ip', props);
  const { item, change } = form;
  const { busy, submit } = useSubmit();
  const fill = () =>
    submit(() => behindSpinner(fetchPublicIp()), { onSent: ip => change({ ip }), isRepeatable: true });
  return (
    <PlaceFormPage {...props} title="WAN IP" form={form}>
      <FormInput
        required
        label={formatMessage(Messages.wan_ip_name)}
        placeholder={formatMessage(Lists.please_type)}
        value={item.name ?? ''}
        onChangeText={name => change({ name })}
      />
      <FormInput
        required
        label="WAN IP"
        placeholder={formatMessage(Messages.please_input_wan_ip)}
        autoCapitalize="none"
        value={item.ip ?? ''}
        onChangeText={ip => change({ ip })}
      />
      {hasIpEcho() && (
        <AppButton
          transparent
          disabled={busy}
          label={formatMessage(Messages.get_current_wan_ip)}
          onPress={fill}
        />
      )}
      <BranchRows form={form} />
    </PlaceFormPage>
  );
}
