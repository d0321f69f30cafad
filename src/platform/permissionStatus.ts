import type { PermissionStatus } from './permissions.types';

/** What Expo's modules answer, in our words. */
export function toPermissionStatus(answer: {
  readonly granted: boolean;
  readonly canAskAgain: boolean;
}): PermissionStatus {
  if (answer.granted) return 'granted';
  return answer.canAskAgain ? 'denied' : 'blocked';
}
