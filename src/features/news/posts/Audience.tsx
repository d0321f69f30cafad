import { StyleSheet, View } from 'react-native';
import { Messages as Lists } from '@/messages/lists';
import { Messages } from '@/messages/news';
import type { Unit } from '@/state';
import { FormEmployees } from '@/subjects/employees/FormEmployee';
import { FormUnits } from '@/subjects/units/FormUnit';
import { theme } from '@/theme';
import { FormChoices } from '@/ui/form/FormChoice';
import { useIntl } from '@/ui/intl';
import type { PostValues } from './postValues';

interface Props {
  readonly values: PostValues;
  readonly change: (part: Partial<PostValues>) => void;
  readonly errors: { readonly region?: string; readonly branch?: string };
  /** What the author's own role demands. */
  readonly isRequired: { readonly region: boolean; readonly branch: boolean };
}

/** Whom a post is for: everybody, unless something is chosen. */
export function Audience({ values, change, errors, isRequired }: Props) {
  const { formatMessage } = useIntl();
  const ofRegions = values.regions.map(({ id }, at) => [`region_ids[${at}]`, id]);
  return (
    <View style={styles.box}>
      <FormUnits
        kind="region"
        required={isRequired.region}
        label={formatMessage(Lists.region)}
        placeholder={formatMessage(Messages.select_region)}
        error={errors.region}
        selected={values.regions}
        onSelect={regions => change({ regions })}
      />
      <FormUnits
        kind="branch"
        required={isRequired.branch}
        label={formatMessage(Lists.branch)}
        placeholder={formatMessage(Lists.select_branch)}
        params={Object.fromEntries(ofRegions)}
        error={errors.branch}
        selected={values.branches}
        onSelect={branches => change({ branches })}
      />
      <FormChoices<Unit>
        list={{ api: 'department/list-departments' }}
        label={formatMessage(Lists.department)}
        placeholder={formatMessage(Messages.select_department)}
        selected={values.departments}
        onSelect={departments => change({ departments })}
      />
      <FormEmployees selected={values.employees} onSelect={employees => change({ employees })} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: theme.space.page,
    padding: theme.space.card,
    borderWidth: 1,
    borderColor: theme.colorNeutral20,
    borderRadius: theme.radius,
  },
});
