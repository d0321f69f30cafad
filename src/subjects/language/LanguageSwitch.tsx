/*
 * A pressable flag with a chevron that hands each press to the chooser from useLanguageChoice. No
 * language is held here: the flag follows from the text that the current catalogue has for
 * Common.locale, so flag and label come from the same source.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { FlagEnglish, FlagVietnamese } from '@/icons/flags';
import { IconChevronDown } from '@/icons/signs';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/settings';
import { eventTrack } from '@/services/reporting/analytics';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { useIntl } from '@/ui/intl';
import { useLanguageChoice } from './useLanguageChoice';

/** Shows the flag of the current language. Pressing it offers the others. */
export function LanguageSwitch({ style }: { readonly style?: StyleProp<ViewStyle> }) {
  const { formatMessage } = useIntl();
  const chooseLanguage = useLanguageChoice();
  // Whatever is not exactly 'vi' gets the English flag, so there is no case without one.
  const Flag = formatMessage(Common.locale) === 'vi' ? FlagVietnamese : FlagEnglish;

  function onPress() {
    // Counted before the sheet opens, so a press counts even if no language is chosen afterwards.
    eventTrack('Press Change Language');
    chooseLanguage();
  }

  return (
    <Pressable
      aria-label={formatMessage(Messages.system_language)}
      onPress={onPress}
      style={[styles.row, style]}
    >
      <View style={styles.flag}>
        <Flag />
      </View>
      <IconChevronDown width={15} height={8} color={theme.colorSecondaryLight} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    minWidth: theme.touch,
    minHeight: theme.touch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.label,
  },
  flag: { borderRadius: 4, overflow: 'hidden' },
});
