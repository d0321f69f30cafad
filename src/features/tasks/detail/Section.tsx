/*
 * Sets a title above a card that holds the children.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';
import { Card } from '@/ui/cards/Card';
import { SectionTitle } from '@/ui/SectionTitle';

/** A card with a title above it. */
export const Section = ({ title, children }: { readonly title: string; readonly children: ReactNode }) => (
  <View style={styles.section}>
    <SectionTitle title={title} />
    <Card>{children}</Card>
  </View>
);

/**
 * This gap lies between title and card; the room between the children is up to the card.
 */
const styles = StyleSheet.create({ section: { gap: theme.space.label } });
