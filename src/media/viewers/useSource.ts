import { useEffect, useState } from 'react';
import { files } from '../../platform/files';

/** What a picture takes as its source. Addresses are taken as they are; a file of the device needs a moment. */
export function useSource(address: string): string | undefined {
  const [local, setLocal] = useState<string>();
  const isLocal = address.startsWith('/');
  useEffect(() => {
    let isShown = isLocal;
    if (isLocal)
      files.source(address).then(
        (found) => isShown && setLocal(found),
        () => undefined,
      );
    return () => {
      isShown = false;
    };
  }, [address, isLocal]);
  return isLocal ? local : address;
}
