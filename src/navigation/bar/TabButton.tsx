import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { TAB_BAR_HEIGHT } from '../../app/routes';
import { Icon } from '../../ui/Icon';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, radius } from '../../ui/theme';
import { type FuncName, lookOf } from '../items';
import { titleOf } from '../titles';

interface Props {
  app: App;
  funcName: FuncName;
  isActive: boolean;
  disabled: boolean;
  onPress: () => void;
}
export function TabButton({ app, funcName, isActive, disabled, onPress }: Props) {
  const { isParent, isTablet } = app.state;
  const color = !isActive ? colors.inkSoft : isParent ? colors.blue : colors.green;
  const title = titleOf(app, funcName);
  const mark = markOf(app, funcName);
  return (
    <Tap
      label={title}
      accessibilityRole="tab"
      accessibilityState={{ selected: isActive }}
      give={0.88}
      disabled={disabled}
      onPress={onPress}
      style={[styles.button, disabled && styles.disabled]}
    >
      <View
        style={[styles.glyph, isActive && { backgroundColor: isParent ? colors.bluePale : colors.greenPale }]}
      >
        <Icon name={lookOf(funcName).icon} size={26} color={color} />
        {mark && (
          <View style={styles.mark}>
            <Txt bold color={colors.white} style={styles.markText}>
              {mark}
            </Txt>
          </View>
        )}
      </View>
      <Txt bold={isActive} center lines={2} color={color} style={isTablet ? styles.largeTitle : styles.title}>
        {title}
      </Txt>
    </Tap>
  );
}

/** What stands on the shoulder of an item. */
function markOf({ state }: App, funcName: FuncName): string | undefined {
  if (funcName === 'godot') return 'Beta';
  if (funcName === 'meeting' && state.realTimeLessonBadge > 0) return `${state.realTimeLessonBadge}`;
}

const styles = StyleSheet.create({
  button: { flex: 1, height: TAB_BAR_HEIGHT, alignItems: 'center', paddingTop: 3, gap: 1 },
  disabled: { opacity: 0.4 },
  glyph: { height: 28, paddingHorizontal: 12, borderRadius: radius.round, justifyContent: 'center' },
  title: { fontSize: 10, lineHeight: 11 },
  largeTitle: { fontSize: 13, lineHeight: 16 },
  mark: {
    position: 'absolute',
    top: -5,
    left: '65%',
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
  markText: { fontSize: 10, lineHeight: 13 },
});
