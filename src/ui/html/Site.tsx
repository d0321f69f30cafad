import { Platform } from 'react-native';
import { IconDeviceWeb } from '@/icons/security';
import { Messages } from '@/messages/help';
import { openSite } from '@/services/navigation/openSite';
import { theme } from '@/theme';
import { useIntl } from '../intl';
import { PageState } from '../states/PageState';
import { HtmlWebView } from './HtmlWebView';

/** A page of another site. Browsers can't show it within the app. */
export function Site({ url }: { readonly url: string }) {
  const { formatMessage } = useIntl();
  if (Platform.OS !== 'web') return <HtmlWebView source={{ url }} />;
  return (
    <PageState
      drawing={<IconDeviceWeb width={64} height={64} color={theme.colorPrimary} />}
      title={formatMessage(Messages.opens_in_tab)}
      button={{ label: formatMessage(Messages.open_page), onPress: () => void openSite(url) }}
    />
  );
}
