import { announcementRoutes } from './announcements';
import { attendanceRoutes } from './attendance';
import { authRoutes, openAuthRoutes } from './auth';
import { clockRoutes } from './clock';
import { employeeRoutes } from './employee';
import { employeeFormRoutes } from './employeeForm';
import { metaRoutes } from './meta';
import { newsRoutes } from './news';
import { notificationRoutes } from './notifications';
import { passwordRoutes } from './passwords';
import { phoneSignInRoutes } from './phoneSignIn';
import { pictureRoutes } from './pictures';
import { providerSignInRoutes } from './providerSignIn';
import { requestRoutes } from './requests';
import type { Call, ForeignRoute, Route, Routes } from './route';
import { scheduleRoutes } from './schedule';
import { shiftRoutes } from './shifts';
import { shopRoutes } from './shop';
import { signInRoutes } from './signIn';
import { staffRoutes } from './staff';
import { taskRoutes } from './tasks';
import { unitRoutes } from './units';

const open: Routes<Call> = {
  ...metaRoutes,
  ...openAuthRoutes,
  ...phoneSignInRoutes,
  ...pictureRoutes,
  ...providerSignInRoutes,
  ...signInRoutes,
};
const signedIn: Routes = {
  ...announcementRoutes,
  ...attendanceRoutes,
  ...authRoutes,
  ...clockRoutes,
  ...employeeRoutes,
  ...employeeFormRoutes,
  ...newsRoutes,
  ...notificationRoutes,
  ...requestRoutes,
  ...scheduleRoutes,
  ...shiftRoutes,
  ...shopRoutes,
  ...staffRoutes,
  ...taskRoutes,
  ...unitRoutes,
};

type Found =
  | { readonly foreign: ForeignRoute; readonly open?: never; readonly signedIn?: never }
  | { readonly foreign?: never; readonly open: Route<Call>; readonly signedIn?: never }
  | { readonly foreign?: never; readonly open?: never; readonly signedIn: Route };

export function findRoute(call: string): Found | undefined {
  const foreign = passwordRoutes[call];
  if (foreign) return { foreign };
  for (const name of [call, call.replace(/[^/]+(?=\/?$)/, ':id')]) {
    if (open[name]) return { open: open[name] };
    if (signedIn[name]) return { signedIn: signedIn[name] };
  }
}
