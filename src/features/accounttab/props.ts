interface WebPageProps {
  readonly title: string;
  readonly url: string;
}

interface BrowserProps {
  readonly title: string;
  readonly source: { readonly url: string };
}

interface WebAdminProps {
  /** The scanned QR code. */
  readonly code: string;
}

interface SurveyProps {
  readonly survey_code: string;
}

interface ProblemReportProps {
  /** "shift-in-out" sends the log of clock events along. */
  readonly reportType?: string;
}

interface MapPageProps {
  readonly place: { readonly latitude: number; readonly longitude: number; readonly name?: string };
}

declare module '@/services/navigation' {
  interface ScreenProps {
    TAB_ACCOUNT: object;
    LOGIN_PROFILE: object;
    NOTIFICATION_SETTING: object;
    CONTEXT_HELP_MODAL: object;
    SUPPORT_24_7: object;
    WEB_VIEW: WebPageProps;
    TERM_OF_USE: object;
    AUTH_BROWSER: BrowserProps;
    BROWSER: BrowserProps;
    HELP_AND_SUPPORT: object;
    REPORT_PROBLEMS: ProblemReportProps;
    INTRODUCE_APP_HOXLY: object;
    PARTNERS: object;
    HELP_CENTER: object;
    DEMO_HELP_MODAL: object;
    ADMIN_PANEL_LOGIN: WebAdminProps;
    MODAL_SURVEY: SurveyProps;
    DEVEPLOPER: object;
    MAPVIEW: MapPageProps;
  }
}
