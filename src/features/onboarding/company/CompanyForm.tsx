import { useState } from 'react';
import { useSelector } from 'react-redux';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/companySetup';
import { useRecord } from '@/records/useRecord';
import { back, type PropsOf } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { selectors } from '@/state';
import { useChecks } from '@/ui/form/useChecks';
import { useIntl } from '@/ui/intl';
import { Loaded } from '@/ui/states/Loaded';
import { useDraft, useKeptDraft } from '../draft';
import { SetupSheet } from '../SetupSheet';
import { type Answers, noAnswers } from './answers';
import { CompanyPage } from './CompanyPage';
import { FieldsPage, OtherFieldsPage } from './FieldsPage';
import type { Attempt } from './foundOnce';
import { HeardAboutPage } from './HeardAboutPage';
import { PurposesPage } from './PurposesPage';
import { useCompanySubmit } from './useCompanySubmit';

const pages = {
  company: { title: Messages.let_start, next: 'fields' },
  fields: { title: Messages.description_of_your_business, back: 'company', next: 'purposes' },
  otherFields: { title: Messages.description_of_your_business, back: 'fields', next: 'purposes' },
  purposes: { title: Messages.question_hoxly, back: 'fields', next: 'heardAbout' },
  heardAbout: { title: Messages.let_us_get_to_know_you, back: 'purposes' },
} as const;
interface Page {
  readonly title: (typeof pages)[keyof typeof pages]['title'];
  readonly back?: keyof typeof pages;
  readonly next?: keyof typeof pages;
}

/** What has to survive a restart. */
interface Typed {
  readonly answers: Answers;
  readonly attempt?: Attempt;
}

interface Props extends PropsOf<'UPDATE_COMPANY_INFO'> {
  readonly of: string;
  readonly typed?: Typed;
}

function CompanyPages({ componentId, is_add_business, of, typed }: Props) {
  const { formatMessage } = useIntl();
  const [name, setPage] = useState<keyof typeof pages>('company');
  const [answers, setAnswers] = useState({ ...noAnswers, ...typed?.answers });
  const [attempt, keepAttempt] = useState(typed?.attempt);
  useKeptDraft<Typed>(of, { answers, attempt });
  const fields = useRecord('element/list-business-field');
  const isNew = Boolean(is_add_business);
  const { busy, hasFailed, submit } = useCompanySubmit({ componentId, isNew, attempt, keepAttempt });
  const { errors, check } = useChecks({
    name: !answers.name.trim() && formatMessage(Messages.pls_enter_organization_name),
  });
  const page: Page = pages[name];
  const props = { answers, change: (more: Partial<Answers>) => setAnswers({ ...answers, ...more }) };

  function goOn() {
    if (!check()) return setPage('company');
    if (page.next === 'purposes' && !answers.fields.length)
      return showBriefMessage(formatMessage(Messages.pls_select_industry));
    if (page.next === 'heardAbout' && !answers.purposes.length)
      return showBriefMessage(formatMessage(Messages.pls_enter_purpose_choose_Hoxly));
    if (page.next) return setPage(page.next);
    void submit(answers);
  }

  const { back: previous } = page;
  const leave = () => back(componentId);
  // Otherwise the service could keep managers out of the app.
  const isStuck = hasFailed || !(fields.data || fields.isLoading);
  return (
    <SetupSheet
      title={formatMessage(page.title)}
      onBack={previous && (() => setPage(previous))}
      onNext={goOn}
      nextLabel={page.next ? undefined : formatMessage(Common.done)}
      busy={busy}
      onClose={isNew ? leave : undefined}
      onPutOff={!isNew && isStuck ? leave : undefined}
    >
      {name === 'company' && <CompanyPage {...props} error={errors.name} />}
      {name === 'fields' && (
        <Loaded load={fields}>
          {offered => <FieldsPage {...props} offered={offered} openOthers={() => setPage('otherFields')} />}
        </Loaded>
      )}
      {name === 'otherFields' && <OtherFieldsPage {...props} offered={fields.data ?? {}} />}
      {name === 'purposes' && <PurposesPage {...props} />}
      {name === 'heardAbout' && <HeardAboutPage {...props} />}
    </SetupSheet>
  );
}

/** Asks managers about their company, or about a further one that they found. */
export default function CompanyForm(props: PropsOf<'UPDATE_COMPANY_INFO'>) {
  const organization = useSelector(selectors.getUserOrganization);
  const of = props.is_add_business ? 'new company' : `company ${organization?.shop_id}`;
  const draft = useDraft<Typed>(of);
  return draft && <CompanyPages {...props} of={of} typed={draft.typed} />;
}
