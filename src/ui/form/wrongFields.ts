/*
 * Brings the user to the topmost field with an error. Fields enter a set that they get through
 * context, and the page that made the set watches a counter. Raising the counter makes the page
 * measure its fields, focus one and scroll to it.
 */
import { createContext, type RefObject, use, useEffect, useState } from 'react';
import type { ScrollViewInstance, ViewInstance } from 'react-native';
import { createValue } from '@/platform/value';
import { theme } from '@/theme';

/** A field with an error. */
export interface WrongField {
  readonly view: RefObject<ViewInstance | null>;
  /** What is typed into or pressed. */
  readonly input?: RefObject<{ focus(): void } | null>;
}

/** Those of the page around them. */
export const WrongFields = createContext<Set<WrongField>>(new Set());

export function useWrongField({ view, input }: WrongField) {
  const fields = use(WrongFields);
  useEffect(() => {
    // Cleanup deletes by identity, so it needs this very object.
    const field = { view, input };
    fields.add(field);
    return () => void fields.delete(field);
  }, [fields, view, input]);
}

/**
 * Its number means nothing; each request only has to change it.
 */
const calls = createValue(0);

/** Leads to the first field with an error in the open form. */
export const showWrongFields = () => calls.set(calls.get() + 1);

export function useWrongFields(page: RefObject<ScrollViewInstance | null>) {
  // Made once and then mutated, so fields come and go without rendering the page again.
  const [fields] = useState(() => new Set<WrongField>());

  useEffect(() => {
    const measure = (field: WrongField) =>
      new Promise<{ readonly top: number; readonly field: WrongField }>(resolve => {
        const rows = page.current?.getInnerViewRef();
        if (rows) field.view.current?.measureLayout(rows, (_, top) => resolve({ top, field }));
      });
    return calls.watch(async () => {
      const places = await Promise.all([...fields].map(measure));
      // The set is in order of registration, not of position: with tops of 420 and 80, the field
      // at 80 wins.
      const [first] = places.sort((one, other) => one.top - other.top);
      if (!first) return;
      first.field.input?.current?.focus();
      page.current?.scrollTo({ y: first.top - theme.space.page });
    });
  }, [page, fields]);

  return fields;
}
