import { ButtonRow } from '@/ui/ButtonRow';
import { useIntl } from '@/ui/intl';
import { getMethods, isContact, type MethodKey } from './methods';
import { enterBySocial } from './social';
import type { Visit } from './visit';
import { WayButton } from './WayButton';

interface Props {
  readonly visit: Visit;
  /** Shown above already. */
  readonly selected: MethodKey;
  /** Shows the form for a phone number or an address; all other ways start at once. */
  readonly onChoose: (contact: 'phone' | 'email') => void;
}

/** The other ways in, as a row of their signs. */
export function SignInMethods({ visit, selected, onChoose }: Props) {
  const { formatMessage } = useIntl();
  const choose = (key: MethodKey) => (isContact(key) ? onChoose(key) : void enterBySocial(visit, key));
  const others = getMethods().filter(({ key }) => key !== selected);
  return (
    <ButtonRow>
      {others.map(({ key, label, Icon }) => (
        <WayButton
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
