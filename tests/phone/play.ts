import { launch } from './device';
import { unanswered } from './device/modules';
import { crashes } from './device/time';
import { journeys } from './journeys';

async function play(journey: () => Promise<void>) {
  await launch();
  await journey();
  if (crashes.length) throw new Error(crashes.join('\n'));
}

const chosen = journeys[JOURNEY];
if (chosen)
  play(chosen).then(
    () => print(`✓ ${JOURNEY}`),
    error =>
      print(`✗ ${JOURNEY}\n${[error.stack, ...crashes].join('\n')}\nNever answered: ${[...unanswered]}`),
  );
else print(Object.keys(journeys).join('\n'));
