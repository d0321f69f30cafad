import { StyleSheet, View } from 'react-native';
import { Messages } from '@/messages/salaryAdvance';
import { CachedImage } from '@/platform/photos/CachedImage';
import type { PropsOf } from '@/services/navigation';
import { theme } from '@/theme';
import { Card } from '@/ui/cards/Card';
import { useIntl } from '@/ui/intl';
import { CardPage } from '@/ui/pages/CardPage';
import { Text } from '@/ui/Text';

/** Who lends the money. */
export default function Supplier({ componentId, supplierInfo }: PropsOf<'SUPPLIER_DETAIL_SCREEN'>) {
  const { formatMessage } = useIntl();
  const { logo_url, supplier_info } = supplierInfo;
  return (
    <CardPage componentId={componentId} title={formatMessage(Messages.supplier_information)}>
      <Card>
        {logo_url ? (
          <View style={styles.logo}>
            <CachedImage uri={logo_url} radius={theme.radius} />
          </View>
        ) : null}
        <Text>{supplier_info}</Text>
      </Card>
    </CardPage>
  );
}

const styles = StyleSheet.create({ logo: { alignSelf: 'center', width: 200, height: 200 } });
