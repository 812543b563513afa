import { spawn } from 'node:child_process';
import { once } from 'node:events';
import path from 'node:path';
import { sandboxHandle } from './sandboxHandle';

export type Sandbox = Awaited<ReturnType<typeof launchSandbox>>;

/** Starts a sandbox of its own on a free port. It waits on no timer: the caller's may be faked. */
export async function launchSandbox() {
  const child = spawn(process.execPath, ['sandbox/runBundled.js', '--port', '0'], {
    cwd: path.join(__dirname, '..'),
    // The server ends when this channel closes, however its parent ends.
    stdio: ['ignore', 'pipe', 'pipe', 'ipc'],
  });
  child.stderr?.on('data', (chunk) => process.stderr.write(chunk));

  const origin = await new Promise<string>((resolve, reject) => {
    let printed = '';
    const read = (chunk: Buffer) => {
      printed += chunk;
      const address = /listening on (\S+)\n/.exec(printed)?.[1];
      if (address) resolve(address);
    };
    child.stdout?.on('data', read);
    child.stderr?.on('data', read);
    child.once('error', reject);
    child.once('close', () => reject(new Error(`The sandbox did not start:\n${printed}`)));
  });

  async function stop() {
    if (child.kill()) await once(child, 'exit');
  }

  return { ...sandboxHandle(origin), stop };
}
