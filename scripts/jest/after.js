for (const [name, value] of Object.entries(global.nodeGlobals)) {
  Object.defineProperty(global, name, { value, configurable: true, writable: true });
}
delete global.nodeGlobals;

// The Firebase SDK's React Native build talks through this.
global.XMLHttpRequest = require('xhr2');
