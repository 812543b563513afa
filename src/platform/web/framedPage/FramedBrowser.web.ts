import type { LoadRequest, WebViewProps } from '../WebViewProps';
import { fetchPage, type Page, type PageRequest } from './fetchPage.web';

export type ViewState = 'loading' | 'shown' | 'failed';

/** What the sandbox's empty frame, `/_test/frame`, tells of the page that it is given. */
type FrameEvent =
  | { is: 'ready' | 'loaded' | 'escape' }
  | { is: 'message'; data: string }
  | { is: 'moved'; url: string; isPush: boolean }
  | { is: 'leaving'; url: string; form?: string; isPush: boolean };

const FRAME_RIGHTS = 'allow-scripts allow-same-origin allow-forms allow-popups allow-modals';

/**
 * Plays a phone's web view inside `host`. It fetches each page itself, which lets it add headers and ask before each
 * load, then writes it into a new frame of the page's own origin.
 */
export class FramedBrowser {
  private frame?: HTMLIFrameElement;
  private page?: Page;
  private request?: PageRequest;
  private underWay?: AbortController;
  private canGoBack = false;

  constructor(
    private host: HTMLElement,
    private props: () => WebViewProps,
    private setViewState: (state: ViewState) => void,
  ) {
    window.addEventListener('message', this.hear);
  }

  async load(request: PageRequest) {
    this.underWay?.abort();
    const { signal } = (this.underWay = new AbortController());
    this.request = request;
    try {
      this.report(request.url, true);
      const page = await fetchPage(request, this.mayFollow, signal);
      if (page && !signal.aborted) this.show(page);
    } catch (error) {
      if (signal.aborted) return;
      const failure = this.event(request.url, { code: -1, description: String(error) });
      this.props().onError?.(failure);
      this.props().onLoadEnd?.(failure);
      this.setViewState('failed');
    }
  }

  reload() {
    this.setViewState('loading');
    if (this.request) void this.load(this.request);
  }

  /** Runs a script in the page. */
  run = (script?: string) => this.tell({ script });

  close() {
    window.removeEventListener('message', this.hear);
    this.underWay?.abort();
    this.frame?.remove();
  }

  private show(page: Page) {
    // A new frame for each page adds nothing to the browser's history, whose back button is the system's.
    const frame = Object.assign(document.createElement('iframe'), { title: page.url });
    frame.setAttribute('sandbox', FRAME_RIGHTS);
    frame.style.cssText = 'flex: 1; width: 100%; min-height: 0; border: 0';
    frame.src = page.html === undefined ? page.url : new URL('/_test/frame', page.url).href;
    if (page.html === undefined) frame.onload = () => this.finish(page.url);
    Object.assign(this, { frame, page, request: { url: page.url } });
    this.host.replaceChildren(frame);
    const { url, status = 200 } = page;
    if (status >= 400) this.props().onHttpError?.(this.event(url, { statusCode: status }));
  }

  private finish(url: string) {
    this.tell({ script: this.props().injectedJavaScript, isLoaded: true });
    this.props().onLoad?.(this.event(url));
    this.props().onLoadEnd?.(this.event(url));
    this.setViewState('shown');
    this.report(url, false);
  }

  private hear = ({ source, origin, data }: MessageEvent<FrameEvent>) => {
    const { page } = this;
    if (source !== this.frame?.contentWindow || page?.html === undefined || origin !== new URL(page.url).origin) return;

    switch (data.is) {
      case 'ready':
        return this.tell({ page, script: this.props().injectedJavaScriptBeforeContentLoaded });
      case 'loaded':
        return this.finish(page.url);
      case 'message':
        return this.props().onMessage?.(this.event(page.url, { data: data.data }));
      case 'moved':
        this.canGoBack ||= data.isPush;
        page.url = data.url;
        this.request = { url: data.url };
        return this.report(data.url, false);
      case 'leaving':
        if (!this.mayLoad(data.url, data.form === undefined ? 'click' : 'formsubmit')) return;
        this.canGoBack ||= data.isPush;
        return void this.load({ url: data.url, form: data.form });
      case 'escape':
        return void window.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape' }));
    }
  };

  private mayFollow = (url: string) => {
    const isAllowed = this.mayLoad(url);
    if (isAllowed) this.report(url, true);
    return isAllowed;
  };

  private mayLoad(url: string, navigationType: LoadRequest['navigationType'] = 'other') {
    const request = { ...this.state(url, false), navigationType, isTopFrame: true };
    const isAllowed = this.props().onShouldStartLoadWithRequest?.(request) ?? true;
    return isAllowed && /^https?:/.test(url);
  }

  private tell(order: { page?: Page; script?: string; isLoaded?: true }) {
    if (this.page?.html !== undefined) this.frame?.contentWindow?.postMessage(order, new URL(this.page.url).origin);
  }

  private report(url: string, loading: boolean) {
    if (loading) this.props().onLoadStart?.(this.event(url, { loading }));
    this.props().onNavigationStateChange?.({ ...this.state(url, loading), navigationType: 'other' });
  }

  private state(url: string, loading: boolean) {
    return { url, loading, title: '', canGoBack: this.canGoBack, canGoForward: false, lockIdentifier: 0 };
  }

  /** Handlers read only `nativeEvent` of the phone's events. */
  private event(url: string, more?: object) {
    return { nativeEvent: { ...this.state(url, false), ...more } } as never;
  }
}
