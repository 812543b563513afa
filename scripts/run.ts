import { spawn } from 'node:child_process';
import { once } from 'node:events';

interface Options {
  env?: Record<string, string>;
  /** Keeps the output back unless the command fails: for what runs beside something else. */
  isQuiet?: boolean;
}

/** Runs a shell command with the project's tools on its path, and tells whether it succeeded. */
export async function run(command: string, { env, isQuiet }: Options = {}) {
  const child = spawn(command, { shell: true, env: { ...process.env, ...env }, stdio: isQuiet ? 'pipe' : 'inherit' });
  let output = '';
  for (const stream of [child.stdout, child.stderr]) stream?.on('data', (chunk) => (output += chunk));
  const [code] = await once(child, 'close');
  if (code !== 0) console.error(`${output}\nFailed: ${command}`);
  return code === 0;
}
