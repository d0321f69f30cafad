/*
 * Reads the addresses through their getters while the mode or the single service address changes.
 * Both settings outlive a test, so they are put back after each one.
 */
import { EnvironmentConfig } from './environment';

afterEach(() => {
  EnvironmentConfig.DEV_MODE = 'production';
  globalThis.HOXLY_SERVICE = undefined;
});

test('a change of mode holds from the next address on', () => {
  // Destructuring runs the getters once, so these two are plain texts from production and don't
  // follow the change below.
  const { API_RAZIDAR_URL, STATIC_DOMAIN } = EnvironmentConfig;
  EnvironmentConfig.DEV_MODE = 'staging';
  expect(EnvironmentConfig.API_RAZIDAR_URL).not.toBe(API_RAZIDAR_URL);
  expect(EnvironmentConfig).toMatchObject({
    STATIC_DOMAIN,
    ADMIN_URL: undefined,
    CHAT_URL: expect.stringMatching(/\/ws$/),
  });
  EnvironmentConfig.DEV_MODE = undefined;
  expect(EnvironmentConfig.DEV_MODE).toBe('development');
});

test('one address serves everything when it is set', () => {
  globalThis.HOXLY_SERVICE = 'http://localhost:8082';
  const { CHAT_HOST, DEV_MODE, ...addresses } = EnvironmentConfig;
  expect(CHAT_HOST).toBe('ws://localhost:8082/ws');
  for (const address of Object.values(addresses)) expect(address).toMatch(/^http:\/\/localhost:8082/);
});
