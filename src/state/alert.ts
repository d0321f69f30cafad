import { action } from './family';

/** The text and the buttons of a dialog. Each button shows only if its text or its action is given. */
export interface AlertRequest {
  readonly title?: string;
  readonly content?: string;
  readonly okButton?: () => void;
  readonly okButtonText?: string;
  readonly cancelButton?: () => void;
  readonly cancelButtonText?: string;
}

export const alertActions = {
  showModal: action('SHOW_MODAL', (payload: AlertRequest) => ({ payload })),
};
