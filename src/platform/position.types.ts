import type { Permission } from './permissions.types';

/** One reading of the position. What the device doesn't know is absent. */
export interface Fix {
  readonly latitude: number;
  readonly longitude: number;
  /** The radius in metres within which the device is, most probably. */
  readonly accuracy?: number;
  readonly altitude?: number;
  readonly altitudeAccuracy?: number;
  /** Metres a second; negative where iOS can't tell. */
  readonly speed?: number;
  readonly speedAccuracy?: number;
  /** Degrees clockwise from north. */
  readonly course?: number;
  readonly courseAccuracy?: number;
  readonly timestamp: number;
  /** Another app made it up. */
  readonly mocked: boolean;
}

export interface Position {
  /**
   * Only precise positions count. Where the user allows approximate ones the answer is "blocked": the
   * system's settings alone can change that.
   */
  readonly permission: Permission;
  /** Rejects when there is no reading in time. */
  read(timeoutMs: number): Promise<Fix>;
  /** Tells of each reading until the function that it returns is called. */
  watch(onFix: (fix: Fix) => void, onFail: (error: unknown) => void): () => void;
}
