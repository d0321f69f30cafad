import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/pins';
import { selectors } from '@/state';
import { theme } from '@/theme';
import { AppButton } from '@/ui/buttons/Button';
import { Avatar } from '@/ui/cards/Avatar';
import { useIntl } from '@/ui/intl';
import { Loaded } from '@/ui/states/Loaded';
import { Text } from '@/ui/Text';
import { QrCode } from '../QrCode';
import { useOwnCode } from './useOwnCode';

/** The code by which a manager clocks the user. */
export function OwnCode() {
  const { formatMessage } = useIntl();
  const user = useSelector(selectors.getUser);
  const code = useOwnCode(user?._id);
  const isOutdated = Boolean(code.error);
  return (
    <View style={styles.page}>
      <Avatar size={72} user={user} />
      <Text look="title">{user?.name}</Text>
      <View style={styles.code}>
        <Loaded load={isOutdated && code.data ? { ...code, error: undefined } : code}>
          {text => (
            <View style={isOutdated && styles.outdated}>
              <QrCode text={text} label={formatMessage(Messages.my_qrcode)} size={250} />
            </View>
          )}
        </Loaded>
      </View>
      {isOutdated && code.data ? (
        <View role="alert" style={styles.notice}>
          <Text look="note" color="error" align="center">
            {formatMessage(Messages.code_outdated)}
          </Text>
          <AppButton bordered label={formatMessage(Common.retry)} onPress={code.retry} />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', gap: theme.space.card, padding: theme.space.section },
  code: { width: 250, height: 250 },
  outdated: { opacity: 0.2 },
  notice: { gap: theme.space.card },
});
