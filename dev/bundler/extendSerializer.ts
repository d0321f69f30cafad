import type { MetroConfig } from '@expo/metro/metro-config';

type Serialize = NonNullable<NonNullable<MetroConfig['serializer']>['customSerializer']>;

/** Changes what Expo makes of the modules of the browser build. Development and phones stay as they are. */
export function extendSerializer(
  config: MetroConfig,
  extend: (serialize: Serialize, ...input: Parameters<Serialize>) => ReturnType<Serialize>,
) {
  const { serializer } = config;
  const serialize = serializer?.customSerializer;
  if (!serialize) throw new Error('Expo no longer writes the scripts in its serializer');
  const customSerializer: Serialize = (...input) => {
    const [, , graph, { dev }] = input;
    const isBrowserBuild = !dev && graph.transformOptions.platform === 'web';
    return isBrowserBuild ? extend(serialize, ...input) : serialize(...input);
  };
  Object.assign(serializer, { customSerializer });
}
