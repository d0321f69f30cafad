import { Platform } from 'react-native';
import { IconDeviceWeb } from '@/icons/security';
import { Messages } from '@/messages/help';
import { openSite } from '@/services/navigation/openSite';
import { theme } from '@/theme';
import { useIntl } from '../intl';
import { PageState } from '../states/PageState';
import { HtmlWebView } from './HtmlWebView';

interface Props {
  readonly url: string;
  /** Called with the address of the page that shows, whenever a link has led to another one. */
  readonly onVisit?: (url: string) => void;
}

/** A page of another site. Browsers can't show it within the app. */
export function Site({ url, onVisit }: Props) {
  const { formatMessage } = useIntl();
  if (Platform.OS !== 'web') return <HtmlWebView source={{ url }} onVisit={to => onVisit?.(to ?? url)} />;
  return (
    <PageState
      drawing={<IconDeviceWeb width={64} height={64} color={theme.colorPrimary} />}
      title={formatMessage(Messages.opens_in_tab)}
      button={{ label: formatMessage(Messages.open_page), onPress: () => void openSite(url) }}
    />
  );
}
