import { BLOCKED_SEARCH_TERMS, KITCHEN_USE } from './blockedTerms';
import { SEARCH_RESULT_MARKERS } from './safeBrowsing';

/** Runs inside every page after it has loaded. The phone's engine keeps no source of functions. */
export const contentFilterScript = `(function () {
  var terms = ${JSON.stringify(BLOCKED_SEARCH_TERMS)};
  var markers = ${JSON.stringify(SEARCH_RESULT_MARKERS)};
  var kitchenUse = new RegExp(${JSON.stringify(KITCHEN_USE)}, 'gi');
  var blocked = new RegExp('(^|[^a-z0-9])(' + terms.join('|') + ')([^a-z0-9]|$)', 'i');

  function isBlocked(text) {
    return blocked.test(text.replace(kitchenUse, ''));
  }
  function post(type, message) {
    if (!window.ReactNativeWebView) return;
    window.ReactNativeWebView.postMessage(JSON.stringify({ type: type, message: message }));
  }
  function refuseSearch() {
    post('blockedSearch', 'This search contains inappropriate content');
  }
  function each(selector, work) {
    Array.prototype.forEach.call(document.querySelectorAll(selector), work);
  }

  each('img[alt*="adult"], img[alt*="explicit"], div[id*="adult"]', function (element) {
    element.style.display = 'none';
  });

  var text = document.body ? document.body.innerText : '';
  each('meta[name="keywords"], meta[name="description"]', function (meta) {
    text += ' ' + (meta.getAttribute('content') || '');
  });
  if (isBlocked(text)) post('contentWarning', 'Potentially sensitive content detected');

  var isSearch = markers.some(function (marker) { return location.href.indexOf(marker) >= 0; });
  var query = new URLSearchParams(location.search);
  if (isSearch && isBlocked(query.get('q') || query.get('p') || '')) {
    refuseSearch();
    location.href = location.origin;
  }

  document.addEventListener('submit', function (event) {
    each('input[type="search"], input[name="q"], input[name="p"]', function (input) {
      if (!isBlocked(input.value)) return;
      event.preventDefault();
      event.stopPropagation();
      refuseSearch();
    });
  }, true);
})();
true;`;
