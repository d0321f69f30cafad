import { type ConfigPlugin, withAppBuildGradle } from 'expo/config-plugins';
import { insert } from './insert';

const KEY = `        release {
            if (System.getenv('HOXLY_KEYSTORE')) {
                storeFile new File(System.getenv('HOXLY_KEYSTORE'))
                storePassword System.getenv('HOXLY_KEYSTORE_PASSWORD')
                keyAlias System.getenv('HOXLY_KEY_ALIAS')
                keyPassword System.getenv('HOXLY_KEYSTORE_PASSWORD')
            }
        }`;

/** The template signs releases with a key that everybody has. */
const PUBLIC_KEY = /(buildTypes \{[\s\S]*?\n {8}release \{[\s\S]*?)signingConfig signingConfigs\.debug/;
const ownKey = (otherwise: string) =>
  `$1signingConfig = System.getenv('HOXLY_KEYSTORE') ? signingConfigs.release : ${otherwise}`;

/**
 * Signs Android's releases with the key that the environment names while they are built. Without it they stay
 * unsigned, except for builds to try out.
 */
export const withReleaseKey: ConfigPlugin<{ readonly isTrial: boolean }> = (config, { isTrial }) =>
  withAppBuildGradle(config, mod => {
    const keyed = insert(mod.modResults.contents, 'release-key', /signingConfigs \{/, KEY);
    mod.modResults.contents = keyed.replace(PUBLIC_KEY, ownKey(isTrial ? 'signingConfigs.debug' : 'null'));
    if (!mod.modResults.contents.includes('signingConfigs.release'))
      throw new Error('The template no longer has its signing key where it is replaced');
    return mod;
  });
