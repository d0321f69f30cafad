import type { Permission } from '../permissions/types';
import type { Fix } from './types';

export interface TrackedFix extends Fix {
  readonly uuid: string;
  /** Between 0 and 1; -1 when the phone can't tell. */
  readonly batteryLevel: number;
}

export interface TrackingOptions {
  /** The distance between two positions, in metres. */
  readonly distance: number;
  /** While tracking is on, Android shows a notification with this title and body. */
  readonly title: string;
  readonly body: string;
}

/** Reports positions even while the app is closed, and after a restart of the phone. */
export interface Tracking {
  readonly isAvailable: boolean;
  /**
   * Call this as soon as the script starts: the system may have started it just for this task, and drops a
   * task that is not defined.
   */
  onMoved(listener: (fixes: readonly TrackedFix[]) => Promise<void>): void;
  isOn(): Promise<boolean>;
  /** If tracking is already on, this replaces its options. */
  start(options: TrackingOptions): Promise<void>;
  stop(): Promise<void>;
  /** The permission to read the position at any time, not only while the app is in use. */
  readonly permission: Permission;
}
