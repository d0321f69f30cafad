/*
 * Registers the screens of the walk and sets the first root when the `launched` event comes.
 * Buttons on them open the next layout: Work leads to Detail, Question to Reasons, and signing out
 * swaps the root.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { listen, navigation, registerLoaded, registerScreen } from '@/platform/navigation';
import { Button } from './frames';
import { layouts } from './layouts';

function Work() {
  // Has to survive while Detail covers this screen: the walk counts to 1, opens Detail, and
  // expects 1 on its return.
  const [count, setCount] = useState(0);
  return (
    <>
      <Button label="Count" onPress={() => setCount(count + 1)} />
      <Text>Counted {count}</Text>
      <Button label="Open" onPress={() => navigation.push('WORK', layouts.detail)} />
    </>
  );
}

function signOut() {
  navigation.showOverlay({ id: 'LOCK', name: 'LOCK' });
  // The last layout of the stack is on top, so Phone number shows first and Welcome lies below it.
  navigation.setRoot({ stack: [layouts.intro, layouts.phone] });
}

const Lock = ({ componentId }: { readonly componentId: string }) => (
  <>
    <Text role="heading">Locked</Text>
    <Button label="Unlock" onPress={() => navigation.dismissOverlay(componentId)} />
  </>
);

export function registerScreens() {
  registerScreen('DETAIL', () => import('./Detail'));
  registerLoaded('WORK', Work);
  registerLoaded('TASKS', () => <Button label="Sign out" onPress={signOut} />);
  registerLoaded('QUESTION', () => (
    <Button label="Explain" onPress={() => navigation.push('QUESTION', layouts.reasons)} />
  ));
  registerLoaded('REASONS', () => <Text>Because</Text>);
  registerLoaded('INTRO', () => <Text>Hello</Text>);
  registerLoaded('PHONE', () => <Text>84</Text>);
  registerLoaded('LOCK', Lock);
  listen(({ type }) => {
    if (type === 'launched') navigation.setRoot({ tabs: [layouts.work, layouts.tasks] });
  });
}
