import { takeLatest } from 'typed-redux-saga';
import { hideSpinner, showSpinner } from '@/services/notices/overlays';
import { showAlert } from '../alert';
import { later, type Workflows } from '../watch';
import { setLocale, setLocaleManual } from './locale';
import { loadInitialState } from './start';
import { checkForUpdate } from './updates';

const environment = () => import('./environment');
const versionCheck = () => import('./versionCheck');

export const appWorkflows: Workflows = {
  LOAD_INITIAL_STATE_REQUEST: [takeLatest, loadInitialState],
  SHOW_SPINNER: [takeLatest, ({ msg }) => showSpinner(msg)],
  HIDE_SPINNER: [takeLatest, hideSpinner],
  SHOW_MODAL: [takeLatest, showAlert],
  SET_LOCALE: [takeLatest, setLocale],
  SET_LOCALE_MANUAL: [takeLatest, setLocaleManual],
  CHANGE_DEV_MODE: [takeLatest, later(environment, 'changeDevMode')],
  CHECK_VERION_REQUEST: [takeLatest, later(versionCheck, 'checkVersion')],
  CHECK_CODEPUSH_UPDATE: [takeLatest, checkForUpdate],
};
