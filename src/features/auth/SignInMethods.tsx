import { ButtonRow } from '@/ui/buttons/ButtonRow';
import { useIntl } from '@/ui/intl';
import { MethodButton } from './MethodButton';
import { getMethods, isContact, type MethodKey } from './methods';
import type { SignInFlow } from './signInFlow';
import { enterBySocial } from './social';

interface Props {
  readonly flow: SignInFlow;
  /** The method whose form is already shown. */
  readonly selected: MethodKey;
  /** Called for a phone number or an e-mail address, which need a form. Other methods start right away. */
  readonly onChoose: (contact: 'phone' | 'email') => void;
}

/** The other ways to sign in, as a row of icons. */
export function SignInMethods({ flow, selected, onChoose }: Props) {
  const { formatMessage } = useIntl();
  const choose = (key: MethodKey) => (isContact(key) ? onChoose(key) : void enterBySocial(flow, key));
  const others = getMethods().filter(({ key }) => key !== selected);
  return (
    <ButtonRow>
      {others.map(({ key, label, Icon }) => (
        <MethodButton
          key={key}
          label={formatMessage(label)}
          icon={<Icon />}
          noLabel={others.length > 2}
          onPress={() => choose(key)}
        />
      ))}
    </ButtonRow>
  );
}
