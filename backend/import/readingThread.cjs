// Node runs our TypeScript in a thread only with this.
require('tsx/cjs');
const { parentPort } = require('node:worker_threads');
const { read } = require('./reading.ts');

parentPort.on('message', (source) => parentPort.postMessage(read(source)));
