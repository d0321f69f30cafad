/*
 * Stacks a `SectionTitle` and its children with the small gap of a label.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';
import { SectionTitle } from './SectionTitle';

/**
 * Taken from `SectionTitle` itself, so a prop added there can be passed here too.
 */
type Props = ComponentProps<typeof SectionTitle> & { readonly children: ReactNode };

/** A heading close to the cards that it names. */
export const Section = ({ children, ...title }: Props) => (
  <View style={styles.section}>
    <SectionTitle {...title} />
    {children}
  </View>
);

const styles = StyleSheet.create({ section: { gap: theme.space.label } });
