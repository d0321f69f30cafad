import { StyleSheet, View } from 'react-native';
import { IconAlertBell } from '@/icons/accountMenu';
import { NotificationIllustration } from '@/icons/NotificationIllustration';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/onboarding';
import { theme } from '@/theme';
import { AppButton } from '@/ui/buttons/Button';
import { RoundButton } from '@/ui/buttons/RoundButton';
import { useIntl } from '@/ui/intl';
import { useSafeArea } from '@/ui/safeArea';
import { Text } from '@/ui/Text';
import type { PermissionAskingProps } from './props';
import { usePermissionAsking } from './usePermissionAsking';

export default function PermissionAsking(props: PermissionAskingProps) {
  const { formatMessage } = useIntl();
  const { bottom } = useSafeArea();
  const { isPlain, requestNotificationPermission, skipAsking } = usePermissionAsking(props);
  const allow = formatMessage(isPlain ? Common.continue : Messages.allow_to_get_noti);
  return (
    <View style={styles.screen}>
      <View style={[styles.sheet, { paddingBottom: bottom + 12 }]}>
        <View style={styles.picture}>
          <NotificationIllustration width={240} height={144} />
        </View>
        <Text role="heading" look="title" align="center">
          {formatMessage(Messages.permission_asking_title)}
        </Text>
        <View>
          <RoundButton label={allow} onPress={requestNotificationPermission}>
            <IconAlertBell width={20} height={22} color={theme.white} />
            <Text look="title" color="white">
              {allow}
            </Text>
          </RoundButton>
          {!isPlain && <AppButton transparent label={formatMessage(Common.skip)} onPress={skipAsking} />}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end' },
  sheet: {
    gap: theme.space.page,
    padding: theme.space.section,
    borderTopLeftRadius: theme.radiusLarge,
    borderTopRightRadius: theme.radiusLarge,
    backgroundColor: theme.white,
  },
  picture: { alignItems: 'center' },
});
