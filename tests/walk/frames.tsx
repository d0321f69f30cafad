/*
 * Draws everything around the screens of the walk with plain elements that carry roles, which its
 * steps find by role or text. The navigation host takes `frames` and passes each part its state as
 * props; the parts hold none of their own and answer through callbacks or `navigation.back`.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { navigation } from '@/platform/navigation';
import type { Frames, ScreenFrameProps, TabBarProps } from '@/platform/navigation/types';

interface ButtonProps {
  readonly label: string;
  readonly onPress: () => void;
}

export const Button = ({ label, onPress }: ButtonProps) => (
  <Pressable role="button" aria-label={label} onPress={onPress} style={styles.button}>
    <Text style={styles.label}>{label}</Text>
  </Pressable>
);

function Screen({ options, canGoBack, isModal, children }: ScreenFrameProps) {
  // The labels also serve as React keys below, so two right buttons of one screen need different
  // labels.
  const { title, rightButtons = [] } = options.topBar ?? {};
  // Only the lowest screen of a modal looks like a dialog: Question does, while Reasons, pushed on
  // top of it, can go back and fills the space.
  const look = isModal && !canGoBack ? dialog : { style: styles.screen };
  return (
    <View {...look}>
      <View style={styles.bar}>
        {canGoBack && <Button label="Back" onPress={navigation.back} />}
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        {rightButtons.map(button => (
          <Button key={button.label} {...button} />
        ))}
      </View>
      {children}
    </View>
  );
}

const TabBar = ({ tabs, selected, onSelect }: TabBarProps) => (
  <View role="tablist" style={styles.bar}>
    {tabs.map(({ id, options }, index) => (
      <Pressable
        key={id}
        role="tab"
        aria-selected={index === selected}
        onPress={() => onSelect(index)}
        style={styles.tab}
      >
        <Text style={styles.label}>{options?.topBar?.title}</Text>
      </Pressable>
    ))}
  </View>
);

const Overlay = ({ children }: { readonly children: ReactNode }) => <View {...dialog}>{children}</View>;

export const frames: Frames = {
  Screen,
  Overlay,
  TabBar,
  Loading: () => <Text>Loading</Text>,
  Failed: ({ retry }) => <Button label="Try again" onPress={retry} />,
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  dialog: { margin: 24, marginTop: 240, borderRadius: 12, backgroundColor: 'white' },
  bar: { flexDirection: 'row', alignItems: 'center', minHeight: 56, backgroundColor: '#F4F6FB' },
  title: { flex: 1, padding: 16, fontSize: 18 },
  button: { padding: 16 },
  label: { color: '#2B5FE3', fontSize: 16 },
  tab: { flex: 1, alignItems: 'center' },
});

/**
 * Stands below `styles` because it reads it while the module loads; the components above read both
 * only when they render.
 */
const dialog = { role: 'dialog', 'aria-modal': true, style: styles.dialog } as const;
