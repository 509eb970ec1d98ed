import type { Cloud } from '../../cloud';
import { files } from '../platform/files';
import { memoryFiles } from './memoryFiles';

/** For tests: the device's files lie in memory, and what it uploads reaches this cloud. */
export function uploadsReach(cloud: Cloud) {
  const { stored } = memoryFiles();
  jest.spyOn(files, 'upload').mockImplementation(async ({ url, headers, file }) => {
    const body = stored.get(file.path);
    const request = {
      method: 'PUT',
      url,
      headers: { 'x-oss-callback': `${headers['x-oss-callback']}` },
      body,
    };
    const reply = await cloud.handle(request);
    return { status: reply.status, body: `${reply.body}` };
  });
  return { stored, puts: () => jest.mocked(files.upload).mock.calls.length };
}
