import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { position } from '@/platform/position';
import type { Fix } from '@/platform/position.types';
import { storage } from '@/platform/storage';
import {
  executeGetUserLocation,
  isLocationGranted,
  isPermissionGranted,
  requestLocationPermissionWithCheck,
  setCurrentLocation,
} from '@/services/position';
import { StorageKeys } from '@/services/storageKeys';
import { warn } from '@/services/warn';

interface Options {
  /** Positions are asked for only where somebody wants them. */
  readonly isWanted: boolean;
  /** Told of each position, and of nothing once the permission is gone. */
  readonly onLocationUpdate?: (fix?: Fix) => void;
  readonly onPermissionAuthorized?: (isAuthorized: boolean) => void;
}

/** Where the user is, for as long as a map is shown and the permission lasts. */
export function useUserPosition({ isWanted, onLocationUpdate, onPermissionAuthorized }: Options) {
  const [isAuthorized, setAuthorized] = useState(false);
  const [fix, setFix] = useState<Fix>();
  const [phase, setPhase] = useState<'waiting' | 'failed' | 'known'>();
  const [round, setRound] = useState(0);
  const known = useRef(false);
  const isOn = isAuthorized && isWanted;

  function learn(answer: boolean) {
    if (answer === known.current) return;
    known.current = answer;
    setAuthorized(answer);
    if (!answer) {
      setFix(undefined);
      setPhase(undefined);
      setCurrentLocation();
      onLocationUpdate?.();
    }
    onPermissionAuthorized?.(answer);
  }

  const check = useEffectEvent(() => void isLocationGranted().then(learn, warn));
  useEffect(() => {
    check();
    const watch = AppState.addEventListener('change', state => {
      if (state === 'active') check();
    });
    return () => watch.remove();
  }, []);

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
    /** Answers whether the position may be used. */
    async requestLocationPermission() {
      storage.setItem(StorageKeys.SHOW_LOCATION_GUIDE, '1').catch(warn);
      const status = await requestLocationPermissionWithCheck();
      // Who may still be asked has refused only this time.
      if (status !== 'denied') learn(isPermissionGranted(status));
      return isPermissionGranted(status);
    },
  };
}
