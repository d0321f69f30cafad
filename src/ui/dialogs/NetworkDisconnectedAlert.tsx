/*
 * Warns that there is no network and offers the Wi-Fi settings if there is a way to open them. The
 * close button is what dismisses the overlay.
 */
import { Messages as Common } from '@/messages/common';
import { navigation } from '@/platform/navigation';
import { openWifiSettings } from '@/platform/network/wifiSettings';
import { useIntl } from '../intl';
import { DialogButtonPair } from './DialogButtonPair';
import { DialogCard } from './DialogCard';

/** Stays open while the user is in the system settings. */
export default function NetworkDisconnectedAlert({ componentId }: { readonly componentId: string }) {
  const { formatMessage } = useIntl();
  // `openWifiSettings` may be undefined. Then the confirm button gets neither a title nor a
  // handler, so the two props have to keep depending on the same value.
  return (
    <DialogCard
      modalType="warning"
      title={formatMessage(Common.no_network_title)}
      content={formatMessage(Common.no_network_description)}
    >
      <DialogButtonPair
        confirmButtonTitle={openWifiSettings && formatMessage(Common.setting)}
        onOK={openWifiSettings}
        cancelButtonTitle={formatMessage(Common.close)}
        onCancel={() => navigation.dismissOverlay(componentId)}
      />
    </DialogCard>
  );
}
