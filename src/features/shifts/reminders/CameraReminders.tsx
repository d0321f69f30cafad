/*
 * Draws a switch and, while it is on, a row for each time frame and a button to add another. What
 * is drawn comes from `options`, and changes go back through the same hook: `save` shows and sends
 * them, `show` only shows them. An added frame starts as 00:00 to 00:00 and reaches the service
 * with the next `save`, which sends the whole list.
 */
import { Messages } from '@/messages/shiftReminders';
import type { Id } from '@/state';
import { AppButton } from '@/ui/buttons/Button';
import { SwitchRow } from '@/ui/fields/SwitchRow';
import { useIntl } from '@/ui/intl';
import { Loaded } from '@/ui/states/Loaded';
import { TimeFrameRow } from './TimeFrameRow';
import { useCameraOptions } from './useCameraOptions';

/** Whether the cameras tell the user of something only within some hours of the day, and which these are. */
export function CameraReminders({ user_id }: { readonly user_id: Id }) {
  const { formatMessage } = useIntl();
  const { load, options, show, save } = useCameraOptions(user_id);
  // These are the shown frames, with unsaved ones among them. `with` and `toSpliced` copy the
  // list, so the stored one is not altered.
  const { isOn, frames } = options;
  return (
    <Loaded load={load}>
      {() => (
        <>
          <SwitchRow
            label={formatMessage(Messages.camera_ai_notification)}
            note={formatMessage(Messages.camera_ai_notification_desc)}
            isOn={isOn}
            onToggle={wanted => save({ isOn: wanted })}
          />
          {isOn &&
            frames.map((frame, at) => (
              <TimeFrameRow
                key={at}
                frame={frame}
                onChange={changed => save({ frames: frames.with(at, changed) })}
                onRemove={() => save({ frames: frames.toSpliced(at, 1) })}
              />
            ))}
          {isOn && (
            <AppButton
              bordered
              label={formatMessage(Messages.add_time_frame)}
              onPress={() => show({ frames: [...frames, ['00:00', '00:00']] })}
            />
          )}
        </>
      )}
    </Loaded>
  );
}
