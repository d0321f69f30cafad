/** A change on a channel; `sub_name` says what has changed. */
export interface ApiChangeMessage {
  /** The channel's name. */
  readonly eventName: string;
  readonly data: { readonly sub_name?: string; readonly data?: unknown };
}

/** A message from the server (DDP, version 1). Each kind of message uses some of these fields. */
export interface ServerMessage {
  readonly msg?: string;
  readonly id?: string;
  readonly collection?: string;
  readonly fields?: ApiChangeMessage['data'];
  readonly error?: { readonly error: string | number; readonly reason?: string };
  readonly result?: unknown;
}

/** Keeps the server's format of a change out of the rest of the app. */
export const readChange = ({ collection = '', fields = {} }: ServerMessage): ApiChangeMessage => ({
  eventName: collection,
  data: fields,
});
