import type { MessageEntry } from '@/messages/catalogue';
import { Messages } from '@/messages/payroll';
import { gotoRoute, type PropsOf } from '@/services/navigation';
import { useIntl } from '@/ui/intl';
import { ListPage } from '@/ui/pages/ListPage';
import { EmptyState } from '@/ui/states/EmptyState';

interface Table {
  readonly title: MessageEntry;
  readonly form: 'PUNISH_DETAIL' | 'ADVANCE_MONEY_DETAIL';
}

const tables = {
  punish: { title: Messages.punish, form: 'PUNISH_DETAIL' },
  advance: { title: Messages.advance_money, form: 'ADVANCE_MONEY_DETAIL' },
} as const satisfies Record<string, Table>;

/** The service keeps no entries for these tables. They lead to forms that only calculate. */
export default function EmptyTable({
  componentId,
  kind,
}: PropsOf<'PUNISH'> & { readonly kind: keyof typeof tables }) {
  const { formatMessage } = useIntl();
  const { title, form } = tables[kind];
  const add = () => gotoRoute(form);
  return (
    <ListPage componentId={componentId} title={formatMessage(title)} onAdd={add}>
      <EmptyState onAdd={add} />
    </ListPage>
  );
}
