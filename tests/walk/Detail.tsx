import { navigation } from '@/platform/navigation';
import { Button } from './frames';
import { layouts } from './layouts';

/** In its own file, so that the browser has to load it. */
export default function Detail({ componentId }: { readonly componentId: string }) {
  return (
    <>
      <Button
        label="Rename"
        onPress={() => navigation.mergeOptions(componentId, { topBar: { title: 'Renamed' } })}
      />
      <Button label="Ask" onPress={() => navigation.showModal(layouts.question)} />
    </>
  );
}
