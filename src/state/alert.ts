import { action } from './family';

/** What a dialog says, and what its buttons do. A button stands there once its text or its action is named. */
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
