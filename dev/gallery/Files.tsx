import { Messages } from '@/messages/common';
import { Form } from '@/platform/files/form';
import { navigation } from '@/platform/navigation';
import { useSubmit } from '@/records/useSubmit';
import { addFiles } from '@/services/files/fileParts';
import { gotoRoute } from '@/services/navigation';
import { AppButton } from '@/ui/buttons/Button';
import { DocumentPicker } from '@/ui/files/DocumentPicker';
import { useFiles } from '@/ui/files/useFiles';
import { ViewDocument } from '@/ui/files/ViewDocument';
import { useIntl } from '@/ui/intl';
import { SectionTitle } from '@/ui/SectionTitle';
import { showAnswer } from './handlers';
import { Section } from './Section';

const stored = [
  {
    id: 1,
    path: '/favicon.svg',
    url: `${location.origin}/favicon.svg`,
    name: 'May%20in.svg',
    mime: 'image/svg+xml',
  },
  { id: 2, path: 'a/missing.png', url: `${location.origin}/missing.png`, name: 'missing.png' },
  { id: 3, path: 'a/rules.pdf', url: `${location.origin}/rules.pdf`, name: 'Nội quy ca làm việc 2027.pdf' },
  { id: 4, path: 'a/backup.zip', url: `${location.origin}/backup.zip` },
];

export function Files() {
  const { formatMessage } = useIntl();
  const files = useFiles();
  const { busy, submit } = useSubmit();
  const build = async () => addFiles(new Form(), await files.ready(), { list: 'images_name[]' });
  return (
    <>
      <Section title="DocumentPicker">
        <DocumentPicker label={formatMessage(Messages.documents)} files={files} />
        <AppButton
          bordered
          busy={busy}
          label="addFiles"
          onPress={() => submit(build, { onSent: ({ parts }) => showAnswer(parts) })}
        />
      </Section>
      <Section title="ViewDocument">
        <ViewDocument data={stored} label={<SectionTitle title={formatMessage(Messages.attachments)} />} />
      </Section>
      <AppButton bordered label="PDF_MODAL" onPress={() => gotoRoute('PDF_MODAL', { form: { _id: 'a7' } })} />
      <AppButton
        bordered
        label="Comments and approval"
        onPress={() => navigation.push('GALLERY', { id: 'DISCUSSION', name: 'DISCUSSION' })}
      />
    </>
  );
}
