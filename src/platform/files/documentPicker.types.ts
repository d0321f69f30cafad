interface PickedDocument {
  /** The address of a copy that belongs to the app. */
  readonly path: string;
  readonly filename: string;
  /** Empty if the system doesn't know it. */
  readonly mime: string;
  /** In bytes. */
  readonly size: number;
}

/** Lets the user pick a file of any kind; undefined if they have cancelled. */
export type PickDocument = () => Promise<PickedDocument | undefined>;
