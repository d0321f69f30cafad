import * as clock from '@/effects/clock/workflows';
import * as session from '@/effects/session/workflows';
import * as signIn from '@/effects/signin/workflows';
import * as start from '@/effects/start/workflows';
import type { Workflows } from '@/effects/watch';
import * as work from '@/effects/work/workflows';
import { mergeTables } from '@/platform/mergeTables';

/** What a folder of workflows offers: those that always run, and those that end with the session. */
interface Folder {
  readonly appWorkflows?: Workflows;
  readonly sessionWorkflows?: Workflows;
}
const folders: readonly Folder[] = [clock, session, signIn, start, work];

export const appWorkflows = mergeTables(folders.map(folder => folder.appWorkflows ?? {}));
export const sessionWorkflows = mergeTables(folders.map(folder => folder.sessionWorkflows ?? {}));
// A type can't be in both either.
mergeTables([appWorkflows, sessionWorkflows]);
