import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { position } from '@/platform/position';
import type { Fix } from '@/platform/position/types';
import { storage } from '@/platform/storage';
import {
  executeGetUserLocation,
  isLocationGranted,
  isPermissionGranted,
  requestLocationPermissionWithCheck,
  setCurrentLocation,
} from '@/services/device/position';
import { warn } from '@/services/reporting/warn';
import { StorageKeys } from '@/services/storageKeys';
import { useForeground } from '../useForeground';

interface Options {
  /** The position is only requested while this is set. */
  readonly isWanted: boolean;
  /** Called with each position, and with nothing once the permission is gone. */
  readonly onLocationUpdate?: (fix?: Fix) => void;
  readonly onPermissionAuthorized?: (isAuthorized: boolean) => void;
}

/** The user's position, for as long as the map is shown and the permission lasts. */
export function useUserPosition({ isWanted, onLocationUpdate, onPermissionAuthorized }: Options) {
  const [isAuthorized, setAuthorized] = useState(false);
  const [fix, setFix] = useState<Fix>();
  const [phase, setPhase] = useState<'waiting' | 'failed' | 'known'>();
  const [round, setRound] = useState(0);
  const known = useRef(false);
  const isOn = isAuthorized && isWanted;

  function applyPermission(isGranted: boolean) {
    if (isGranted === known.current) return;
    known.current = isGranted;
    setAuthorized(isGranted);
    if (!isGranted) {
      setFix(undefined);
      setPhase(undefined);
      setCurrentLocation();
      onLocationUpdate?.();
    }
    onPermissionAuthorized?.(isGranted);
  }

  const check = () => void isLocationGranted().then(applyPermission, warn);
  const checkAtStart = useEffectEvent(check);
  useEffect(() => checkAtStart(), []);
  useForeground(check);

  const found = useEffectEvent((next: Fix) => {
    setFix(next);
    setPhase('known');
    setCurrentLocation(next);
    onLocationUpdate?.(next);
  });
  useEffect(() => {
    if (!isOn) return;
    let isCurrent = true;
    setPhase('waiting');
    const stop = position.watch(next => found(next), warn);
    void executeGetUserLocation().then(next => {
      if (!isCurrent) return;
      if (next) found(next);
      else setPhase(now => (now === 'waiting' ? 'failed' : now));
    });
    return () => {
      isCurrent = false;
      stop();
    };
  }, [isOn, round]);

  return {
    fix,
    phase,
    getCurrentLocation: () => setRound(round + 1),
    /** Resolves to whether the position may be used. */
    async requestLocationPermission() {
      storage.setItem(StorageKeys.SHOW_LOCATION_GUIDE, '1').catch(warn);
      const status = await requestLocationPermissionWithCheck(true);
      // "denied" isn't final: the user can be asked again.
      if (status !== 'denied') applyPermission(isPermissionGranted(status));
      return isPermissionGranted(status);
    },
  };
}
