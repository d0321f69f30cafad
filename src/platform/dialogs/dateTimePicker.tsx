import Wheels, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { Platform, StyleSheet } from 'react-native';
import { withinLimits } from './dateLimits';
import type { AskForDateTime, DateTimeWheelsProps } from './dateTimePicker.types';

/** Wheels that are part of one of our own dialogs. Android only has wheels in its own dialogs. */
export const DateTimeWheels = ({ label, minDate, maxDate, onChange, ...choice }: DateTimeWheelsProps) => (
  <Wheels
    {...choice}
    display="spinner"
    themeVariant="light"
    accessibilityLabel={label}
    minimumDate={minDate}
    maximumDate={maxDate}
    onValueChange={(_, value) => onChange(value)}
    style={styles.wheels}
  />
);

// The wheels need 320 points, which is more than a dialog has inside its padding.
const styles = StyleSheet.create({ wheels: { marginHorizontal: -20 } });

const openDialog =
  (mode: 'date' | 'time'): AskForDateTime =>
  ({ value, minDate, maxDate }, { done, cancel }) =>
    new Promise(resolve =>
      DateTimePickerAndroid.open({
        mode,
        value,
        display: 'spinner',
        minimumDate: minDate,
        maximumDate: maxDate,
        positiveButton: { label: done },
        negativeButton: { label: cancel },
        onValueChange: (_, chosen) => resolve(chosen),
        onDismiss: () => resolve(undefined),
        onError: () => resolve(undefined),
      }),
    );

const askForDay = openDialog('date');

/** Android's dialog for times has no limits. After a time outside them, it opens again at the nearest one. */
const askForTime: AskForDateTime = async (choice, buttons) => {
  const time = await openDialog('time')(choice, buttons);
  if (!time) return undefined;
  const nearest = withinLimits(time, choice);
  return nearest === time ? time : askForTime({ ...choice, value: nearest }, buttons);
};

const askOnAndroid: AskForDateTime = async (choice, buttons) => {
  if (choice.mode === 'time') return askForTime(choice, buttons);
  const day = await askForDay(choice, buttons);
  return day && choice.mode === 'datetime' ? askForTime({ ...choice, value: day }, buttons) : day;
};

/** Asks with the system's own dialogs. Undefined where `DateTimeWheels` can be used. */
export const askForDateTime = Platform.OS === 'android' ? askOnAndroid : undefined;
