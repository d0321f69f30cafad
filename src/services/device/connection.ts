import { connectivity } from '@/platform/network/connectivity';
import type { ConnectionType } from '@/platform/network/connectivity.types';

let connectionType: ConnectionType = 'unknown';
const hold = (type: ConnectionType) => {
  connectionType = type;
};

/** Sent with each clock event. */
export const getConnectionType = () => connectionType;

/** The platform only reports changes, so the initial type has to be read. */
export function watchConnection() {
  connectivity.onChange(hold);
  void connectivity.current().then(hold);
}
