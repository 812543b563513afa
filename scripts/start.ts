// The sandbox and the application in a browser, until one of them ends or Ctrl-C.
import { spawn } from 'node:child_process';
import { createServer } from 'node:net';
import { setTimeout as wait } from 'node:timers/promises';
import { accounts } from '@sandbox/accounts';
import { expoEnv, SANDBOX_PORT } from './expoEnv';

const APP_PORT = 8081;

const isFree = (port: number) =>
  new Promise<boolean>((resolve) => {
    const server = createServer().on('error', () => resolve(false));
    server.listen(port, () => server.close(() => resolve(true)));
  });

/** Both ports move together: a browser remembers, for each address of the application, where its sandbox was. */
async function freePorts() {
  let shift = 0;
  while (!(await isFree(APP_PORT + shift)) || !(await isFree(SANDBOX_PORT + shift))) shift++;
  return { appPort: APP_PORT + shift, sandboxPort: SANDBOX_PORT + shift };
}

function startNode(args: string[], env = {}) {
  const child = spawn(process.execPath, args, {
    env: { ...process.env, ...env },
    stdio: ['ignore', 'inherit', 'inherit'],
  });
  child.on('exit', (code) => process.exit(code ?? 1));
  process.on('exit', () => child.kill());
}

/** Waits for the page, then asks for its script, so that the address works from the moment it is printed. */
async function warmUp(address: string): Promise<void> {
  const page = await fetch(address).catch(() => undefined);
  if (!page?.ok) return wait(300).then(() => warmUp(address));
  const script = /<script src="([^"]+)"/.exec(await page.text())?.[1];
  if (script) await fetch(new URL(script, address)).then((answer) => answer.arrayBuffer());
}

async function start() {
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit());
  const { appPort, sandboxPort } = await freePorts();
  const address = `http://localhost:${appPort}`;
  // With nobody at a terminal, Expo opens no browser and downloads no debugger.
  const opensBrowser = process.stdout.isTTY ? ['--web'] : [];
  const env = { ...expoEnv(sandboxPort), DEV_ENV: 'true', EXPO_UNSTABLE_HEADLESS: process.stdout.isTTY ? '0' : '1' };

  // Watched: a change to a `*.sandbox.ts` starts it again, with its seed.
  startNode(['--watch', '--watch-preserve-output', '--import', 'tsx', 'sandbox/main.ts', '--port', `${sandboxPort}`]);
  startNode([require.resolve('expo/bin/cli'), 'start', '--localhost', '--port', `${appPort}`, ...opensBrowser], env);
  await warmUp(address);

  console.log(`\nQuorvel runs at ${address}, its sandbox at http://127.0.0.1:${sandboxPort}\n\nAccounts:`);
  for (const { email, password, description } of Object.values(accounts)) {
    console.log(`  ${email.padEnd(26)}${password.padEnd(14)}${description}`);
  }
}

void start();
