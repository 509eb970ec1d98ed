import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { App } from '../app/App';
import { say } from '../app/talk';
import { waits } from '../app/waits';
import { createStore, useStore } from '../ui/store';
import { Txt } from '../ui/Txt';
import { colors } from '../ui/theme';

/** What a start may have to wait for, with its place on the bar. */
const PLACES = {
  setRegionLang: 2,
  getAsyncStorage: 5,
  getSharedGroupPreferences: 6,
  translateToken: 7,
  getUser: 8,
  setAsyncStorage: 9,
};
const LAST = 9;
const current = createStore<keyof typeof PLACES>('setRegionLang');
export const startupStep = current.set;

/** How far a start has come that takes longer than usual, or that it waits for a network. */
export function StartupBar({ app }: { app: App }) {
  const step = useStore(current);
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLong(true), waits.startIsLong);
    return () => clearTimeout(timer);
  }, []);
  const { isNetworkConnected } = app.state;
  if (!isLong && isNetworkConnected) return null;
  return (
    <View pointerEvents="none" style={styles.place}>
      <View style={styles.bar}>
        <View style={{ flex: PLACES[step], backgroundColor: colors.green }} />
        <View style={{ flex: LAST - PLACES[step], backgroundColor: colors.off }} />
      </View>
      <Txt kind="small" center lines={1}>
        {say(app, app._langPack, isNetworkConnected ? step : 'disconnected')}
      </Txt>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 50, right: 50, bottom: 35, gap: 6 },
  bar: { height: 2, flexDirection: 'row' },
});
