/*
 * Draws the assignee and the due date of a task or check-list item as pressable facts, each with a
 * picture at the left and the label above the value, and the wrapping row that holds them. Both
 * rest on Guarded, which decides by isAllowed whether a press runs the handler or only tells of
 * the missing right. Nothing is loaded or kept here: the caller brings the values and acts on the
 * presses.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconCalendarCheck } from '@/icons/reports';
import { Messages } from '@/messages/tasks';
import type { Employee } from '@/state';
import { type TextColor, theme } from '@/theme';
import { Avatar } from '@/ui/cards/Avatar';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { Guarded, Nothing } from './Guarded';

interface Press {
  readonly isAllowed: boolean;
  /**
   * Guarded drops what this returns, so a handler that is async has to deal with its own failures.
   */
  readonly onPress: () => unknown;
}

interface AssigneeProps extends Press {
  readonly assignees: readonly Employee[];
}

export function AssigneeFact({ assignees, ...press }: AssigneeProps) {
  const { formatMessage } = useIntl();
  const label = formatMessage(Messages.assignee);
  // An empty list gives an empty text, which is falsy: the bar is drawn instead of names, and only
  // the label is read out.
  const names = assignees.map(({ name }) => name).join(', ');
  // Several assignees share the avatar of the first one, while their names are all listed, cut
  // after two lines.
  return (
    <Guarded {...press} label={label} value={names} style={styles.fact}>
      <Avatar size={40} user={assignees[0]} />
      <View style={styles.texts}>
        <Text look="note">{label}</Text>
        {names ? (
          <Text color="secondary" numberOfLines={2}>
            {names}
          </Text>
        ) : (
          <Nothing />
        )}
      </View>
    </Guarded>
  );
}

interface DueProps extends Press {
  /**
   * Already worded for display. Undefined and an empty text both show the bar.
   */
  readonly due?: string;
  readonly color?: TextColor;
  /** Beside the name of the fact. */
  readonly mark?: ReactNode;
}

export function DueFact({ due, color, mark, ...press }: DueProps) {
  const { formatMessage } = useIntl();
  const label = formatMessage(Messages.due_date);
  // The order of the styles counts: due comes last, so that its flexBasis and flexShrink win over
  // those of fact.
  return (
    <Guarded {...press} label={label} value={due} style={[styles.fact, styles.due]}>
      <View style={styles.tile}>
        <IconCalendarCheck width={22} height={22} color={theme.colorPending} />
      </View>
      <View>
        <View style={styles.line}>
          <Text look="note">{label}</Text>
          {mark}
        </View>
        {due ? (
          <Text bold color={color}>
            {due}
          </Text>
        ) : (
          <Nothing />
        )}
      </View>
    </Guarded>
  );
}

/** A date needs its width: where it is long, the facts stand below each other. */
export const HeadFacts = ({ children }: { readonly children: ReactNode }) => (
  <View style={styles.facts}>{children}</View>
);

/**
 * The assignee asks for 144 and the date for its own width. A date of 150 thus needs 294 plus the
 * gap to stand beside the assignee; in a narrower row it wraps below, and flexGrow lets each fill
 * its line.
 */
const styles = StyleSheet.create({
  facts: { flexDirection: 'row', flexWrap: 'wrap', gap: theme.space.card },
  fact: {
    flexGrow: 1,
    flexBasis: 144,
    minHeight: theme.touch,
    flexDirection: 'row',
    gap: theme.space.label,
  },
  due: { flexBasis: 'auto', flexShrink: 0 },
  texts: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: theme.space.label },
  tile: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.radius,
    backgroundColor: theme.colorPending20,
  },
});
