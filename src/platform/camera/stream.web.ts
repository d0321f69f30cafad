/** Stops the camera, which also turns off its light. */
export function closeStream(stream?: MediaStream) {
  for (const track of stream?.getTracks() ?? []) track.stop();
}
