import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/tasks';
import { AppButton } from '@/ui/buttons/Button';
import { FileTiles } from '@/ui/files/FileTiles';
import { ViewDocument } from '@/ui/files/ViewDocument';
import { useIntl } from '@/ui/intl';
import { FailedLoad } from '@/ui/states/FailedLoad';
import { Section } from './Section';
import type { TaskFiles } from './useTaskFiles';

export function TaskFileList({ files }: { readonly files: TaskFiles }) {
  const { formatMessage } = useIntl();
  const { stored, unsent, send, drop } = files;
  return (
    <>
      {stored.rows.length > 0 && (
        <Section title={formatMessage(Common.attachments)}>
          <ViewDocument data={stored.rows} />
        </Section>
      )}
      {stored.failure && <FailedLoad isRow error={stored.failure.error} retry={stored.retry} />}
      {unsent.length > 0 && (
        <Section title={formatMessage(Messages.unsent_files)}>
          <FileTiles files={unsent} onRemove={drop} />
          <AppButton bordered label={formatMessage(Messages.send_again)} onPress={() => void send()} />
        </Section>
      )}
    </>
  );
}
