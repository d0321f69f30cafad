import { StyleSheet, View } from 'react-native';
import { IconSelectedCheck } from '@/icons/records';
import { Messages } from '@/messages/tasks';
import { theme } from '@/theme';
import { isDarkColor } from '@/theme/isDarkColor';
import { IconButton } from '@/ui/buttons/IconButton';
import { useEdit } from '@/ui/form/useEdit';
import { useIntl } from '@/ui/intl';
import { palette } from './palette';

interface Props {
  readonly chosen?: string;
  readonly onChoose: (color: string) => void;
}

export function ColorChoice({ chosen, onChoose }: Props) {
  const { formatMessage } = useIntl();
  const edit = useEdit(chosen);
  const choose = (color: string) => {
    edit();
    onChoose(color);
  };
  return (
    <View role="radiogroup" style={styles.colors}>
      {palette.map((color, at) => (
        <IconButton
          key={color}
          role="radio"
          aria-checked={color === chosen}
          label={formatMessage(Messages.color, { number: at + 1 })}
          onPress={() => choose(color)}
          style={[styles.color, { backgroundColor: color }]}
        >
          {color === chosen && (
            <IconSelectedCheck
              width={20}
              height={15}
              color={isDarkColor(color) ? theme.white : theme.colorSecondary}
            />
          )}
        </IconButton>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  colors: { flexDirection: 'row', flexWrap: 'wrap', gap: theme.space.tight },
  color: { borderRadius: theme.radius },
});
