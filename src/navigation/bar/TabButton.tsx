import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { isLow } from '../../app/layout';
import { say } from '../../app/talk';
import { Icon } from '../../ui/Icon';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { accentOf, colors, darkOf, paleOf, radius } from '../../ui/theme';
import { type FuncName, menuLook } from '../items';
import { navigationTexts } from '../texts';
import { menuTitle } from '../titles';

interface Props {
  app: App;
  funcName: FuncName;
  isActive: boolean;
  disabled: boolean;
  onPress: () => void;
}
export function TabButton({ app, funcName, isActive, disabled, onPress }: Props) {
  const accent = accentOf(app.state);
  const color = isActive ? darkOf(accent) : colors.inkSoft;
  const title = menuTitle(app, funcName);
  const mark = markOf(app, funcName);
  const isInLine = isLow(app.state);
  return (
    <Tap
      label={mark ? `${title} ${mark}` : title}
      accessibilityRole="tab"
      accessibilityState={{ selected: isActive }}
      give={0.88}
      disabled={disabled}
      onPress={onPress}
      style={[styles.button, isInLine && styles.inLine, disabled && styles.disabled]}
    >
      <View style={[styles.glyph, isInLine && styles.close, isActive && { backgroundColor: paleOf(accent) }]}>
        <Icon name={menuLook(funcName).icon} size={26} color={color} />
        {mark && (
          <View style={[styles.shoulder, isInLine && styles.nearer]}>
            <View style={styles.mark}>
              <Txt inBar bold kind="tiny" color={colors.white}>
                {mark}
              </Txt>
            </View>
          </View>
        )}
      </View>
      <Txt
        inBar
        bold={isActive}
        center
        kind={app.state.isTablet ? 'small' : 'tiny'}
        lines={2}
        color={color}
        style={styles.title}
      >
        {title}
      </Txt>
    </Tap>
  );
}

/** What stands on the shoulder of an item. */
function markOf(app: App, funcName: FuncName): string | undefined {
  if (funcName === 'godot') return say(app, navigationTexts, 'trial');
  if (funcName === 'meeting' && app.state.realTimeLessonBadge > 0) return `${app.state.realTimeLessonBadge}`;
}

const styles = StyleSheet.create({
  button: { flex: 1, height: '100%', alignItems: 'center', justifyContent: 'center' },
  inLine: { flexDirection: 'row', gap: 4 },
  disabled: { opacity: 0.4 },
  glyph: { height: 30, paddingHorizontal: 14, borderRadius: radius.round, justifyContent: 'center' },
  close: { paddingHorizontal: 8 },
  title: { flexShrink: 1 },
  // On the other side are the name, where both stand in a line, and the button in the middle. A word has room for one line.
  shoulder: {
    position: 'absolute',
    top: -5,
    right: 35,
    width: 80,
    flexDirection: 'row',
    justifyContent: 'flex-end',
    pointerEvents: 'none',
  },
  nearer: { right: 27 },
  mark: {
    minWidth: 22,
    height: 22,
    paddingHorizontal: 4,
    borderRadius: 11,
    borderWidth: 2,
    borderColor: colors.white,
    backgroundColor: colors.red,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
