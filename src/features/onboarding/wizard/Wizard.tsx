/*
 * Loads the company's branches and the draft kept on this device, and mounts the wizard once both
 * are there. Until then a sheet with the first title shows the state of the load and lets the user
 * leave. Once mounted, useWizard owns the page number and the entries, SetupSheet gets the
 * buttons' handlers, and WizardPage draws the content.
 */
import { useSelector } from 'react-redux';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/organization';
import { useLoad } from '@/records/useLoad';
import { back, type PropsOf } from '@/services/navigation';
import { selectors } from '@/state';
import { useIntl } from '@/ui/intl';
import { Loaded } from '@/ui/states/Loaded';
import { useDraft } from '../draft';
import { SetupSheet } from '../SetupSheet';
import { readAll } from './steps';
import { type Start, type Typed, useWizard } from './useWizard';
import { WizardPage } from './WizardPage';

/**
 * Indexed by page number minus one, so the order must follow the pages: page 3 takes titles[2]. A
 * page outside the list gets the first title.
 */
const titles = [
  Messages.title_page1_hoxly,
  Messages.organization_title_1,
  Messages.organization_title_2,
  Messages.organization_title_3,
  Messages.organization_title_4,
  Messages.organization_title_5,
  Messages.organization_title_6,
  Messages.organization_title_7,
  Messages.organization_title_8,
] as const;

/**
 * Kept apart from Wizard because useWizard computes its starting state once, on mount, and needs
 * the branches and the draft by then.
 */
function Pages({ componentId, ...start }: Start & { readonly componentId: string }) {
  const { formatMessage } = useIntl();
  const wizard = useWizard(start);
  return (
    <SetupSheet
      title={formatMessage(titles[wizard.page - 1] ?? titles[0])}
      onBack={wizard.goBack}
      onNext={wizard.goOn}
      busy={wizard.busy}
      onPutOff={wizard.isStuck ? () => back(componentId) : undefined}
    >
      <WizardPage {...wizard} />
    </SetupSheet>
  );
}

/** Leads managers through building their new company, from its branches to its first shift. */
export default function Wizard({ componentId }: PropsOf<'MODAL_ORGANIZATION_HOXLY'>) {
  const { formatMessage } = useIntl();
  const load = useLoad(() => readAll('branch/list'), '');
  // Ties the draft to one company, so entries typed for one shop are not offered to another.
  const of = `wizard ${useSelector(selectors.getUserOrganization)?.shop_id}`;
  const draft = useDraft<Typed>(of);
  if (load.data && draft)
    return <Pages componentId={componentId} of={of} branches={load.data} typed={draft.typed} />;
  return (
    <SetupSheet
      title={formatMessage(titles[0])}
      onNext={() => back(componentId)}
      nextLabel={formatMessage(Common.later)}
    >
      <Loaded load={load}>{() => null}</Loaded>
    </SetupSheet>
  );
}
