import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/profile';
import type { PropsOf } from '@/services/navigation';
import { useIntl } from '@/ui/intl';
import { FormPage } from '@/ui/pages/FormPage';
import { SectionTitle } from '@/ui/SectionTitle';
import { Loaded } from '@/ui/states/Loaded';
import { EditableFields } from './EditableFields';
import { CompanyFacts, PersonalFacts } from './Facts';
import { ProfilePicture } from './ProfilePicture';
import { useProfile } from './useProfile';

/** The user's own picture and employee record. */
export default function Profile({ componentId }: PropsOf<'LOGIN_PROFILE'>) {
  const { formatMessage } = useIntl();
  const profile = useProfile();
  const { onSave, busy, asksToClose } = profile;
  const save = { label: formatMessage(Common.save), disabled: busy, onPress: () => onSave?.() };
  return (
    <FormPage
      componentId={componentId}
      title={formatMessage(Messages.edit_info)}
      buttons={onSave ? [save] : []}
      asksToClose={asksToClose}
    >
      <ProfilePicture />
      <Loaded load={profile.record}>
        {record => (
          <>
            <SectionTitle title={formatMessage(Common.personal_profile)} />
            {onSave ? <EditableFields {...profile} /> : <PersonalFacts record={record} />}
            <SectionTitle title={formatMessage(Common.company_profile)} />
            <CompanyFacts record={record} />
          </>
        )}
      </Loaded>
    </FormPage>
  );
}
