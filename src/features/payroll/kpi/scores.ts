import { useState } from 'react';
import { Messages } from '@/messages/payroll';
import { createValue } from '@/platform/value';
import { back } from '@/services/navigation';
import { behindSpinner } from '@/services/notices/overlays';
import { useIntl } from '@/ui/intl';
import { askToDiscard, useUnsaved } from '@/ui/useUnsaved';

const PAUSE_MS = 500;

/** A score that was typed, until the service has it. */
interface Unsaved {
  /** How people tell it from the others. */
  readonly name: string;
  readonly send: () => Promise<unknown>;
  readonly pause: ReturnType<typeof setTimeout>;
  /** Why the last try has failed. */
  readonly error?: unknown;
}

/** Saves each score of a page by itself, whenever its user pauses. */
function createScores() {
  const unsaved = createValue<Readonly<Record<string, Unsaved | undefined>>>({});
  const hold = (field: string, score?: Unsaved) => unsaved.set({ ...unsaved.get(), [field]: score });
  const turns = new Map<string, Promise<void>>();

  async function send(field: string) {
    const score = unsaved.get()[field];
    if (!score) return;
    clearTimeout(score.pause);
    let left: Unsaved | undefined;
    try {
      await score.send();
    } catch (error) {
      left = { ...score, error };
    }
    // What was typed meanwhile has a turn of its own.
    if (unsaved.get()[field] === score) hold(field, left);
  }
  /** One request at a time for each field, so the newest text always comes last. */
  function save(field: string) {
    const turn = (turns.get(field) ?? Promise.resolve()).then(() => send(field));
    turns.set(field, turn);
    return turn;
  }

  return {
    useError: (field: string) => unsaved.useValue(now => now[field]?.error),
    useIsUnsaved: () => unsaved.useValue(now => Object.values(now).some(Boolean)),
    getUnsaved: () => Object.values(unsaved.get()).flatMap(score => score?.name ?? []),
    change(field: string, score: Pick<Unsaved, 'name' | 'send'>) {
      clearTimeout(unsaved.get()[field]?.pause);
      hold(field, { ...score, pause: setTimeout(save, PAUSE_MS, field) });
    },
    /** What was typed is given up for what somebody else has entered. */
    drop(field: string) {
      clearTimeout(unsaved.get()[field]?.pause);
      hold(field);
    },
    saveAll: () => Promise.all(Object.keys(unsaved.get()).map(save)),
  };
}
export type Scores = ReturnType<typeof createScores>;

/** The page around only closes once all are saved, or people know which ones aren't. */
export function useScores(componentId: string) {
  const { formatMessage } = useIntl();
  const [scores] = useState(createScores);
  async function ask() {
    await behindSpinner(scores.saveAll());
    const names = scores.getUnsaved().join('\n');
    if (!names) return back(componentId);
    await askToDiscard(componentId, formatMessage(Messages.kpi_not_saved, { names }));
  }
  useUnsaved(scores.useIsUnsaved(), { ask });
  return scores;
}
