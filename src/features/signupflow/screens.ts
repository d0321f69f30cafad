import type { ScreenTable } from '@/services/navigation/screenTable';

export const screens: ScreenTable = {
  INTRO: () => import('./Intro'),
  JOIN_YOUR_TEAM: () => import('./JoinYourTeam'),
  PERMISSION_ASKING: () => import('./PermissionAsking'),
};
