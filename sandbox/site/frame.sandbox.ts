/*
 * Serves an empty frame that its parent fills by message. The frame says `ready` once loaded, then
 * `become` takes the page's address, runs the first script and writes the HTML, in that order, so
 * the script is in place before the page's own. `document.open` drops the window's listeners,
 * which is why `obey` is added a second time. From then on the frame reports moves, messages and
 * the Escape key, and cancels navigations to other documents, telling the parent where they were
 * going and with what form.
 */
import { sandboxModule } from '@sandbox/kit/sandboxModule';

// The other half of `platform/framedPage`: it becomes the page that it is given, and tells what that page does.
const FRAME = `<!doctype html><script>{
  const tell = (event) => parent.postMessage(event, '*');
  const run = (script) => script && (0, eval)(script);

  function obey(event) {
    if (event.source !== parent) return;
    event.stopImmediatePropagation();
    if (event.data.page) become(event.data.page, event.data.script);
    else run(event.data.script);
    if (event.data.isLoaded) document.documentElement.dataset.loaded = '';
  }

  function become({ url, html }, firstScript) {
    history.replaceState(null, '', url);
    document.open();
    addEventListener('message', obey, true);
    addEventListener('load', () => tell({ is: 'loaded' }));
    addEventListener('keydown', ({ key }) => key === 'Escape' && tell({ is: 'escape' }));
    window.ReactNativeWebView = { postMessage: (data) => tell({ is: 'message', data: String(data) }) };

    // An entry of the frame's would take a press of the browser's back button, which plays the system's.
    const replaceState = history.replaceState.bind(history);
    for (const name of ['pushState', 'replaceState']) {
      history[name] = (...entry) => {
        replaceState(...entry);
        tell({ is: 'moved', url: location.href, isPush: name === 'pushState' });
      };
    }

    navigation.addEventListener('navigate', (event) => {
      const { destination, formData, navigationType, hashChange, downloadRequest } = event;
      const isPush = navigationType === 'push';
      if (downloadRequest !== null || (destination.sameDocument && !(hashChange && isPush))) return;
      event.preventDefault();
      if (hashChange) return location.replace(destination.url);
      tell({ is: 'leaving', url: destination.url, isPush, form: formData ? new URLSearchParams(formData).toString() : undefined });
    });

    run(firstScript);
    document.write(html);
    document.close();
  }

  addEventListener('message', obey, true);
  addEventListener('load', () => setTimeout(tell, 0, { is: 'ready' }));
}</script>`;

/**
 * The markup is the same for each request, as the page comes later by message. Browsers refuse
 * `history.replaceState` across origins, so the frame has to share the origin of the addresses it
 * is given.
 */
export default sandboxModule(({ control }) => {
  control.get('/frame', (c) => c.html(FRAME));
});
