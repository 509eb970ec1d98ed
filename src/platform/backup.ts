import { device } from './device';
import { files } from './files';

/**
 * A new iPhone gets the documents folder from a backup, and nothing else that the app keeps: texts which list what lies
 * there have a copy beside it.
 */
const copyOf = (key: string): string => files.at('documents', `${key}.json`);
const isCopied = device.os === 'ios';

export const backup = {
  read: async (key: string): Promise<string | null> =>
    isCopied ? files.text(copyOf(key)).catch(() => null) : null,
  async write(key: string, text: string): Promise<void> {
    if (isCopied) await files.write(copyOf(key), [text]).catch(() => undefined);
  },
};
