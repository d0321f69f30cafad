import { getShown } from '@/platform/navigation';
import { leaveScreen } from '@/services/navigation';

function isOpen(id: string) {
  const { layouts, overlays } = getShown();
  return layouts.has(id) || overlays.some(overlay => overlay.id === id);
}

/**
 * Makes the press handlers of a dialog's buttons. A handler runs its callback, which has to close the dialog
 * itself; without a callback it just closes the dialog. Once the dialog has closed it does nothing, because a
 * button can be tapped twice before it disappears.
 */
export const answering =
  (componentId?: string) =>
  (callback: () => void = () => leaveScreen(componentId)) =>
  () => {
    if (!componentId || isOpen(componentId)) callback();
  };
