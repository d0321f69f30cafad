/*
 * Shows the form behind a task: the answers, its creator and the day it was created in one card,
 * then the steps of its approval. A form with html_content is shown as that page, filled in by
 * fillPage; one without it is listed field by field through FormAnswer.
 */
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/tasks';
import { formatWithShopFormats } from '@/services/dates';
import { ApprovalStepsView } from '@/subjects/approval/ApprovalStepsView';
import { Card, CardLine } from '@/ui/cards/Card';
import { Fact } from '@/ui/cards/Fact';
import { useIntl } from '@/ui/intl';
import { Section } from '@/ui/Section';
import type { Task } from '../props';
import { CardHtml } from './CardHtml';
import { FormAnswer } from './FormAnswer';
import { fillPage } from './fillPage';

/** The form that the task is: as it was filled in, by whom, and who has approved it. */
export function FormCard({ task }: { readonly task: Task }) {
  const { formatMessage } = useIntl();
  const { form_info, created_user_obj, created_at, is_done } = task;
  // The title decides for everything below: without it the approval steps are left out too.
  if (!form_info?.title) return null;
  // Of three fields where one has files, a form with its own page lists just that one below the
  // page; a form without a page lists all three.
  const { html_content, forms = [] } = form_info;
  // The form's own page only names its files.
  const shown = html_content ? forms.filter(({ files }) => files?.length) : forms;
  const day = created_at && formatWithShopFormats(created_at).format(formatMessage(Common.date_format));
  // The approval view takes the task itself as its request, with is_done as a numeric status. A
  // missing is_done becomes 0.
  return (
    <>
      <Section title={form_info.title}>
        <Card>
          {html_content ? <CardHtml html={`<div class="ck-content">${fillPage(task)}</div>`} /> : null}
          {shown.map(field => (
            <FormAnswer key={field.id} field={field} />
          ))}
          <CardLine />
          <Fact label={formatMessage(Common.creator)} value={created_user_obj?.name} />
          <Fact label={formatMessage(Messages.created_at)} value={day} />
        </Card>
      </Section>
      <ApprovalStepsView request={{ ...task, status: Number(is_done ?? 0) }} />
    </>
  );
}
