/*
 * Lays out an entry page with the app's icon and a title above the caller's content. The top bar
 * isn't part of the returned markup: a hook sets it for the screen with the given `componentId`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconApp } from '@/icons/signIn';
import { LanguageSwitch } from '@/subjects/language/LanguageSwitch';
import { theme } from '@/theme';
import { Header } from '@/ui/bars/Header';
import { useTopBar } from '@/ui/bars/useTopBar';
import { FormBody } from '@/ui/form/FormBody';

interface Props {
  readonly componentId: string;
  /**
   * Placed straight into a `View`, so it has to be an element such as `Text`; React Native can't
   * draw a bare string there.
   */
  readonly title: ReactNode;
  readonly children: ReactNode;
}

/** The first page of a way in, where people also choose their language. */
export function EntryPage({ componentId, title, children }: Props) {
  useTopBar(componentId, {
    title: <Header rightComponent={<LanguageSwitch style={styles.language} />} />,
    borderless: true,
  });
  return (
    <FormBody style={styles.page}>
      <View style={styles.welcome}>
        <IconApp width={48} height={48} />
        {title}
      </View>
      {children}
    </FormBody>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: theme.space.label },
  language: { paddingRight: theme.space.card },
  welcome: { gap: theme.space.page },
});
