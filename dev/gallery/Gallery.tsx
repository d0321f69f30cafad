import { ScrollView, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { actions } from '@/state';
import { useTopBar, useTopBarPress } from '@/ui/bars/useTopBar';
import { useIntl } from '@/ui/intl';
import { Bars } from './Bars';
import { Buttons } from './Buttons';
import { Dialogs } from './Dialogs';
import { Drawings } from './Drawings';
import { Looks } from './Looks';

/** Every piece that screens are made of, in all its states, so that a change is seen at a glance. */
export function Gallery({ componentId }: { readonly componentId: string }) {
  const { locale } = useIntl();
  const dispatch = useDispatch();
  const other = locale === 'en' ? 'vi' : 'en';
  useTopBar(componentId, { title: 'Gallery', rightButtons: [{ id: other, label: other.toUpperCase() }] });
  useTopBarPress(componentId, language => dispatch(actions.setLocaleReducer(language)));
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Buttons />
      <Dialogs />
      <Bars />
      <Drawings />
      <Looks />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { padding: 16, paddingBottom: 80 } });
