/** "wifi", "cellular", "none" or another word of the platform's; "unknown" if it can't tell. */
export type ConnectionType = string;

export interface Connectivity {
  current(): Promise<ConnectionType>;
  onChange(listener: (type: ConnectionType) => void): () => void;
}
