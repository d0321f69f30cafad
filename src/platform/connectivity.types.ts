/** "wifi", "cellular", "none" and the platform's other words; "unknown" when it can't tell. */
export type ConnectionType = string;

export interface Connectivity {
  current(): Promise<ConnectionType>;
  onChange(listener: (type: ConnectionType) => void): () => void;
}
