import { type ReactNode, useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Messages } from '@/messages/common';
import { turnPage } from '@/platform/navigation';
import { makeRoom } from '@/services/notices';
import { theme } from '@/theme';
import { AppButton } from '@/ui/buttons/Button';
import { ButtonRow } from '@/ui/buttons/ButtonRow';
import { CloseMark } from '@/ui/buttons/CloseMark';
import { BottomSheet } from '@/ui/dialogs/BottomSheet';
import { ScrollPart } from '@/ui/dialogs/ScrollPart';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { useBackKey } from '@/ui/useBackKey';

interface Props {
  readonly title: string;
  /** Missing where there is no way back. */
  readonly onBack?: () => void;
  readonly onNext: () => void;
  readonly nextLabel?: string;
  readonly busy?: boolean;
  /** A way out without finishing. */
  readonly onClose?: () => void;
  /** The same, for what comes back by itself. */
  readonly onPutOff?: () => void;
  readonly children: ReactNode;
}

/** One page of a set-up in several pages, which take turns in the same sheet. */
export function SetupSheet(props: Props) {
  const { title, onBack, onNext, nextLabel, busy, onClose, onPutOff, children } = props;
  const { formatMessage } = useIntl();
  const height = useWindowDimensions().height * 0.88;
  useBackKey(() => (onBack ?? onClose ?? onPutOff)?.());
  useEffect(() => {
    // The buttons of all pages lie at the same place.
    turnPage();
    // It says what was missing on the last page.
    makeRoom();
  }, [title]);
  return (
    <BottomSheet label={title} style={[styles.sheet, { height }]}>
      <View style={styles.head}>
        <Text role="heading" look="title" style={styles.title}>
          {title}
        </Text>
        {onPutOff && (
          <AppButton
            transparent
            label={formatMessage(Messages.later)}
            disabled={busy}
            onPress={onPutOff}
            style={styles.later}
          />
        )}
        {onClose && <CloseMark disabled={busy} onPress={onClose} />}
      </View>
      <View style={styles.page}>
        <ScrollPart key={title} style={styles.content}>
          {children}
        </ScrollPart>
      </View>
      <ButtonRow style={styles.foot}>
        {onBack ? (
          <AppButton bordered label={formatMessage(Messages.back)} disabled={busy} onPress={onBack} />
        ) : null}
        <AppButton label={nextLabel ?? formatMessage(Messages.next)} busy={busy} onPress={onNext} />
      </ButtonRow>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: 0 },
  head: {
    minHeight: theme.touch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.label,
    paddingHorizontal: theme.space.page,
    paddingBottom: theme.space.label,
  },
  title: { flex: 1 },
  later: { minHeight: theme.touch },
  page: { flex: 1 },
  content: { gap: theme.space.page, padding: theme.space.page, paddingTop: theme.space.label },
  foot: { paddingTop: theme.space.card, paddingHorizontal: theme.space.page },
});
