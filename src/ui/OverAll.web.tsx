// biome-ignore lint/style/noRestrictedImports: in a browser it is a part of the page
import { Modal } from 'react-native';
import type { OverAllProps } from './OverAll.types';

/** Covers the whole page. One that opens later lies over the others. */
export const OverAll = ({ isShown, onEscape, children }: OverAllProps) => (
  <Modal visible={isShown} transparent animationType="fade" onRequestClose={onEscape}>
    {children}
  </Modal>
);

/** The page holds them by itself, and each says what lies below it. */
export const OverAllHost = () => null;
export const useBelow = (): object => ({});
