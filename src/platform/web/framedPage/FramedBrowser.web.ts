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
  private pendingLoad?: AbortController;
  private canGoBack = false;

  constructor(
    private host: HTMLElement,
    private props: () => WebViewProps,
    private setViewState: (state: ViewState) => void,
  ) {
    window.addEventListener('message', this.onFrameMessage);
  }

  async load(request: PageRequest) {
    this.pendingLoad?.abort();
    const { signal } = (this.pendingLoad = new AbortController());
    this.request = request;
    try {
      this.reportNavigation(request.url, true);
      const page = await fetchPage(request, this.mayFollow, signal);
      if (page && !signal.aborted) this.showPage(page);
    } catch (error) {
      if (signal.aborted) return;
      const failure = this.createEvent(request.url, { code: -1, description: String(error) });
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
  run = (script?: string) => this.sendToFrame({ script });

  close() {
    window.removeEventListener('message', this.onFrameMessage);
    this.pendingLoad?.abort();
    this.frame?.remove();
  }

  private showPage(page: Page) {
    // A new frame for each page adds nothing to the browser's history, whose back button is the system's.
    const frame = Object.assign(document.createElement('iframe'), { title: page.url });
    frame.setAttribute('sandbox', FRAME_RIGHTS);
    frame.style.cssText = 'flex: 1; width: 100%; min-height: 0; border: 0';
    frame.src = page.html === undefined ? page.url : new URL('/_test/frame', page.url).href;
    if (page.html === undefined) frame.onload = () => this.finishLoading(page.url);
    Object.assign(this, { frame, page, request: { url: page.url } });
    this.host.replaceChildren(frame);
    const { url, status = 200 } = page;
    if (status >= 400) this.props().onHttpError?.(this.createEvent(url, { statusCode: status }));
  }

  private finishLoading(url: string) {
    this.sendToFrame({ script: this.props().injectedJavaScript, isLoaded: true });
    this.props().onLoad?.(this.createEvent(url));
    this.props().onLoadEnd?.(this.createEvent(url));
    this.setViewState('shown');
    this.reportNavigation(url, false);
  }

  private onFrameMessage = ({ source, origin, data }: MessageEvent<FrameEvent>) => {
    const { page } = this;
    if (source !== this.frame?.contentWindow || page?.html === undefined || origin !== new URL(page.url).origin) return;

    switch (data.is) {
      case 'ready':
        return this.sendToFrame({ page, script: this.props().injectedJavaScriptBeforeContentLoaded });
      case 'loaded':
        return this.finishLoading(page.url);
      case 'message':
        return this.props().onMessage?.(this.createEvent(page.url, { data: data.data }));
      case 'moved':
        this.canGoBack ||= data.isPush;
        page.url = data.url;
        this.request = { url: data.url };
        return this.reportNavigation(data.url, false);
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
    if (isAllowed) this.reportNavigation(url, true);
    return isAllowed;
  };

  private mayLoad(url: string, navigationType: LoadRequest['navigationType'] = 'other') {
    const request = { ...this.navigationState(url, false), navigationType, isTopFrame: true };
    const isAllowed = this.props().onShouldStartLoadWithRequest?.(request) ?? true;
    return isAllowed && /^https?:/.test(url);
  }

  private sendToFrame(order: { page?: Page; script?: string; isLoaded?: true }) {
    if (this.page?.html !== undefined) this.frame?.contentWindow?.postMessage(order, new URL(this.page.url).origin);
  }

  private reportNavigation(url: string, loading: boolean) {
    if (loading) this.props().onLoadStart?.(this.createEvent(url, { loading }));
    this.props().onNavigationStateChange?.({ ...this.navigationState(url, loading), navigationType: 'other' });
  }

  private navigationState(url: string, loading: boolean) {
    return { url, loading, title: '', canGoBack: this.canGoBack, canGoForward: false, lockIdentifier: 0 };
  }

  /** Handlers read only `nativeEvent` of the phone's events. */
  private createEvent(url: string, more?: object) {
    return { nativeEvent: { ...this.navigationState(url, false), ...more } } as never;
  }
}
