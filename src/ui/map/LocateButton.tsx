import { StyleSheet } from 'react-native';
import { IconLocate } from '@/icons/map';
import { Messages } from '@/messages/map';
import { theme } from '@/theme';
import { IconButton } from '../buttons/IconButton';
import { useIntl } from '../intl';

export const LocateButton = ({ onPress }: { readonly onPress: () => void }) => (
  <IconButton label={useIntl().formatMessage(Messages.my_location)} onPress={onPress} style={styles.button}>
    <IconLocate />
  </IconButton>
);

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    top: theme.space.page,
    right: theme.space.page,
    borderRadius: theme.touch / 2,
    backgroundColor: theme.white,
    boxShadow: `0 2px 8px ${theme.colorSecondaryLight}`,
  },
});
