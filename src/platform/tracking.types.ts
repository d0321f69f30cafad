import type { Permission } from './permissions.types';
import type { Fix } from './position.types';

export interface TrackedFix extends Fix {
  readonly uuid: string;
  /** Between 0 and 1; -1 when the phone can't tell. */
  readonly batteryLevel: number;
}

export interface TrackingOptions {
  /** How many metres apart the positions are. */
  readonly distance: number;
  /** Android shows both in a notification for as long as it goes on. */
  readonly title: string;
  readonly body: string;
}

/** Positions that come in also while the app is closed, and after the phone was restarted. */
export interface Tracking {
  readonly isAvailable: boolean;
  /** Call it as the script starts: the system may have started it for this alone, and forgets an unknown task. */
  onMoved(listener: (fixes: readonly TrackedFix[]) => Promise<void>): void;
  isOn(): Promise<boolean>;
  /** While it is on, the options take the place of the earlier ones. */
  start(options: TrackingOptions): Promise<void>;
  stop(): Promise<void>;
  /** To know the position at any time, not only while the app is used. */
  readonly permission: Permission;
}
