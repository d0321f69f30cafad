/*
 * Draws the onboarding steps as a card with a count of those done, a close mark and one row per
 * step. The rows come ready-made from toRows, which has already decided on icon and target, so
 * this code only reacts to presses. A press reports the step, lets the owner leave and then opens
 * the screen. While the card is mounted, useFreshSteps dispatches a reload on channel events, and
 * new steps reach it through the rows of its parent.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { IconRateStar } from '@/icons/accountMenu';
import { IconRowChevron } from '@/icons/signs';
import { Messages } from '@/messages/homeWidgets';
import { useOwnChannel } from '@/records/useChannel';
import { startStep } from '@/services/getStarted';
import { eventTrack } from '@/services/reporting/analytics';
import { actions } from '@/state';
import { theme } from '@/theme';
import { paint } from '@/theme/palette';
import { CloseMark } from '@/ui/buttons/CloseMark';
import { MaybePressable } from '@/ui/buttons/MaybePressable';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import type { ChecklistRow } from './steps';

interface Props {
  readonly rows: readonly ChecklistRow[];
  readonly onClose: () => void;
  /** Called before the screen of a step opens. */
  readonly onLeave?: () => void;
}

/**
 * A done step without a screen to show can't be pressed. An unfinished one stays pressable even
 * without a target: the press is then still reported, but nothing opens and onLeave isn't called.
 */
function StepRow({ row, onLeave }: Pick<Props, 'onLeave'> & { readonly row: ChecklistRow }) {
  const { code, title, isDone, Icon, open } = row;
  function press() {
    // Not awaited, so the screen opens without waiting for the outcome. Done steps that open a
    // result come through here too.
    void startStep(code);
    // Must come before open, so that the owner can put itself away before the next screen appears.
    if (open) onLeave?.();
    open?.();
    eventTrack(code);
  }
  return (
    <MaybePressable onPress={isDone && !open ? undefined : press} style={styles.row}>
      <Icon />
      <Text bold color={isDone ? 'neutral40' : 'secondary'} style={styles.title}>
        {title}
      </Text>
      {open && <IconRowChevron color={theme.colorNeutral40} />}
    </MaybePressable>
  );
}

/** Any change in the workplace may have completed a step. */
function useFreshSteps() {
  const dispatch = useDispatch();
  const reload = () => void dispatch(actions.getOnboardingStep());
  // One callback fills both parameters, so either kind of call reloads the steps.
  useOwnChannel(reload, reload);
}

/** The first steps for a new workplace. */
export function OnboardingChecklist({ rows, onClose, onLeave }: Props) {
  const { formatMessage } = useIntl();
  useFreshSteps();
  // Counted from the rows at each render, not stored: five rows with two done give "2/5" in the
  // heading.
  const done = rows.filter(({ isDone }) => isDone).length;
  return (
    <View style={styles.card}>
      <View style={styles.top}>
        <Text role="heading" look="section">
          {formatMessage(Messages.onboarding_task_done, { x: `${done}/${rows.length}` })}
        </Text>
        <IconRateStar width={20} height={20} color={paint.sun} />
        <CloseMark onPress={onClose} style={styles.close} />
      </View>
      {rows.map(row => (
        <StepRow key={row.code} row={row} onLeave={onLeave} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    paddingLeft: theme.space.page,
    paddingBottom: theme.space.label,
    borderRadius: theme.radius,
    backgroundColor: theme.white,
  },
  top: { flexDirection: 'row', alignItems: 'center', gap: theme.space.label },
  close: { marginLeft: 'auto', marginRight: 0 },
  row: {
    minHeight: theme.touch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.card,
    paddingVertical: theme.space.label,
    paddingRight: theme.space.page,
  },
  title: { flex: 1 },
});
