import { useRef, useState } from 'react';
import {
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewInstance,
  StyleSheet,
  View,
} from 'react-native';
import {
  ClockInScene,
  DocumentsScene,
  NewsScene,
  PayScene,
  PositionsScene,
  ScheduleScene,
  TasksScene,
} from '@/icons/introScenes';
import { Messages } from '@/messages/signupflow';
import { useArrowKeys } from '@/platform/keyboard/useArrowKeys';
import { theme } from '@/theme';
import { Dots } from './Dots';
import { Slide } from './Slide';

const slides = [
  { Scene: ClockInScene, text: Messages.intro_description_1 },
  { Scene: ScheduleScene, text: Messages.intro_description_2 },
  { Scene: TasksScene, text: Messages.intro_description_3 },
  { Scene: PayScene, text: Messages.intro_description_4 },
  { Scene: DocumentsScene, text: Messages.intro_description_5 },
  { Scene: NewsScene, text: Messages.intro_description_6 },
  { Scene: PositionsScene, text: Messages.intro_description_7 },
];

export function Slides() {
  const [size, setSize] = useState({ width: 0, height: 0 });
  const [shown, setShown] = useState(0);
  const pager = useRef<ScrollViewInstance>(null);

  const goTo = (index: number) => pager.current?.scrollTo({ x: index * size.width });
  useArrowKeys(step => goTo(shown + step));

  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => setSize(nativeEvent.layout);
  const onChangeIndex = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setShown(Math.round(nativeEvent.contentOffset.x / size.width));

  return (
    <View style={styles.all} onLayout={onLayout}>
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={50}
        onScroll={onChangeIndex}
      >
        {size.width > 0 && slides.map(slide => <Slide key={slide.text.id} {...slide} {...size} />)}
      </ScrollView>
      <Dots labels={slides.map(({ text }) => text)} shown={shown} onSelect={goTo} />
    </View>
  );
}

const styles = StyleSheet.create({ all: { flex: 1, minHeight: 300, backgroundColor: theme.colorPrimary20 } });
