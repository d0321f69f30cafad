/** A clock to keep until the service has it. */
export interface NewClockRecord {
  readonly user_id: string;
  /** People may have several workplaces under one `user_id`. */
  readonly shop_id: string;
  readonly date: string;
  readonly time: string;
  readonly status?: string;
  readonly shift?: object;
  readonly data?: object;
  /** When it was first sent, if no answer came: milliseconds since 1970. */
  readonly triedAt?: number;
  /** The photo. No two may have the same name. */
  readonly image: { readonly name: string; readonly mime: string };
}

export interface ClockRecord extends NewClockRecord {
  /** Never given twice. */
  readonly id: string;
}

/** A table that outlives restarts and updates of the app. */
export interface ClockRecords {
  /** Takes the photo from where the camera left it. Keeps both or, as on a full device, rejects and keeps neither. */
  insert(record: NewClockRecord, photo: string): Promise<void>;
  /** In the order in which they were written. */
  listByUser(user_id: string): Promise<readonly ClockRecord[]>;
  /** With an address from which the photo can be sent; undefined once the record has gone. */
  read(id: string): Promise<(ClockRecord & { readonly photo?: string }) | undefined>;
  /** With its photo. */
  deleteForever(id: string): Promise<void>;
}
