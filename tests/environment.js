const { TestEnvironment } = require('jest-environment-node');
const { WebSocket } = require('ws');

const NAMES = [
  'fetch',
  'FormData',
  'Headers',
  'Request',
  'Response',
  'Blob',
  'AbortController',
  'AbortSignal',
];

/** Gives the tests Node's own network. Expo's preset replaces it by stubs that never answer. */
module.exports = class extends TestEnvironment {
  async setup() {
    await super.setup();
    const network = Object.fromEntries(NAMES.map(name => [name, globalThis[name]]));
    this.global.nodeNetwork = { ...network, File: require('node:buffer').File, WebSocket };
  }
};
