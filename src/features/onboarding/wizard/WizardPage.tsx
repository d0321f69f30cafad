/*
 * Chooses the content for the wizard's current page. The number comes from useWizard, and what
 * people enter goes back through change, which merges a part into the shared setup. Nothing is
 * sent from here: the button in the surrounding sheet does that, using the step registered under
 * the same page number. The cases therefore have to agree with the titles in Wizard and with the
 * keys of steps.
 */
import { StyleSheet, View } from 'react-native';
import { IconInviteHandPhone } from '@/icons/signIn';
import { Messages } from '@/messages/organization';
import { RadioButton } from '@/ui/fields/RadioButton';
import { useIntl } from '@/ui/intl';
import { BranchesPage } from './BranchesPage';
import { EmployeesPage } from './EmployeesPage';
import { Hint } from './Hint';
import { OfficeShiftPage } from './OfficeShiftPage';
import { OptionListPage } from './OptionListPage';
import { OrganizationDiagram } from './OrganizationDiagram';
import type { Wizard } from './useWizard';

/**
 * The answer is stored as a boolean, and branchStep uses it later: with false, added branches
 * after the first are left out unless the service already has them.
 */
function BranchCount({ setup, change }: Wizard) {
  const { formatMessage } = useIntl();
  return (
    <View role="radiogroup" aria-label={formatMessage(Messages.organization_title_1)}>
      {[false, true].map(isMultiBranch => (
        <RadioButton
          key={String(isMultiBranch)}
          label={formatMessage(isMultiBranch ? Messages.multiple : Messages.just_one)}
          selected={setup.isMultiBranch === isMultiBranch}
          onPress={() => change({ isMultiBranch })}
        />
      ))}
    </View>
  );
}

export function WizardPage(wizard: Wizard) {
  const { setup, change } = wizard;
  switch (wizard.page) {
    // Pages 1, 2 and 8 have no step to send, so going on from them just opens the next page.
    case 1:
      return (
        <>
          <Hint title={Messages.description_page_1} text={Messages.description2_page_1} />
          <OrganizationDiagram />
        </>
      );
    case 2:
      return (
        <>
          <Hint text={Messages.organization_description_1} />
          <BranchCount {...wizard} />
        </>
      );
    // Receives the setup's fields as separate props, unlike pages 6 and 7, which get the whole
    // wizard including its lists and context.
    case 3:
      return <BranchesPage {...setup} change={change} />;
    // Pages 4 and 5 share one component and differ in their texts and in which list of the setup
    // they replace.
    case 4:
      return (
        <OptionListPage
          description={Messages.organization_description_3}
          addTitle={Messages.add_your_department}
          options={setup.departments}
          onChange={departments => change({ departments })}
        />
      );
    case 5:
      return (
        <OptionListPage
          description={Messages.organization_description_4}
          addTitle={Messages.add_your_position}
          options={setup.positions}
          onChange={positions => change({ positions })}
        />
      );
    case 6:
      return <EmployeesPage {...wizard} />;
    case 7:
      return <OfficeShiftPage {...wizard} />;
    case 8:
      return <Hint text={Messages.organization_description_7} />;
    // Page 9, the last one, lands here; going on from it finishes the wizard.
    default:
      return (
        <>
          <Hint text={Messages.organization_description_8} />
          <View style={styles.phone}>
            <IconInviteHandPhone width={120} height={120} />
          </View>
        </>
      );
  }
}

const styles = StyleSheet.create({ phone: { alignItems: 'center' } });
