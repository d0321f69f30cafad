import { getShown } from '@/platform/navigation';
import { back } from '@/services/navigation';

function isOpen(id: string) {
  const { layouts, overlays } = getShown();
  return layouts.has(id) || overlays.some(overlay => overlay.id === id);
}

/**
 * What the buttons of a dialog do: their callback, which closes the dialog itself, or without one the way back.
 * Nothing once the dialog has gone: a finger may come down twice before it vanishes.
 */
export const answering =
  (componentId?: string) =>
  (callback: () => void = () => back(componentId)) =>
  () => {
    if (!componentId || isOpen(componentId)) callback();
  };
