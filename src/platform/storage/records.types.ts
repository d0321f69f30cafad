/** A clock event that is kept until the service has it. */
export interface NewClockRecord {
  readonly user_id: string;
  /** People may have several workplaces under one `user_id`. */
  readonly shop_id: string;
  readonly date: string;
  readonly time: string;
  readonly status?: string;
  readonly shift?: object;
  readonly data?: object;
  /** When it was first sent without getting an answer, in milliseconds since 1970. */
  readonly triedAt?: number;
  /** The photo, whose name must be unique. */
  readonly image: { readonly name: string; readonly mime: string; readonly timezone?: string };
}

export interface ClockRecord extends NewClockRecord {
  /** Never used again, even after the record has been deleted. */
  readonly id: string;
}

/** A table that is kept when the app restarts or is updated. */
export interface ClockRecords {
  /**
   * Copies the photo from where the camera has put it. Stores both the record and the photo, or rejects and
   * stores neither, for example if the device is full. Resolves to the record's id.
   */
  insert(record: NewClockRecord, photo: string): Promise<string>;
  /** Replaces the record's `data`. */
  complete(id: string, data: object): Promise<void>;
  /** In the order in which they were written. */
  listByUser(user_id: string): Promise<readonly ClockRecord[]>;
  /** Includes the address from which the photo can be sent. Undefined if the record no longer exists. */
  read(id: string): Promise<(ClockRecord & { readonly photo?: string }) | undefined>;
  /** Also deletes the photo. */
  deleteForever(id: string): Promise<void>;
}
