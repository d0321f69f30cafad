/** Turns the camera's light off. */
export function closeStream(stream?: MediaStream) {
  for (const track of stream?.getTracks() ?? []) track.stop();
}
