for (const [name, value] of Object.entries(global.nodeGlobals)) {
  Object.defineProperty(global, name, { value, configurable: true, writable: true });
}
delete global.nodeGlobals;

// The Firebase SDK's React Native build talks through this.
const XMLHttpRequest = require('xhr2');
const { send } = XMLHttpRequest.prototype;
XMLHttpRequest.prototype.send = function sendWithoutBodyInGet(body) {
  return send.call(this, this._method === 'GET' ? undefined : body);
};
global.XMLHttpRequest = XMLHttpRequest;
