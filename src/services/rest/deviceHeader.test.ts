/*
 * Checks that a failed read of the device details gives an empty header and isn't kept, while a
 * successful one serves all later calls.
 */
import { device } from '@/platform/device';
import { buildDeviceInfo } from './deviceHeader';

test('the device is asked until it has answered, and then never again', async () => {
  jest.spyOn(console, 'warn').mockReturnValue();
  // `btoa` alone would throw on these Vietnamese letters.
  const info = { ...(await device.getDeviceInfo()), name: 'Điện thoại của Ánh' };
  const ask = jest
    .spyOn(device, 'getDeviceInfo')
    .mockRejectedValueOnce(new Error('Busy'))
    .mockResolvedValue(info);

  expect(await buildDeviceInfo()).toBe('');
  const [header, again] = [await buildDeviceInfo(), await buildDeviceInfo()];
  expect(Buffer.from(header, 'base64').toString()).toBe(JSON.stringify(info));
  expect(again).toBe(header);
  expect(ask).toHaveBeenCalledTimes(2);
});
