import type { Permission } from '../permissions/types';

/** A reading of the position. What the device doesn't know is left out. */
export interface Fix {
  readonly latitude: number;
  readonly longitude: number;
  /** The radius in metres within which the device probably is. */
  readonly accuracy?: number;
  readonly altitude?: number;
  readonly altitudeAccuracy?: number;
  /** Metres per second; negative if iOS doesn't know it. */
  readonly speed?: number;
  readonly speedAccuracy?: number;
  /** Degrees clockwise from north. */
  readonly course?: number;
  readonly courseAccuracy?: number;
  readonly timestamp: number;
  /** Whether another app has faked the position. */
  readonly mocked: boolean;
}

export interface Position {
  /**
   * Only precise positions count. If the user allows only approximate ones, the system is asked once more after each
   * start; then the answer is "blocked", because only its settings can change that.
   */
  readonly permission: Permission;
  /** Rejects if there is no reading in time. */
  read(timeoutMs: number): Promise<Fix>;
  /** Calls `onFix` with each reading. Returns a function that stops this. */
  watch(onFix: (fix: Fix) => void, onFail: (error: unknown) => void): () => void;
}
