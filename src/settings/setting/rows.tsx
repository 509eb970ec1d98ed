import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ListCard, ListRow, type ListRowProps } from '../../ui/list/ListRow';
import { SectionTitle } from '../../ui/SectionTitle';
import { useShape } from '../../ui/shape';
import { ToggleSign } from '../../ui/Toggle';

/** What belongs together, under one word. */
export const Group = ({ title, children }: { title: string; children: ReactNode }) => (
  <View>
    <SectionTitle text={title} />
    <ListCard>{children}</ListCard>
  </View>
);

/** Its big icon is seen from afar. */
export const Row = (row: ListRowProps) => (
  <ListRow iconSize={useShape().startsWith('tablet') ? 64 : 52} {...row} />
);

/** A row for what is on or off. */
export const SwitchRow = ({ isOn, ...row }: ListRowProps & { isOn: boolean }) => (
  <Row
    {...row}
    right={<ToggleSign isOn={isOn} />}
    accessibilityRole="switch"
    accessibilityState={{ checked: isOn }}
  />
);
