import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { connectivity } from '@/platform/network/connectivity';
import type { ConnectionType } from '@/platform/network/connectivity.types';
import { wifi } from '@/platform/network/wifi';
import type { AccessPoint } from '@/platform/network/wifi.types';
import { getConnectionType } from '@/services/device/connection';
import { warn } from '@/services/reporting/warn';

/** The network connection, which may change while the user is still choosing. */
export function useConnection() {
  const [type, setType] = useState(getConnectionType);
  const [accessPoint, setAccessPoint] = useState<AccessPoint>();

  useEffect(() => {
    let latest = 0;
    async function update(next: ConnectionType) {
      latest += 1;
      const round = latest;
      setType(next);
      setAccessPoint(undefined);
      if (next !== 'wifi') return;
      const found = await wifi.read();
      if (round === latest) setAccessPoint(found);
    }
    const look = () => void connectivity.current().then(update).catch(warn);
    look();
    const stop = connectivity.onChange(next => void update(next).catch(warn));
    const watch = AppState.addEventListener('change', state => {
      if (state === 'active') look();
    });
    return () => {
      latest = Number.NaN;
      stop();
      watch.remove();
    };
  }, []);

  return { type, accessPoint };
}
