/*
 * Hands each upload to the cloud's own request handler, with the body read from the files in
 * memory.
 */
import type { Cloud } from '../../cloud';
import { files } from '../platform/files';
import { memoryFiles } from './memoryFiles';

/** For tests: the device's files lie in memory, and what it uploads reaches this cloud. */
export function uploadsReach(cloud: Cloud) {
  const { stored } = memoryFiles();
  jest.spyOn(files, 'upload').mockImplementation(async ({ url, headers, file, signal }) => {
    const body = stored.get(file.path);
    const request = {
      method: 'PUT',
      url,
      headers: { 'x-oss-callback': `${headers['x-oss-callback']}` },
      body,
    };
    // Never resolves, so it can only end the race by failing. An abort rejects the upload, but
    // doesn't call back what the cloud has begun to handle.
    const stopped = new Promise<never>((_, fail) =>
      signal?.addEventListener('abort', () => fail(new Error('stopped'))),
    );
    const reply = await Promise.race([cloud.handle(request), stopped]);
    return { status: reply.status, body: `${reply.body}` };
  });
  return { stored, puts: () => jest.mocked(files.upload).mock.calls.length };
}
