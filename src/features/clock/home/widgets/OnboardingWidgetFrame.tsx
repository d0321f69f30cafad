import { useEffect, useState } from 'react';
import { storage } from '@/platform/storage';
import { notify } from '@/services/reporting/crashReporter';
import { StorageKeys } from '@/services/storageKeys';
import { OnboardingChecklist } from '@/subjects/onboarding/OnboardingChecklist';
import { useFirstSteps } from '@/subjects/onboarding/useFirstSteps';

const KEY = StorageKeys.CLOSE_ONBOARDING_WIDGET;

/** Once closed, the checklist stays hidden until the next sign-in. */
function useIsOpen() {
  const [isOpen, setIsOpen] = useState(false);
  useEffect(() => {
    storage.getItem(KEY).then(closed => setIsOpen(!closed || closed === '0'), notify);
  }, []);
  const close = () => {
    setIsOpen(false);
    storage.setItem(KEY, '1').catch(notify);
  };
  return { isOpen, close };
}

export function OnboardingWidgetFrame() {
  const { isOpen, close } = useIsOpen();
  const rows = useFirstSteps();
  return isOpen && rows.length > 0 && <OnboardingChecklist rows={rows} onClose={close} />;
}
