import { StyleSheet, View } from 'react-native';
import { IconSupportAgent } from '@/icons/accountMenu';
import { IconRowChevron } from '@/icons/signs';
import { Messages } from '@/messages/help';
import { addresses } from '@/platform/config';
import { gotoRoute, type PropsOf } from '@/services/navigation';
import { theme } from '@/theme';
import { useIntl } from '@/ui/intl';
import { ListRow } from '@/ui/lists/ListRow';
import { CardPage } from '@/ui/pages/CardPage';
import { Text } from '@/ui/Text';

const rows = [
  Messages.support_faq_menu,
  Messages.support_ask_menu,
  Messages.support_private_menu,
  Messages.support_license_menu,
];

/** Leads to the support pages of the public site. */
export default function SupportPage({ componentId }: PropsOf<'SUPPORT_24_7'>) {
  const { formatMessage } = useIntl();
  return (
    <CardPage componentId={componentId} title={formatMessage(Messages.support_title)}>
      <View style={styles.picture}>
        <IconSupportAgent width={102} height={120} />
      </View>
      <View style={styles.rows}>
        {rows.map(row => {
          const title = formatMessage(row);
          return (
            <ListRow
              key={row.id}
              label={title}
              right={<IconRowChevron color={theme.colorNeutral40} />}
              onPress={() => gotoRoute('WEB_VIEW', { title, url: addresses.questions })}
            />
          );
        })}
      </View>
      <Text look="caption" align="center">
        {`© ${formatMessage(Messages.support_copy_right)}`}
      </Text>
    </CardPage>
  );
}

const styles = StyleSheet.create({
  picture: { alignItems: 'center' },
  rows: { borderRadius: theme.radius, overflow: 'hidden', backgroundColor: theme.white },
});
