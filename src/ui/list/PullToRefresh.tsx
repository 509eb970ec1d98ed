import { RefreshControl } from 'react-native';
import type { PullToRefreshProps } from './PullToRefresh.types';

/** Given to a list as its `refreshControl`. It closes when let go: the app's own spinner shows the loading. */
export const PullToRefresh = ({ title, color, onPull, ...own }: PullToRefreshProps) => (
  <RefreshControl
    refreshing={false}
    onRefresh={onPull}
    title={title}
    tintColor={color}
    colors={[color]}
    {...own}
  />
);
