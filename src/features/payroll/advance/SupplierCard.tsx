import { StyleSheet, View } from 'react-native';
import { IconInfoBubble } from '@/icons/signs';
import { Messages } from '@/messages/salaryAdvance';
import { gotoRoute } from '@/services/navigation';
import { isSet } from '@/state/rows';
import { theme } from '@/theme';
import { IconButton } from '@/ui/buttons/IconButton';
import { Pressable } from '@/ui/buttons/Pressable';
import { Cover } from '@/ui/cards/Cover';
import { RadioMark } from '@/ui/fields/RadioButton';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import type { SalaryLoanSupplier } from '../props';
import { writeRate } from './writeRate';

interface Props {
  readonly supplier: SalaryLoanSupplier;
  readonly isChosen: boolean;
  readonly onChoose: () => void;
}

export function SupplierCard({ supplier, isChosen, onChoose }: Props) {
  const { formatMessage } = useIntl();
  const { name, driver, fee_rate, logo_url, supplier_info, is_error, error_message } = supplier;
  const edge = isSet(is_error) ? theme.colorError : theme.colorPrimary;
  return (
    <View style={[styles.card, isChosen && { borderColor: edge }]}>
      <View style={styles.line}>
        <Pressable
          role="radio"
          aria-checked={isChosen}
          disabled={!driver}
          onPress={onChoose}
          style={styles.choice}
        >
          <RadioMark selected={isChosen} disabled={!driver} />
          <Cover isSmall uri={logo_url} />
          <View style={styles.texts}>
            <Text bold color="secondary">
              {fee_rate ? `${name} (${writeRate(fee_rate)})` : name}
            </Text>
            <Text look="note" numberOfLines={1}>
              {supplier_info}
            </Text>
          </View>
        </Pressable>
        <IconButton
          label={`${formatMessage(Messages.supplier_information)}: ${name}`}
          onPress={() => gotoRoute('SUPPLIER_DETAIL_SCREEN', { supplierInfo: supplier })}
        >
          <IconInfoBubble width={24} height={24} color={theme.colorPrimary} />
        </IconButton>
      </View>
      {isChosen && error_message ? (
        <Text look="note" color="error">
          {error_message}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: theme.space.label,
    padding: theme.space.card,
    borderRadius: theme.radius,
    borderWidth: 2,
    borderColor: theme.white,
    backgroundColor: theme.white,
  },
  line: { flexDirection: 'row', alignItems: 'center' },
  choice: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: theme.space.card },
  texts: { flex: 1 },
});
