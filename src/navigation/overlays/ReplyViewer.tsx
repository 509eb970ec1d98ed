/*
 * Puts a button over the screen that opens and closes a page with the last reply as indented JSON.
 * The page is an HTML string, so the reply is escaped before it goes in.
 */
import { StyleSheet } from 'react-native';
import type { App } from '../../app/App';
import { WebPage } from '../../platform/WebPage';
import { Layer } from '../../ui/Layer';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors } from '../../ui/theme';

const ENTITIES: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;' };
export const pageOf = (reply: unknown): string => {
  // JSON.stringify gives undefined for undefined, which becomes an empty text. All three signs are
  // replaced in one pass, so the ampersand of a new entity isn't escaped a second time.
  const text = (JSON.stringify(reply, null, 4) ?? '').replace(/[&<>]/g, (sign) => ENTITIES[sign]);
  return `<!doctype html><meta charset="utf-8"><body><pre>${text}</pre></body>`;
};

/** For developers: what the cloud answered last. */
export function ReplyViewer({ app }: { app: App }) {
  const { jsonCodeVisible, jsonCode, statusBarHeight } = app.state;
  const toggle = (
    <Tap
      onPress={() => app.setState({ jsonCodeVisible: !jsonCodeVisible })}
      style={[styles.toggle, jsonCodeVisible ? styles.right : styles.left, { top: statusBarHeight + 115 }]}
    >
      <Txt color={colors.blue}>{jsonCodeVisible ? 'Close' : 'Open'}</Txt>
    </Tap>
  );
  // While closed, the button stands alone without a layer, so the screen below can still be used.
  if (!jsonCodeVisible) return toggle;
  return (
    <Layer veil={colors.white}>
      <WebPage source={{ html: pageOf(jsonCode) }} style={styles.page} />
      {toggle}
    </Layer>
  );
}
const styles = StyleSheet.create({
  toggle: { position: 'absolute', minHeight: 44, justifyContent: 'center' },
  left: { left: 15 },
  right: { right: 15 },
  page: { flex: 1, alignSelf: 'stretch' },
});
