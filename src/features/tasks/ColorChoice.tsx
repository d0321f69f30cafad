import { StyleSheet, View } from 'react-native';
import { IconSelectedCheck } from '@/icons/records';
import { Messages } from '@/messages/tasks';
import { theme } from '@/theme';
import { isDarkColor } from '@/theme/isDarkColor';
import { Pressable } from '@/ui/buttons/Pressable';
import { useIntl } from '@/ui/intl';
import { palette } from './palette';

interface Props {
  readonly chosen?: string;
  readonly onChoose: (color: string) => void;
}

export function ColorChoice({ chosen, onChoose }: Props) {
  const { formatMessage } = useIntl();
  return (
    <View role="radiogroup" style={styles.colors}>
      {palette.map((color, at) => (
        <Pressable
          key={color}
          role="radio"
          aria-checked={color === chosen}
          aria-label={formatMessage(Messages.color, { number: at + 1 })}
          onPress={() => onChoose(color)}
          style={[styles.color, { backgroundColor: color }]}
        >
          {color === chosen && (
            <IconSelectedCheck
              width={20}
              height={15}
              color={isDarkColor(color) ? theme.white : theme.colorSecondary}
            />
          )}
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  colors: { flexDirection: 'row', flexWrap: 'wrap', gap: theme.space.tight },
  color: {
    width: theme.touch,
    height: theme.touch,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.radius,
  },
});
