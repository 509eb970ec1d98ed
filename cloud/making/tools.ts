import { spawnSync } from 'node:child_process';

/** Runs a program of the machine to its end and gives what it wrote. */
export function run(program: string, parameters: string[], input?: Uint8Array | string): Buffer {
  const { status, stdout, stderr, error } = spawnSync(program, parameters, { input, maxBuffer: 1 << 30 });
  if (error) throw error;
  if (status !== 0) throw new Error(`${program} failed: ${stderr}`);
  return stdout;
}

export const ffmpeg = (parameters: string[], input?: Uint8Array) =>
  run('ffmpeg', ['-v', 'error', '-y', ...parameters], input);
