import { StyleSheet, View } from 'react-native';
import {
  ClockInScene,
  DocumentsScene,
  NewsScene,
  PayScene,
  PositionsScene,
  ScheduleScene,
  TasksScene,
} from '@/icons/introScenes';
import { Messages } from '@/messages/onboarding';
import { theme } from '@/theme';
import { Pager, usePager } from '@/ui/Pager';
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
  const pager = usePager();
  return (
    <View style={styles.all}>
      {/* The slides follow the room that the window leaves, and never hold it open. */}
      <View style={StyleSheet.absoluteFill}>
        <Pager
          hasKeys
          pager={pager}
          count={slides.length}
          ahead={slides.length}
          renderPage={(index, size) => {
            const slide = slides[index];
            return slide && <Slide {...slide} {...size} />;
          }}
        />
      </View>
      <Dots labels={slides.map(({ text }) => text)} shown={pager.shown} onSelect={pager.goTo} />
    </View>
  );
}

const styles = StyleSheet.create({ all: { flex: 1, minHeight: 300, backgroundColor: theme.colorPrimary20 } });
