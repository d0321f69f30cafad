import { useSelector } from 'react-redux';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/news';
import { readFrom } from '@/records/readFrom';
import { tellRemoved } from '@/records/stored';
import { useRecord } from '@/records/useRecord';
import { useRemoval } from '@/records/useRemoval';
import { gotoRoute, type PropsOf } from '@/services/navigation';
import { leadsOthers } from '@/services/session/roles';
import { selectors } from '@/state';
import { moreButton } from '@/ui/bars/barButtons';
import { useIntl } from '@/ui/intl';
import { CardPage } from '@/ui/pages/CardPage';
import { offerActions } from '@/ui/showActionSheet';
import { Loaded } from '@/ui/states/Loaded';
import { RuleContent } from './RuleContent';
import { toValues } from './ruleBody';

/** One rule, which those who lead others can change. */
export default function RuleDetail({ componentId, id }: PropsOf<'RULE_DETAIL'>) {
  const { formatMessage } = useIntl();
  const canEdit = leadsOthers(useSelector(selectors.getUserOrganization));
  const rule = useRecord('news/detail', { news_id: id }, { kind: 'rule' });
  const { remove } = useRemoval(componentId);

  const onDelete = () =>
    remove({
      name: formatMessage(Messages.this_rule),
      seen: { shown: rule.data, read: readFrom('news/detail', { news_id: id }), toValues },
      path: 'news/delete-news',
      body: { id },
      onRemoved: () => tellRemoved('rule', id),
    });
  const showActions = () =>
    offerActions([
      { label: Common.edit, onPress: () => gotoRoute('ADD_RULE', { data: rule.data }) },
      { label: Common.delete, onPress: onDelete, isDanger: true },
    ]);

  const buttons = canEdit && rule.data ? [moreButton(showActions)] : [];
  return (
    <CardPage componentId={componentId} title="" buttons={buttons} load={rule}>
      <Loaded load={rule} emptyLabel={formatMessage(Messages.empty_information)}>
        {shown => <RuleContent rule={shown} />}
      </Loaded>
    </CardPage>
  );
}
