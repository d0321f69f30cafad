/** A change on a channel; `sub_name` says what has changed. */
export interface ApiChangeMessage {
  /** The channel's name. */
  readonly eventName: string;
  readonly data: { readonly sub_name?: string; readonly data?: unknown };
}

/** What the server sends (DDP, version 1): each kind fills some of these. */
export interface ServerMessage {
  readonly msg?: string;
  readonly id?: string;
  readonly collection?: string;
  readonly fields?: ApiChangeMessage['data'];
  readonly error?: { readonly error: string | number; readonly reason?: string };
  readonly result?: unknown;
}

/** The one place that knows how the server writes a change. */
export const readChange = ({ collection = '', fields = {} }: ServerMessage): ApiChangeMessage => ({
  eventName: collection,
  data: fields,
});
