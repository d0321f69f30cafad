import { AndroidConfig, type ConfigPlugin, withAndroidManifest, withMainActivity } from 'expo/config-plugins';
import { insert } from './insert';

/** React Native draws these changes by itself. In a new window, whatever people have typed would be gone. */
const DRAWN = '|fontScale|density';

const FORGET_LINK = `    // People come back to the app, and not to the link that they once opened it with.
    val isReturn = savedInstanceState != null || intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (isReturn) intent = Intent(Intent.ACTION_MAIN)`;

const HIDE_PICTURE = `    // The list of recent apps would show people's pay, also while the app is locked.
    if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.TIRAMISU) setRecentsScreenshotEnabled(false)`;

const KEEP_LINK = `  // A link may come before the script can hear of it, and is asked for later.
  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`;

/** Android ends windows and makes new ones as it likes, and hands the link of the first to all of them. */
export const withLastingWindow: ConfigPlugin = config => {
  const drawn = withAndroidManifest(config, mod => {
    const { $: window } = AndroidConfig.Manifest.getMainActivityOrThrow(mod.modResults);
    window['android:configChanges'] += DRAWN;
    return mod;
  });
  return withMainActivity(drawn, mod => {
    const { contents } = mod.modResults;
    const imported = insert(
      contents,
      'intent',
      /^import android\.os\.Build$/m,
      'import android.content.Intent',
      0,
    );
    const forgetting = insert(imported, 'forget-link', /super\.onCreate\(/, FORGET_LINK, 0);
    const hidden = insert(forgetting, 'hide-picture', /super\.onCreate\(/, HIDE_PICTURE);
    mod.modResults.contents = insert(hidden, 'keep-link', /^class MainActivity/m, KEEP_LINK);
    return mod;
  });
};
