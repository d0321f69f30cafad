import { useSelector } from 'react-redux';
import { Messages } from '@/messages/news';
import { usePages } from '@/records/usePages';
import { gotoRoute, type PropsOf } from '@/services/navigation';
import { isUserManager } from '@/services/session/roles';
import { selectors } from '@/state';
import { useIntl } from '@/ui/intl';
import { PagedList } from '@/ui/lists/PagedList';
import { ListPage } from '@/ui/pages/ListPage';
import { EmptyState } from '@/ui/states/EmptyState';
import type { CompanyRule } from '../props';
import { RuleRow } from './RuleRow';

/** The rules of the company, the newest first. */
export default function RuleList({ componentId }: PropsOf<'LIST_RULES'>) {
  const { formatMessage } = useIntl();
  const isManager = isUserManager(useSelector(selectors.getUserOrganization));
  const rules = usePages({ path: 'news/list-news', query: { type: 'rule' }, kind: 'rule' });
  const onAdd = isManager ? () => gotoRoute('ADD_RULE') : undefined;
  const open = (rule: CompanyRule) => gotoRoute('RULE_DETAIL', { id: rule.id });
  return (
    <ListPage componentId={componentId} title={formatMessage(Messages.rules)} onAdd={onAdd}>
      <PagedList
        pages={rules}
        empty={<EmptyState emptyLabel={formatMessage(Messages.empty_rule)} onAdd={onAdd} />}
        renderRow={rule => (
          <RuleRow rule={rule} isNewest={rule === rules.rows[0]} onPress={() => open(rule)} />
        )}
      />
    </ListPage>
  );
}
