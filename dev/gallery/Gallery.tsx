/*
 * Puts the chapters on one scrolling page below a row of links, and adds a button to the top bar
 * that switches the language. One object feeds both parts: its keys become the link texts and the
 * element ids, its values the components drawn under those ids. A pressed link finds its chapter
 * by id in the browser's document, so link and chapter must use the same key.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { createCatalogue, setIntl } from '@/messages/catalogue';
import { actions } from '@/state';
import { theme } from '@/theme';
import { useTopBar } from '@/ui/bars/useTopBar';
import { Pressable } from '@/ui/buttons/Pressable';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { Avatars } from './Avatars';
import { Bars } from './Bars';
import { Buttons } from './Buttons';
import { Calendars } from './Calendars';
import { Cameras } from './Cameras';
import { Cards } from './Cards';
import { Charts } from './Charts';
import { Choosers } from './Choosers';
import { Clocking } from './Clocking';
import { Dialogs } from './Dialogs';
import { Drawings } from './Drawings';
import { Employees } from './Employees';
import { Files } from './Files';
import { Forms } from './Forms';
import { Groups } from './Groups';
import { Home } from './Home';
import { HomeWidgets } from './HomeWidgets';
import { Lists } from './Lists';
import { Looks } from './Looks';
import { Maps } from './Maps';
import { Menus } from './Menus';
import { Periods } from './Periods';
import { Prompts } from './Prompts';
import { Requests } from './Requests';
import { RichTexts } from './RichTexts';
import { SignIns } from './SignIns';
import { TabSets } from './TabSets';

/**
 * The order here is the order of the links and of the page. Adding a component to this object is
 * enough to give it both.
 */
const chapters = {
  Looks,
  Buttons,
  Cards,
  Forms,
  Choosers,
  Files,
  RichTexts,
  Periods,
  Calendars,
  Lists,
  Charts,
  Groups,
  TabSets,
  Employees,
  Menus,
  Requests,
  Avatars,
  Bars,
  Dialogs,
  Prompts,
  SignIns,
  HomeWidgets,
  Home,
  Clocking,
  Cameras,
  Maps,
  Drawings,
};

/**
 * The outer View lets the sideways ScrollView take the height of its links instead of growing to
 * share the screen with the page. Pressing a link needs a DOM; if no element has the id, nothing
 * happens.
 */
const Index = () => (
  <View>
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.index}>
      {Object.keys(chapters).map(name => (
        <Pressable
          key={name}
          role="link"
          onPress={() => document.getElementById(name)?.scrollIntoView()}
          style={styles.link}
        >
          <Text size={14} weight="semiBold" color="primary">
            {name}
          </Text>
        </Pressable>
      ))}
    </ScrollView>
  </View>
);

/** Every component in all its states, to see the effect of a change at a glance. */
export function Gallery({ componentId }: { readonly componentId: string }) {
  const { locale } = useIntl();
  const dispatch = useDispatch();
  // The language to switch to, also shown on the button: in 'en' it reads VI, in any other locale
  // EN.
  const other = locale === 'en' ? 'vi' : 'en';
  // The catalogue is replaced before the locale is dispatched, so whatever renders in answer to
  // the dispatch finds the new messages in place.
  function translate() {
    setIntl(createCatalogue(other));
    dispatch(actions.setLocaleReducer(other));
  }
  useTopBar(componentId, {
    title: 'Gallery',
    rightButtons: [{ label: other.toUpperCase(), onPress: translate }],
  });
  // The links stay outside the vertical ScrollView and so remain in sight while the page moves.
  return (
    <>
      <Index />
      <ScrollView contentContainerStyle={styles.page}>
        {Object.entries(chapters).map(([name, Chapter]) => (
          <View key={name} id={name}>
            <Chapter />
          </View>
        ))}
      </ScrollView>
    </>
  );
}

/**
 * The bottom padding of 80 wins over the general padding of the page.
 */
const styles = StyleSheet.create({
  index: { paddingHorizontal: 8, borderBottomWidth: 1, borderColor: theme.colorNeutral10 },
  link: { minHeight: theme.touch, justifyContent: 'center', paddingHorizontal: 8 },
  page: { padding: theme.space.page, paddingBottom: 80 },
});
