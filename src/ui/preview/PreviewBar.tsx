import { StyleSheet, View } from 'react-native';
import { CustomIcon } from '@/icons/CustomIcon';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/files';
import { theme } from '@/theme';
import { Pressable } from '../buttons/Pressable';
import { useIntl } from '../intl';
import { useSafeArea } from '../safeArea';
import { Text } from '../Text';

interface Props {
  readonly title: string;
  readonly onBack: () => void;
  readonly onAct: () => void;
}

export function PreviewBar({ title, onBack, onAct }: Props) {
  const { formatMessage } = useIntl();
  const { top } = useSafeArea();
  return (
    <View style={[styles.bar, { paddingTop: top }]}>
      <Pressable aria-label={formatMessage(Common.back)} onPress={onBack} style={styles.button}>
        <CustomIcon name="arrow-left" size={24} color={theme.white} />
      </Pressable>
      <Text role="heading" color="white" align="center" style={styles.title}>
        {title}
      </Text>
      <Pressable aria-label={formatMessage(Messages.share_or_save)} onPress={onAct} style={styles.button}>
        <CustomIcon name="share-arrow" size={24} color={theme.white} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: theme.shade,
  },
  button: {
    width: theme.toolbarHeight,
    height: theme.toolbarHeight,
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { flex: 1 },
});
