/*
 * Puts place suggestions below a text row. Typing updates both the caller's value and a local
 * copy, and the copy drives the suggestions. Pressing one looks up its position behind a spinner,
 * then gives the caller address and point together.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { MapPoint } from '@/platform/map/types';
import { useSubmit } from '@/records/useSubmit';
import { behindSpinner } from '@/services/notices/overlays';
import { locatePlace, type PlaceSuggestion } from '@/services/placeSearch';
import { theme } from '@/theme';
import { Pressable } from '../buttons/Pressable';
import { Text } from '../Text';
import { FormInput, type FormInputProps } from './FormInput';
import { usePlaceSuggestions } from './usePlaceSuggestions';

type Props = FormInputProps & {
  /** Called with the address that was chosen below the row, and where it is. */
  readonly onPlace: (address: string, point: MapPoint) => void;
};

/** A row for an address, which suggests places while somebody types. */
export function FormAddress({ onPlace, onChangeText, ...input }: Props) {
  // Holds just what somebody typed here. An address that the caller sets through `value` doesn't
  // get in, so it brings up no suggestions.
  const [typed, setTyped] = useState('');
  // Trimmed, so that a space at the end doesn't make another query.
  const suggestions = usePlaceSuggestions(typed.trim());
  const { submit } = useSubmit();
  const choose = (place: PlaceSuggestion) =>
    submit(() => behindSpinner(locatePlace(place)), {
      // Runs once the position is known. The typed text is cleared so that it no longer asks for
      // suggestions, and the caller gets the description of the place, not the text typed so far.
      onSent(point) {
        setTyped('');
        onPlace(place.description, point);
      },
      isRepeatable: true,
    });
  return (
    <View>
      <FormInput
        {...input}
        onChangeText={text => {
          setTyped(text);
          onChangeText?.(text);
        }}
      />
      {suggestions.map(place => (
        <Pressable key={place.place_id} onPress={() => choose(place)} style={styles.place}>
          <Text look="note" color="secondary">
            {place.description}
          </Text>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  place: {
    minHeight: theme.touch,
    justifyContent: 'center',
    paddingHorizontal: theme.space.card,
    borderBottomWidth: 1,
    borderColor: theme.colorNeutral10,
    backgroundColor: theme.background,
  },
});
