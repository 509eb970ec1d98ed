import { Pressable, StyleSheet } from 'react-native';
import type { App } from '../../app/App';
import { AlertPanel, HomeShortcut, MemberCards, ReplyViewer, VoiceLanguageMenu } from '../parts';
import { Busy } from './Busy';

/** What lies over all screens, the later over the earlier; each for as long as the app says so. */
export function Overlays({ app, hasTabBar }: { app: App; hasTabBar: boolean }) {
  const { state } = app;
  const isBusy = state.isRefreshing && !state.accountModalVisible && !state.alertModalVisible;
  return (
    <>
      {state.currentScreen === 'KidHome2' && state.kidHome2Count > 1 && <HomeShortcut app={app} />}
      {state.accountModalVisible && <MemberCards app={app} />}
      {state.alertModalVisible && <AlertPanel app={app} />}
      {(state.developmentMode || state.jsonCodeVisible) && <ReplyViewer app={app} />}
      {isBusy && <Busy app={app} hasTabBar={hasTabBar} />}
      {state.displayLanguagePicker && (
        <Pressable accessibilityLabel="×" onPress={() => app.closePicker()} style={StyleSheet.absoluteFill} />
      )}
      {state.displayLanguageMenu && <VoiceLanguageMenu app={app} />}
    </>
  );
}
