import { StyleSheet } from 'react-native';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/onboarding';
import { storage } from '@/platform/storage';
import { back, type PropsOf } from '@/services/navigation';
import { notify } from '@/services/reporting/crashReporter';
import { StorageKeys } from '@/services/storageKeys';
import { OnboardingChecklist } from '@/subjects/onboarding/OnboardingChecklist';
import { useFirstSteps } from '@/subjects/onboarding/useFirstSteps';
import { theme } from '@/theme';
import { AppButton } from '@/ui/buttons/Button';
import { BottomSheet } from '@/ui/dialogs/BottomSheet';
import { ScrollPart } from '@/ui/dialogs/ScrollPart';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';

/** What is left to do in a new workplace, above whatever the manager is looking at. */
export default function FirstSteps({ componentId }: PropsOf<'MODAL_ONBOARDING_STEP'>) {
  const { formatMessage } = useIntl();
  const rows = useFirstSteps();
  const leave = () => back(componentId);
  function close() {
    storage.setItem(StorageKeys.ONBOARDING_POPUP_OPEN, '1').catch(notify);
    leave();
  }
  return (
    <BottomSheet label={formatMessage(Messages.first_steps)} onPressOutside={close} style={styles.sheet}>
      {rows.length > 0 ? (
        <ScrollPart>
          <OnboardingChecklist rows={rows} onClose={close} onLeave={leave} />
        </ScrollPart>
      ) : (
        <>
          <Text align="center">{formatMessage(Messages.first_steps_done)}</Text>
          <AppButton label={formatMessage(Common.close)} onPress={close} />
        </>
      )}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ sheet: { gap: theme.space.page, paddingHorizontal: theme.space.label } });
