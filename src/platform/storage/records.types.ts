/** A clock event, as the device keeps it. */
export interface ClockRecord {
  readonly id: string;
  readonly user_id: string;
  /** People may have several workplaces under one `user_id`. */
  readonly shop_id: string;
  readonly date: string;
  readonly time: string;
  readonly status?: string;
  readonly shift?: object;
  readonly data?: object;
  /** The photo, whose name must be unique. */
  readonly image?: { readonly name: string; readonly mime: string; readonly timezone?: string };
  /** What has become of it, and what is needed to find that out. */
  readonly progress: object;
}

/** A table that is kept when the app restarts or is updated. */
export interface ClockRecords {
  /**
   * Stores the record in place of an earlier one with its id. Copies the photo from where the camera has put it:
   * rejects and stores neither, for example if the device is full.
   */
  put(record: ClockRecord, photo?: string): Promise<void>;
  listByUser(user_id: string): Promise<readonly ClockRecord[]>;
  /** Includes the address from which the photo can be sent. Undefined if the record no longer exists. */
  read(id: string): Promise<(ClockRecord & { readonly photo?: string }) | undefined>;
  /** Also deletes the photo. */
  deleteForever(id: string): Promise<void>;
}
