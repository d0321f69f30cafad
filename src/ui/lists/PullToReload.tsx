import type { StyleProp, ViewStyle } from 'react-native';
import { Messages } from '@/messages/lists';
import { RefreshControl } from '@/platform/refreshControl';
import { theme } from '@/theme';
import { useIntl } from '../intl';

interface Props {
  readonly isLoading: boolean;
  readonly reload: () => void;
  /** Both are added by the list. */
  readonly style?: StyleProp<ViewStyle>;
  readonly children?: React.ReactElement;
}

/** The `refreshControl` of everything that scrolls. In browsers, a button does the same for keyboards. */
export function PullToReload({ isLoading, reload, ...list }: Props) {
  const { formatMessage } = useIntl();
  return (
    <RefreshControl
      refreshing={isLoading}
      onRefresh={reload}
      color={theme.colorPrimary}
      label={formatMessage(Messages.reload)}
      {...list}
    />
  );
}
