import { useEffect, useState } from 'react';
import { hasPlaceSearch, type PlaceSuggestion, suggestPlaces } from '@/services/placeSearch';

const PAUSE = 200;

/**
 * Places for the text that somebody is typing; pass an empty one to close the list. Without the place search, or
 * while it fails, there are none, and the address can still be typed.
 */
export function usePlaceSuggestions(typed: string): readonly PlaceSuggestion[] {
  const [found, setFound] = useState<readonly PlaceSuggestion[]>([]);

  useEffect(() => {
    if (!typed || !hasPlaceSearch()) return setFound([]);
    let isLatest = true;
    const show = (places: readonly PlaceSuggestion[]) => isLatest && setFound(places);
    const timer = setTimeout(() => suggestPlaces(typed).then(show, () => show([])), PAUSE);
    return () => {
      isLatest = false;
      clearTimeout(timer);
    };
  }, [typed]);

  return typed ? found : [];
}
