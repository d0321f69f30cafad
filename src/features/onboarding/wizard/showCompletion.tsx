/*
 * Shows the closing message of the wizard in a system dialog. It is a plain function called from
 * an event handler, so it takes the translations and the store from getters where a component
 * would use hooks.
 */
import { StyleSheet, View } from 'react-native';
import { SetupCompleteIllustration } from '@/icons/organization';
import { getIntl } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/organization';
import { gotoRoute } from '@/services/navigation';
import { showSystemConfirm } from '@/services/notices/overlays';
import { getStore } from '@/services/store';
import { actions, type Privileges } from '@/state';
import { theme } from '@/theme';
import { Text } from '@/ui/Text';

export function showCompletion(privileges?: Privileges) {
  const { formatMessage } = getIntl();
  showSystemConfirm({
    content: (
      <View style={styles.content}>
        <SetupCompleteIllustration />
        <Text role="heading" look="title" align="center">
          {formatMessage(Messages.all_sorted)}
        </Text>
        <Text align="center">{formatMessage(Messages.you_set_up_hoxly)}</Text>
      </View>
    ),
    bordered: true,
    leftButtonText: formatMessage(Common.done),
    // Goes to the home screen with the privileges the caller passed in, then requests the shop
    // again, since the set-up has changed it on the service.
    onPressLeftButton() {
      gotoRoute('Home', privileges);
      getStore().dispatch(actions.getShopRequest());
    },
    cancelable: false,
  });
}

const styles = StyleSheet.create({ content: { alignItems: 'center', gap: theme.space.label } });
