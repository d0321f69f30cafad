import { useSelector } from 'react-redux';
import { Messages } from '@/messages/news';
import { formatDate } from '@/services/dates/dayLabels';
import { gotoRoute } from '@/services/navigation';
import { isUserManager } from '@/services/session/roles';
import { selectors } from '@/state';
import { useIntl } from '@/ui/intl';
import { useToday } from '@/ui/useToday';
import { ArticleList } from '../ArticleList';
import { ArticleRow } from '../ArticleRow';
import type { CompanyRule } from '../props';
import type { Articles } from '../useArticles';

interface Props {
  readonly rules: Articles<CompanyRule>;
  readonly onAdd?: () => void;
}

/** The rules of the company as a tab shows them: with a search, the newest one by itself. */
export function Rules({ rules, onAdd }: Props) {
  const { formatMessage } = useIntl();
  const today = useToday();
  const isManager = isUserManager(useSelector(selectors.getUserOrganization));
  const { rows } = rules.pages;
  return (
    <ArticleList
      articles={rules}
      sections={[
        { key: formatMessage(Messages.new_rules), rows: rows.slice(0, 1) },
        { key: formatMessage(Messages.rules), rows: rows.slice(1) },
      ]}
      emptyLabel={formatMessage(Messages.no_new_rules_yet)}
      onAdd={isManager ? onAdd : undefined}
      renderRow={rule => (
        <ArticleRow
          title={rule.title}
          note={rule.summary}
          author={rule.created_user ?? rule.created_user_obj}
          day={rule.created_at && formatDate(rule.created_at, today)}
          isMarked={rule === rows[0]}
          onPress={() => gotoRoute('RULE_DETAIL', { id: rule.id })}
        />
      )}
    />
  );
}
