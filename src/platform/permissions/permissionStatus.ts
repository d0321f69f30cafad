import type { PermissionStatus } from './types';

/** Translates the answers of Expo's modules. */
export function toPermissionStatus(answer: {
  readonly granted: boolean;
  readonly canAskAgain: boolean;
}): PermissionStatus {
  if (answer.granted) return 'granted';
  return answer.canAskAgain ? 'denied' : 'blocked';
}
