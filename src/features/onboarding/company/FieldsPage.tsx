/*
 * Draws the choice of business fields as two pages: a grid of tiles for the main ones, and a list
 * of check boxes for the rest. Both read and change the same answers through one hook, so ticking
 * a field in the list also marks the tile that leads there. Neither page keeps state: a press
 * hands a new list of fields to `change`, and the marks follow once the new answers come back as
 * props.
 */
import { StyleSheet, View } from 'react-native';
import { OtherOptionIllustration } from '@/icons/companySetup';
import { Messages } from '@/messages/common';
import { theme } from '@/theme';
import { CheckBox } from '@/ui/fields/CheckBox';
import { useIntl } from '@/ui/intl';
import { toggle } from '@/ui/lists/toggle';
import { Text } from '@/ui/Text';
import { ChoiceTile } from '../ChoiceTile';
import type { BusinessField } from './answers';
import type { PageProps } from './CompanyPage';
import { fieldPictures } from './options';

export interface BusinessFields {
  readonly main_business?: readonly BusinessField[];
  readonly other?: readonly BusinessField[];
}

interface Props extends PageProps {
  readonly offered: BusinessFields;
}

/**
 * Fields are compared by id and not by object, so a chosen field still counts as chosen when the
 * offered lists have been loaded anew.
 */
const useFields = ({ answers: { fields }, change }: PageProps) => ({
  has: ({ id }: BusinessField) => fields.some(field => field.id === id),
  press: (one: BusinessField) =>
    change({ fields: toggle(fields, one, (field, other) => field.id === other.id) }),
});

/**
 * The service may leave out either list. Without `main_business` there are no tiles for fields,
 * and without `other` the last tile is missing; an `other` that is there but empty still gets its
 * tile.
 */
export function FieldsPage({
  offered: { main_business = [], other },
  openOthers,
  ...page
}: Props & { readonly openOthers: () => void }) {
  const { formatMessage } = useIntl();
  const { has, press } = useFields(page);
  return (
    <View style={styles.grid}>
      {main_business.map(field => {
        // Where the map has no picture for the field, the tile shows its name alone.
        const Picture = fieldPictures.get(field.key ?? '');
        return (
          <ChoiceTile
            key={field.id}
            label={field.name}
            isChosen={has(field)}
            onPress={() => press(field)}
            style={styles.tile}
          >
            {Picture && <Picture />}
            <Text look="note" bold align="center">
              {field.name}
            </Text>
          </ChoiceTile>
        );
      })}
      {other && (
        <ChoiceTile
          label={formatMessage(Messages.other)}
          isChosen={other.some(has)}
          onPress={openOthers}
          style={styles.tile}
        >
          <OtherOptionIllustration />
          <Text look="note" bold align="center">
            {formatMessage(Messages.other)}
          </Text>
        </ChoiceTile>
      )}
    </View>
  );
}

export function OtherFieldsPage({ offered: { other = [] }, ...page }: Props) {
  const { has, press } = useFields(page);
  return other.map(field => (
    <CheckBox
      key={field.id}
      label={field.name}
      labelLines={3}
      checked={has(field)}
      onToggle={() => press(field)}
    />
  ));
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: theme.space.label },
  // Wide enough for "Manufacturing": on narrow phones, two stand in a row.
  tile: {
    flexBasis: '30%',
    flexGrow: 1,
    minWidth: 112,
    minHeight: 124,
    paddingHorizontal: theme.space.tight,
  },
});
