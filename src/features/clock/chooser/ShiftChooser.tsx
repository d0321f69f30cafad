import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Messages as Clock } from '@/messages/clock';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/shiftChooser';
import { config } from '@/platform/config';
import { isOtherTimezone } from '@/services/dates/shiftTimes';
import { back } from '@/services/navigation';
import type { ShiftChoice } from '@/state';
import { theme } from '@/theme';
import { AppButton } from '@/ui/buttons/Button';
import { TextLink } from '@/ui/buttons/Link';
import { answering } from '@/ui/dialogs/answering';
import { useIntl } from '@/ui/intl';
import { CardPage } from '@/ui/pages/CardPage';
import { Text } from '@/ui/Text';
import { LocationMapCard } from '../LocationMapCard';
import { explainPositionUse } from '../positionAccess';
import { Connection } from './Connection';
import { ShiftCard } from './ShiftCard';
import { useStay } from './useStay';

interface Props {
  readonly shifts?: readonly ShiftChoice[];
  /** The user has no shift now, and the service only recommends these. */
  readonly isRecommended?: boolean | number;
  readonly selectedShift?: ShiftChoice;
  /** Called with the selected shift; has to close the chooser. */
  readonly onPressLeftButton?: (choice?: ShiftChoice) => void;
  /** Called each time the chooser is shown. */
  readonly onLayout?: () => void;
}

declare module '@/services/navigation' {
  interface ScreenProps {
    SHIFT_SELECT_MODAL: Props;
  }
}

/** Of several recommended shifts the second one is preselected. */
function preselect({ shifts = [], isRecommended, selectedShift }: Props) {
  if (shifts.length === 0) return;
  return selectedShift ?? shifts[isRecommended && shifts.length > 1 ? 1 : 0];
}

function Heading({ shifts = [], isRecommended }: Props) {
  const { formatMessage } = useIntl();
  const isPersonal = shifts.length === 1 && shifts[0]?.shift.id === 'on_call';
  if (isPersonal || isRecommended)
    return (
      <Text role="heading" color="error">
        {formatMessage(isPersonal ? Clock.personal_shift : Messages.recommended_shift_desc)}
      </Text>
    );
  return (
    <Text role="heading" bold color="secondary">
      {formatMessage(Messages.confirm_selected_shift, { x: shifts.length })}
    </Text>
  );
}

function LocationNote() {
  const { formatMessage } = useIntl();
  return (
    <Text look="caption" style={styles.note}>
      {formatMessage(Messages.note_get_location_clockinout, { app: config.APP_DISPLAY_NAME })}{' '}
      <TextLink look="caption" bold onPress={explainPositionUse}>
        {formatMessage(Common.detail)}
      </TextLink>
    </Text>
  );
}

/** Asks for the shift to clock in to, and shows the location and the network that will be sent. */
export default function ShiftChooser({ componentId, ...props }: Props & { readonly componentId: string }) {
  const { shifts = [], onPressLeftButton, onLayout } = props;
  const { formatMessage } = useIntl();
  const [selected, setSelected] = useState(() => preselect(props));
  const [showsClocks] = useState(() => shifts.some(({ shift }) => isOtherTimezone(shift.timezone)));
  const close = () => back(componentId);
  useStay({ componentId, onShow: onLayout, onExpire: close });
  const confirm = onPressLeftButton && (() => onPressLeftButton(selected));

  return (
    <CardPage
      componentId={componentId}
      title={formatMessage(Common.select_shift)}
      foot={
        <AppButton
          label={formatMessage(Common.confirm)}
          onPress={answering(componentId)(confirm)}
          style={styles.confirm}
        />
      }
    >
      <View style={styles.group}>
        <LocationMapCard showCurrentUser>
          {selected?.clock_type === 'clock_in' && <LocationNote />}
        </LocationMapCard>
        <Connection />
      </View>
      <View style={styles.group}>
        <Heading {...props} />
        <View role="radiogroup" aria-label={formatMessage(Common.select_shift)} style={styles.grid}>
          {shifts.map((choice, index) => (
            <ShiftCard
              key={`${choice.shift.id} ${index}`}
              choice={choice}
              // Not by their ids: a night shift of yesterday and that of today may have the same.
              selected={choice === selected}
              showsClock={showsClocks}
              onPress={() => setSelected(choice)}
            />
          ))}
        </View>
      </View>
    </CardPage>
  );
}

const styles = StyleSheet.create({
  group: { gap: theme.space.card },
  note: { paddingHorizontal: theme.space.card, paddingBottom: theme.space.card },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: theme.space.card },
  confirm: { flex: 1 },
});
