import { Messages } from '@/messages/common';
import { Form } from '@/platform/files/form';
import { addFiles } from '@/services/files/fileParts';
import { AppButton } from '@/ui/buttons/Button';
import { DocumentPicker } from '@/ui/files/DocumentPicker';
import { useFiles } from '@/ui/files/useFiles';
import { useIntl } from '@/ui/intl';
import { useSubmit } from '@/ui/useSubmit';
import { showAnswer } from './handlers';
import { Section } from './Section';

export function Files() {
  const { formatMessage } = useIntl();
  const files = useFiles();
  const { busy, submit } = useSubmit();
  const build = async () => addFiles(new Form(), await files.ready(), { list: 'images_name[]' });
  return (
    <Section title="DocumentPicker">
      <DocumentPicker label={formatMessage(Messages.documents)} files={files} />
      <AppButton
        bordered
        busy={busy}
        label="addFiles"
        onPress={() => submit(build, { onSent: ({ parts }) => showAnswer(parts) })}
      />
    </Section>
  );
}
