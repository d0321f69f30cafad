import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { IconBranchBadge } from '@/icons/organization';
import { Messages as Common } from '@/messages/common';
import { Messages as Lists } from '@/messages/lists';
import { Messages } from '@/messages/organization';
import { gotoRoute } from '@/services/navigation';
import { selectors } from '@/state';
import { theme } from '@/theme';
import { FormAddress } from '@/ui/form/FormAddress';
import { FormInput } from '@/ui/form/FormInput';
import { useIntl } from '@/ui/intl';
import { ListRow } from '@/ui/lists/ListRow';
import { Text } from '@/ui/Text';
import { AddLink } from './AddLink';
import { Hint } from './Hint';
import { type Change, nextKey, replaceRow, retype, type Setup, type WizardBranch } from './setup';

interface Props extends Pick<Setup, 'branches' | 'isMultiBranch'> {
  readonly change: Change;
}

/** Others stay in the list, in case there are several after all. */
function OneBranch({ branches, change }: Props) {
  const { formatMessage } = useIntl();
  const [first, ...others] = branches;
  const { name = '', address = '', isMade } = first ?? {};
  const edit = (part: Partial<WizardBranch>) =>
    change({ branches: [{ key: nextKey(), name: '', ...first, ...part }, ...others] });
  return (
    <>
      <FormInput
        required
        label={formatMessage(Messages.branch_name)}
        value={name}
        onChangeText={text => edit({ name: text })}
        disabled={isMade}
      />
      <FormAddress
        required
        label={formatMessage(Common.address)}
        placeholder={formatMessage(Lists.enter_address_placeholder)}
        value={address}
        onChangeText={text => edit(retype({ ...first }, text))}
        onPlace={(text, { latitude, longitude }) =>
          edit({ address: text, latlng: { lat: latitude, lng: longitude } })
        }
        disabled={isMade}
      />
    </>
  );
}

function BranchList({ branches, change }: Props) {
  const { formatMessage } = useIntl();
  const add = () =>
    gotoRoute('MODAL_ADD_ITEM', {
      title: formatMessage(Messages.add_your_branch),
      showAddress: true,
      cb: item => change({ branches: [...branches, { ...item, key: nextKey() }] }),
    });
  const edit = (data: WizardBranch) =>
    gotoRoute('MODAL_ADD_ITEM', {
      mode: 'edit-delete',
      title: formatMessage(Lists.branch),
      showAddress: true,
      data,
      cbUpdate: item => change({ branches: replaceRow(branches, data.key, item) }),
      cbDelete: () => change({ branches: branches.filter(({ key }) => key !== data.key) }),
    });
  return (
    <View>
      <View style={styles.rows}>
        {branches.map(branch => (
          <ListRow
            key={branch.key}
            left={<IconBranchBadge />}
            label={branch.name}
            note={branch.address}
            onPress={branch.isMade ? undefined : () => edit(branch)}
          />
        ))}
      </View>
      <AddLink label={formatMessage(Messages.add_branch)} onPress={add} />
    </View>
  );
}

export function BranchesPage(props: Props) {
  const { name = '' } = useSelector(selectors.getShop);
  return (
    <>
      {props.isMultiBranch && <Hint text={Messages.organization_description_2} />}
      <View style={styles.company}>
        <Text bold color="secondary">
          {name}
        </Text>
      </View>
      {props.isMultiBranch ? <BranchList {...props} /> : <OneBranch {...props} />}
    </>
  );
}

const styles = StyleSheet.create({
  rows: { marginHorizontal: -theme.space.page },
  company: {
    minHeight: theme.touch,
    justifyContent: 'center',
    padding: theme.space.card,
    borderRadius: theme.radius,
    backgroundColor: theme.colorPrimary20,
  },
});
