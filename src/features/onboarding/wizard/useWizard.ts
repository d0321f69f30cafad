/*
 * Keeps the state of the wizard: the entries, the current page and how far back people may go.
 * Going on checks the page's step, sends it behind a spinner, stores what came back and only then
 * opens the next page. Entries and page are handed to the draft, so an interrupted set-up can
 * continue. The lists loaded here supply the default times and access group that the steps need as
 * context.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { type Load, useLoad } from '@/records/useLoad';
import { useSubmit } from '@/records/useSubmit';
import { showBriefMessage } from '@/services/notices';
import { behindSpinner } from '@/services/notices/overlays';
import type { QueryOf } from '@/services/rest/endpoints';
import { type ElementItem, selectors, type Unit } from '@/state';
import { useIntl } from '@/ui/intl';
import { forgetDraft, useKeptDraft } from '../draft';
import { findFirstPage, lockedBefore } from './findFirstPage';
import { createSetup, type Setup } from './setup';
import { showCompletion } from './showCompletion';
import { type Context, readAll, steps } from './steps';

const LAST_PAGE = 9;
/**
 * Loading has ended without a single row, whether it failed or the list is empty.
 */
const isMissing = ({ data, isLoading }: Load<readonly unknown[]>) => !(isLoading || data?.length);
const find = ({ data }: Load<readonly ElementItem[]>, wanted: number) =>
  data?.find(({ value }) => Number(value) === wanted);

/** These lists don't change, so one that is there stays good if loading it again fails. */
function useList<P extends 'element/list' | 'group/list'>(path: P, query?: QueryOf<P>) {
  const load = useLoad(() => readAll(path, query), '');
  return load.data ? { ...load, error: undefined } : load;
}

/**
 * Grouped in one object so that isStuck can test them all in one go.
 */
function useLists() {
  const hours = useList('element/list', { type: 'hour_working' });
  const minutes = useList('element/list', { type: 'minute_working' });
  const groups = useList('group/list');
  return { hours, minutes, groups };
}

/**
 * Times run from 8:00 to 17:30 until others are chosen, since setup.times is spread over these
 * defaults. The default access group is the last in its list.
 */
function useContext(setup: Setup, { hours, minutes, groups }: ReturnType<typeof useLists>): Context {
  const { locale } = useIntl();
  const dialCode = useSelector(selectors.getDialCodeByLocation);
  const organization = useSelector(selectors.getUserOrganization);
  return {
    times: {
      start_hour: find(hours, 8),
      start_minute: find(minutes, 0),
      end_hour: find(hours, 17),
      end_minute: find(minutes, 30),
      ...setup.times,
    },
    hours: hours.data ?? [],
    defaultGroup: groups.data?.at(-1),
    dialCode,
    userId: organization?.user_id,
    locale,
  };
}

/** What has to survive a restart. */
export interface Typed {
  readonly setup: Setup;
  readonly page: number;
}

export interface Start {
  /** Which company is set up. */
  readonly of: string;
  readonly branches: readonly Unit[];
  readonly typed?: Typed;
}

export function useWizard({ of, branches, typed }: Start) {
  const { formatMessage } = useIntl();
  const shop = useSelector(selectors.getShop);
  const privileges = useSelector(selectors.getPrivilege);
  // These starting values are computed on the first render only, so a later update of the shop
  // doesn't move people to another page.
  const [setup, setSetup] = useState(() => createSetup(branches, typed?.setup));
  const [page, setPage] = useState(() => findFirstPage(shop, branches.length > 0, typed?.page));
  // The lowest page that going back can reach. Resuming on page 5 locks it at 5, while resuming on
  // page 3 leaves it at 1.
  const [lockedPage, setLockedPage] = useState(() => lockedBefore(page));
  useKeptDraft<Typed>(of, { setup, page });
  const [hasFailed, setHasFailed] = useState(false);
  const { busy, submit } = useSubmit();
  const lists = useLists();
  const context = useContext(setup, lists);
  // Merges into the latest state and not into the setup of this render, because send calls it
  // after waiting for the service.
  const change = (part: Partial<Setup>) => setSetup(held => ({ ...held, ...part }));

  function open(next: number, isLocked: boolean) {
    setPage(next);
    if (isLocked) setLockedPage(next);
  }

  async function send(step: NonNullable<(typeof steps)[number]>) {
    try {
      const { part, failure } = await step.send(setup, context);
      // Has to come before the throw: rows that were created are then marked as made, and the next
      // attempt skips them.
      change(part);
      if (failure) throw failure;
    } catch (error) {
      setHasFailed(true);
      throw error;
    }
  }

  function goOn() {
    const step = steps[page];
    if (page === LAST_PAGE) {
      void forgetDraft();
      return showCompletion(privileges);
    }
    // Pages 1, 2 and 8 send nothing. Leaving 1 or 2 keeps the way back open; leaving 8 locks page
    // 9.
    if (!step) return open(page + 1, page > 7);
    const problem = step.findProblem(setup, context);
    if (problem) return showBriefMessage(formatMessage(problem));
    void submit(() => behindSpinner(send(step)), {
      onSent() {
        setHasFailed(false);
        // Locked, because the entries of the page just left are now on the service: after page 3
        // is sent, page 4 has no way back.
        open(page + 1, true);
      },
      isRepeatable: true,
    });
  }

  return {
    setup,
    change,
    page,
    goOn,
    goBack: page > lockedPage ? () => setPage(page - 1) : undefined,
    busy,
    /** Whether the service keeps the founder from going on. */
    isStuck: hasFailed || Object.values(lists).some(isMissing),
    lists,
    context,
  };
}
export type Wizard = ReturnType<typeof useWizard>;
