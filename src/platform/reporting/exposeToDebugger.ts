/** Puts tools under the global `qvl`, for whoever has a console or a debugger on the application. */
export function exposeToDebugger(tools: object) {
  const scope = globalThis as { qvl?: object };
  scope.qvl = { ...scope.qvl, ...tools };
}
