import type * as phone from './errorReporting';

type Kit = typeof phone.errorReporting;

// The kit is heavy: a browser fetches it apart from the first load, and only once reporting is started.
let kit: Kit | undefined;
/** The calls made while the kit is on its way. */
let waitingCalls: ((loaded: Kit) => void)[] | undefined;

function withKit(call: (loaded: Kit) => void) {
  if (kit) call(kit);
  else waitingCalls?.push(call);
}

export const errorReporting: Kit = {
  start(settings) {
    waitingCalls = [];
    // Not at once: the loader of late modules is installed only at the end of the entry.
    Promise.resolve()
      .then(() => import('./sentryKit'))
      .then(({ sentryKit }) => {
        sentryKit.start(settings);
        kit = sentryKit;
        waitingCalls?.forEach(withKit);
      })
      // Without the kit there is nobody to tell, and the application goes on.
      .catch(() => {})
      .finally(() => (waitingCalls = undefined));
  },
  // Wrapping the root once the kit is there would mount the whole application again.
  wrap: (Root) => Root,
  registerNavigationContainer: (containerRef) => withKit((loaded) => loaded.registerNavigationContainer(containerRef)),
  captureMessage: (message) => withKit((loaded) => loaded.captureMessage(message)),
  captureWarning: (message) => withKit((loaded) => loaded.captureWarning(message)),
  captureException: (error) => withKit((loaded) => loaded.captureException(error)),
  addBreadcrumb: (breadcrumb) => withKit((loaded) => loaded.addBreadcrumb(breadcrumb)),
  // A trace that started late would tell a wrong time.
  startTrace: (name) => kit?.startTrace(name) ?? (() => {}),
  setTag: (name, value) => withKit((loaded) => loaded.setTag(name, value)),
  setUser: (user) => withKit((loaded) => loaded.setUser(user)),
};
