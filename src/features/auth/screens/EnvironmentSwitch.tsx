/*
 * Shows a radio button for each environment and dispatches the one tapped. The selection is read
 * back from the store, not kept here.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { actions, selectors } from '@/state';
import { theme } from '@/theme';
import { RadioButton } from '@/ui/fields/RadioButton';

/**
 * Pairs of the label shown and the value stored. They differ, as "Dev" and `development` do, so
 * only the second may be dispatched or compared.
 */
const modes = [
  ['Production', 'production'],
  ['Staging', 'staging'],
  ['Dev', 'development'],
  ['Qa', 'qa'],
] as const;

/** Selects the servers that the whole app talks to. */
export function EnvironmentSwitch() {
  // An unset or empty mode counts as production.
  const mode = useSelector(selectors.envDevMode) || 'production';
  const dispatch = useDispatch();
  return (
    <View role="radiogroup" style={styles.row}>
      {modes.map(([label, value]) => (
        <RadioButton
          key={value}
          label={label}
          selected={mode === value}
          onPress={() => dispatch(actions.changeDevMode(value))}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: theme.space.page },
});
