/*
 * Builds the common card for requests of different types: a head with person, name of the request
 * and status, then rows of values, then a line on the approval. The caller decides which values
 * matter and passes them as rows of cells; the rest is read from the request. Dividers belong to
 * the parts they precede, so a request without rows or approval shows no stray line.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { MessageEntry } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/requests';
import { formatWithShopFormats } from '@/services/dates';
import { getHumanDay } from '@/services/dates/dayLabels';
import type { EmployeeRequest } from '@/state';
import { theme } from '@/theme';
import { Avatar } from '@/ui/cards/Avatar';
import { CardLine } from '@/ui/cards/Card';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { useToday } from '@/ui/useToday';
import { RequestStatus } from './RequestStatus';
import { nameOnCard } from './values';

interface Cell {
  /** The company's own fields have a text. */
  readonly label: MessageEntry | string;
  /**
   * Missing or empty, it appears as a paler "...", so the cell keeps its place.
   */
  readonly value?: string;
  /** Stands behind the value, and is never cut. */
  readonly detail?: string;
  /** Says all by its label. */
  readonly isNote?: boolean;
  /** What the decision is about. */
  readonly isMain?: boolean;
  /** Takes more of its row than the cell beside it. */
  readonly isWide?: boolean;
}
/**
 * The outer list runs down the card, the inner one across a line. Rows and cells are keyed by
 * position, which suits them as long as they hold no state of their own.
 */
export type CardRows = readonly (readonly Cell[])[];

function CardCell({ label, value, detail, isNote, isMain, isWide }: Cell) {
  const { formatMessage } = useIntl();
  // A plain string is shown as it is, while a message entry is translated.
  const text = typeof label === 'string' ? label : formatMessage(label);
  // Returns before the caption is drawn, so value, detail and the width flags have no effect on a
  // note.
  if (isNote) return <Text look="note">{text}</Text>;
  return (
    <View style={[styles.cell, isWide && styles.wide]}>
      <Text look="caption">{text.toUpperCase()}</Text>
      <View style={detail ? styles.detailed : undefined}>
        <Text
          look="note"
          numberOfLines={isMain ? 2 : 1}
          bold={isMain}
          color={value ? 'neutral80' : 'neutral40'}
        >
          {value || '...'}
        </Text>
        {detail ? (
          <Text look="note" color="neutral80">
            {detail}
          </Text>
        ) : null}
      </View>
    </View>
  );
}

/**
 * Names who decided or, failing that, who is asked. One approver gives "to" and the name, two or
 * more give "to" and a collective text, and a confirming user with a name takes precedence over
 * both.
 */
function Approval({ request }: { readonly request: EmployeeRequest }) {
  const { formatMessage } = useIntl();
  const { confirm_user_obj, approver_obj = [], updated_at } = request;
  // Without a list the default leaves approver undefined and others empty, so no recipient is
  // named.
  const [approver, ...others] = approver_obj;
  const to = others.length ? formatMessage(Messages.more_reviewer) : approver?.name;
  const text = confirm_user_obj?.name
    ? `${formatMessage(Messages.by)} ${confirm_user_obj.name}`
    : to && `${formatMessage(Common.to)} ${to}`;
  // Number lets 1 and '1' pass alike; a missing status becomes NaN and hides the line. The hook
  // has to stay above this return, as React needs the same hooks at each render.
  if (Number(request.status) !== 1 || !text) return null;
  return (
    <>
      <CardLine />
      <View style={styles.line}>
        <Text look="caption" numberOfLines={1} style={styles.grow}>
          {text}
        </Text>
        {updated_at ? (
          <Text look="caption">{formatWithShopFormats(updated_at).format('DD/MM HH:mm')}</Text>
        ) : null}
      </View>
    </>
  );
}

interface Props {
  readonly request: EmployeeRequest;
  readonly rows: CardRows;
  /** Lies on the picture of the person. */
  readonly mark?: ReactNode;
}

/** Who asks for what, since when and how it stands, and the values that the decision needs. */
export function RequestCard({ request, rows, mark }: Props) {
  const today = useToday();
  // The default reads user_obj, so user_obj must stand before it in this pattern. It applies only
  // if from_user_obj is undefined, not if it is null.
  const { created_at, user_obj, from_user_obj = user_obj } = request;
  return (
    <>
      <View style={styles.line}>
        <View>
          <Avatar size={40} user={from_user_obj} />
          {mark}
        </View>
        <View style={styles.grow}>
          <Text look="note" bold color="secondary" numberOfLines={2}>
            {from_user_obj?.name}
          </Text>
          <Text look="note" numberOfLines={1}>
            {nameOnCard(request)}
          </Text>
        </View>
        <View style={styles.state}>
          {created_at ? <Text look="caption">{getHumanDay(created_at, today)}</Text> : null}
          <RequestStatus status={request.status} />
        </View>
      </View>
      {rows.length > 0 && <CardLine />}
      {rows.map((cells, row) => (
        <View key={row} style={styles.line}>
          {cells.map((cell, column) => (
            <CardCell key={column} {...cell} />
          ))}
        </View>
      ))}
      <Approval request={request} />
    </>
  );
}

/**
 * A wide cell overrides the grow factor of 1 that flex gives: beside a normal cell, with 230
 * points left after the gap, it gets 130 and the other 100. Cells align to the top, so captions
 * stay level when one value wraps onto a second line.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: theme.space.card },
  grow: { flex: 1 },
  state: { alignItems: 'flex-end', gap: theme.space.tight },
  cell: { flex: 1, alignSelf: 'flex-start' },
  wide: { flexGrow: 1.3 },
  detailed: { flexDirection: 'row', flexWrap: 'wrap', columnGap: theme.space.tight },
});
