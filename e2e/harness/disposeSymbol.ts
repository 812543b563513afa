// Jest's context lacks this symbol under Node 20, and Playwright then fails every click inside a frame.
if (!Symbol.dispose) Object.assign(Symbol, { dispose: Symbol.for('nodejs.dispose') });
