import { useMemo } from 'react';
import { unsignedAddress } from './download/storedFiles';

/** The same file keeps the address that it came with: under another signature a player would begin anew. */
export const useSteady = (address: string): string => useMemo(() => address, [unsignedAddress(address)]);
