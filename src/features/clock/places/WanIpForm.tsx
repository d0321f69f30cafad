import { Messages } from '@/messages/clockPlaces';
import { useSubmit } from '@/records/useSubmit';
import { behindSpinner } from '@/services/notices/overlays';
import { BranchRows } from './BranchRows';
import { NetworkRows } from './NetworkRows';
import { PlaceFormPage } from './PlaceFormPage';
import { fetchPublicIp, hasIpEcho } from './publicIp';
import { type PlaceFormProps, usePlaceForm } from './usePlaceForm';

/** The address of an office network in the internet, from which people may clock. */
export default function WanIpForm(props: PlaceFormProps) {
  const form = usePlaceForm('wan-ip', props);
  const { busy, submit } = useSubmit();
  const fill = () =>
    submit(() => behindSpinner(fetchPublicIp()), { onSent: ip => form.change({ ip }), isRepeatable: true });
  return (
    <PlaceFormPage {...props} title="WAN IP" form={form}>
      <NetworkRows
        form={form}
        nameLabel={Messages.wan_ip_name}
        label="WAN IP"
        value={form.values.ip}
        onChange={ip => form.change({ ip })}
        placeholder={Messages.please_input_wan_ip}
        reading={hasIpEcho() ? { label: Messages.get_current_wan_ip, busy, onPress: fill } : undefined}
      />
      <BranchRows form={form} />
    </PlaceFormPage>
  );
}
