import { hideSpinner, showSpinner } from '@/services/notices/overlays';
import { showAlert } from '../alert';
import { later, type Workflows } from '../watch';
import { setLocale, setLocaleManual } from './locale';
import { loadInitialState } from './start';
import { checkForUpdate } from './updates';

const environment = () => import('./environment');
const versionCheck = () => import('./versionCheck');

export const appWorkflows: Workflows = {
  LOAD_INITIAL_STATE_REQUEST: ['latest', loadInitialState],
  SHOW_SPINNER: ['latest', ({ msg }) => showSpinner(msg)],
  HIDE_SPINNER: ['latest', hideSpinner],
  SHOW_MODAL: ['latest', showAlert],
  SET_LOCALE: ['latest', setLocale],
  SET_LOCALE_MANUAL: ['latest', setLocaleManual],
  CHANGE_DEV_MODE: ['latest', later(environment, 'changeDevMode')],
  CHECK_VERION_REQUEST: ['latest', later(versionCheck, 'checkVersion')],
  CHECK_CODEPUSH_UPDATE: ['latest', checkForUpdate],
};
