import { useMemo } from 'react';
import { unsignedAddress } from './download/storedFiles';

/** The same picture or paper keeps the address that it came with: under another signature it would come anew. */
export const useSteady = (address: string): string => useMemo(() => address, [unsignedAddress(address)]);
