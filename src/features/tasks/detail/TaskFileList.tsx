/*
 * Draws the files of a task in two separate parts that take the same TaskFiles: the stored ones,
 * and the unsent ones with buttons to send them again or drop them.
 */
import { useContext, useEffect } from 'react';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/tasks';
import { AppButton } from '@/ui/buttons/Button';
import { Card } from '@/ui/cards/Card';
import { FileTiles } from '@/ui/files/FileTiles';
import { ViewDocument } from '@/ui/files/ViewDocument';
import { useIntl } from '@/ui/intl';
import { Discussion } from '@/ui/pages/discussion';
import { Section } from '@/ui/Section';
import { FailedLoad } from '@/ui/states/FailedLoad';
import type { TaskFiles } from './useTaskFiles';

/**
 * Rows and failure are checked independently, so files that are already there stay visible above a
 * failed load.
 */
export function TaskFileList({ files }: { readonly files: TaskFiles }) {
  const { formatMessage } = useIntl();
  const { stored } = files;
  return (
    <>
      {stored.rows.length > 0 && (
        <Section title={formatMessage(Common.attachments)}>
          <Card>
            <ViewDocument data={stored.rows} />
          </Card>
        </Section>
      )}
      {stored.failure && <FailedLoad isRow error={stored.failure.error} retry={stored.retry} />}
    </>
  );
}

export function UnsentFiles({ files }: { readonly files: TaskFiles }) {
  const { formatMessage } = useIntl();
  const { showTop } = useContext(Discussion);
  const { unsent, send, drop } = files;
  const isEmpty = unsent.length === 0;
  // Depends on whether there are files, not on how many, so a second unsent file doesn't call
  // showTop again. The hook has to stay above the early return, as hooks must run in the same
  // order on every render.
  useEffect(() => void (isEmpty || showTop()), [isEmpty, showTop]);
  if (isEmpty) return null;
  return (
    <Section title={formatMessage(Messages.unsent_files)}>
      <Card>
        <FileTiles files={unsent} onRemove={drop} />
        <AppButton bordered label={formatMessage(Common.send_again)} onPress={() => void send()} />
      </Card>
    </Section>
  );
}
