import { ownOrigins } from '@/links/ownOrigins';

/** Reports each change of address, once it is made. */
const AFTER_HISTORY = `
  ['pushState', 'replaceState'].forEach(function (name) {
    var operation = history[name];
    history[name] = function () {
      var result = operation.apply(this, arguments);
      post({ type: 'navigation', url: location.href });
      return result;
    };
  });`;

/** Makes the page's router wait for our answer. Android sends that to the document, hence the capture. */
const BEFORE_ROUTER = `
  var registry = (window.QvlAppOnNavStateChangePromiseByIdRegistry = {});
  window.addEventListener('message', function (event) {
    try {
      var answer = JSON.parse(event.data);
      var pending = registry[answer.requestId];
      if (pending) (answer.allowWebViewNavigation ? pending.resolve : pending.reject)();
    } catch (error) {
      console.warn(error);
    }
  }, true);

  var router = window.next && window.next.router;
  if (router) ['push', 'replace'].forEach(function (name) {
    var operation = router[name];
    router[name] = function (target) {
      var given = arguments;
      var requestId = Math.random().toString(36).slice(2);
      return new Promise(function (resolve, reject) {
        registry[requestId] = { resolve: resolve, reject: reject };
        post({ type: 'navigation', url: absolute(target), requestId: requestId });
      }).then(
        function () { return operation.apply(router, given); },
        function () { console.warn('Navigation ' + requestId + ' refused on ' + location.href); return false; }
      );
    };
  });

  function absolute(target) {
    if (typeof target === 'string') return new URL(target, location.href).href;
    var url = new URL(target.pathname || location.pathname, location.href);
    url.search = target.search || new URLSearchParams(target.query || {});
    return url.href;
  }`;

/**
 * The script through which a page's navigations without a load reach the application. A web view runs it in every
 * page, at times twice. A foreign page must stay as it is: it gets no answers, and its router would wait for ever.
 */
export const navigationBridge = (asksBeforeNavigating: boolean) => `(function () {
  var own = ${JSON.stringify([...ownOrigins.sites(), ...ownOrigins.accounts()])};
  if (own.indexOf(location.origin) < 0 || window.QvlAppHasBridge) return;
  window.QvlAppHasBridge = true;
  function post(message) { window.ReactNativeWebView.postMessage(JSON.stringify(message)); }
  ${asksBeforeNavigating ? BEFORE_ROUTER : AFTER_HISTORY}
})();`;
