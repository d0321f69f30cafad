import type { ScreenTable } from '@/services/navigation/screenTable';
import { readPage, readPlace, readReport, readSite, readSurvey } from './readers';

const nothing = () => ({});
const browser = { load: () => import('./help/Browser'), read: readSite };

export const screens = {
  TAB_ACCOUNT: () => import('./AccountTab'),
  LOGIN_PROFILE: { load: () => import('./profile/Profile'), read: nothing },
  NOTIFICATION_SETTING: { load: () => import('./settings/Settings'), read: nothing },
  ADMIN_PANEL_LOGIN: () => import('./webadmin/WebAdmin'),
  MODAL_SURVEY: { load: () => import('./survey/Survey'), read: readSurvey },
  CHOOSE_COUNTRY: () => import('./country/ChooseCountry'),

  HELP_AND_SUPPORT: { load: () => import('./help/Ticket'), read: nothing },
  CONTEXT_HELP_MODAL: { load: () => import('./help/HelpMenu'), read: nothing },
  SUPPORT_24_7: { load: () => import('./help/SupportPage'), read: nothing },
  HELP_CENTER: { load: () => import('./help/HelpCenter'), read: nothing },
  DEMO_HELP_MODAL: { load: () => import('./help/DemoHelp'), read: nothing },
  TERM_OF_USE: { load: () => import('./help/TermsOfUse'), read: nothing },
  REPORT_PROBLEMS: { load: () => import('./help/ProblemReport'), read: readReport },
  DEVEPLOPER: { load: () => import('./Diagnostics'), read: nothing },
  WEB_VIEW: { load: () => import('./help/SitePage'), read: readPage },
  AUTH_BROWSER: browser,
  BROWSER: browser,

  INTRODUCE_APP_HOXLY: { load: () => import('./referral/Referral'), read: nothing },
  PARTNERS: { load: () => import('./referral/Offers'), read: nothing },
  MAPVIEW: { load: () => import('./place/SharedPlace'), read: readPlace },
} satisfies ScreenTable;
