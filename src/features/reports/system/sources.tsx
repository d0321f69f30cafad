/*
 * Turns the sources of dashboards into menu rows with a title and an icon. A source without a text
 * is reported and skipped, so the others still appear.
 */
import type { ReactNode } from 'react';
import { IconKpi } from '@/icons/accountMenu';
import { IconPeople } from '@/icons/records';
import { IconBanknote, IconCalendarCheck, IconDocuments, IconIdCards } from '@/icons/reports';
import { findText } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages, Sources } from '@/messages/reports';
import { notify } from '@/services/reporting/crashReporter';

export interface Source {
  readonly key: string;
  /** The id of a text. */
  readonly key_name?: string;
}

const icons: Readonly<Record<string, ReactNode>> = {
  employee: <IconPeople />,
  timekeeping: <IconCalendarCheck />,
  payroll: <IconBanknote />,
  kpi: <IconKpi width={18} height={18} />,
  recruitment: <IconIdCards />,
};
/**
 * Where names coincide, the later spread wins: `Sources` goes before `Messages`, and that before
 * `Common`.
 */
const names = { ...Common, ...Messages, ...Sources };

/** What the dashboards are about. One without a name that people can read is left out. */
export const toSourceRows = (sources: readonly Source[]) =>
  sources.flatMap(({ key, key_name }) => {
    // `key_name` is looked up among all names, but the fallback `key` among `Sources` alone.
    const title = findText(names, key_name) ?? findText(Sources, key);
    if (title) return [{ key, title, icon: icons[key] ?? <IconDocuments /> }];
    notify(new Error(`No text for the report source ${key_name}`));
    return [];
  });
