/*
 * Draws a coloured bar that opens and closes the content beneath it, with an optional question
 * button that explains the signs used there. Whether it is open is decided by whoever renders it:
 * a press on the bar calls onToggle, and the change comes back through isOpen. The one state kept
 * here is whether the explanation is in view.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import { Icon, type IconName } from '../../ui/Icon';
import { RoundButton } from '../../ui/RoundButton';
import { useTightWords } from '../../ui/shape';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, radius, shadow, space, touch } from '../../ui/theme';
import { Hints, type SignHint } from './Hints';
import type { Learning } from './learning';
import { type AchievementText, achievementTexts } from './texts';

/** What every side of the learning is given. */
export interface SideProps {
  app: App;
  isOpen: boolean;
  onToggle: () => void;
  learning: Learning;
  onRetry: () => void;
}
/**
 * Learning and onRetry are left out, since the bar needs neither; they belong to the content that
 * comes in as children.
 */
interface Props extends Pick<SideProps, 'app' | 'isOpen' | 'onToggle'> {
  icon: IconName;
  color: string;
  title: AchievementText;
  /** The whole of it in a few words, also while it is closed. */
  summary?: string;
  /** Explains what its signs mean. */
  hint?: SignHint;
  /**
   * Mounted only while the side is open, so any state inside, such as a chosen day in a chart,
   * begins anew at the next opening.
   */
  children?: ReactNode;
}
/** One side of the learning, under a bar that opens and closes it. */
export function Section({ app, isOpen, onToggle, icon, color, title, summary, hint, children }: Props) {
  // Independent of isOpen: the signs can be explained while the side is closed, and closing it
  // doesn't take the explanation away.
  const [isExplained, setExplained] = useState(false);
  const name = say(app, achievementTexts, title);
  return (
    <View style={styles.section}>
      <View>
        <Tap
          label={summary ? `${name}: ${summary}` : name}
          accessibilityState={{ expanded: isOpen }}
          give={0.98}
          onPress={onToggle}
          style={[styles.bar, { backgroundColor: color }]}
        >
          <View style={styles.disc}>
            <Icon name={icon} size={24} color={colors.ink} />
          </View>
          <View style={styles.words}>
            <Txt even inBar={useTightWords()} kind="small">
              {name}
            </Txt>
            {summary ? (
              <Txt bold lines={2}>
                {summary}
              </Txt>
            ) : null}
          </View>
          {hint && <View style={styles.hintPlace} />}
          <Icon name={isOpen ? 'up' : 'down'} size={22} color={colors.ink} />
        </Tap>
        {hint && (
          <RoundButton
            icon="question"
            label={say(app, achievementTexts, `${hint}0`)}
            onPress={() => setExplained(true)}
            style={styles.hint}
          />
        )}
      </View>
      {isOpen && children}
      {hint && isExplained && <Hints app={app} hint={hint} onClose={() => setExplained(false)} />}
    </View>
  );
}

/**
 * The question button lies over the bar as a sibling of its Tap, so that a press on it doesn't
 * toggle the side. hintPlace keeps room for it between the words and the arrow, and the offset of
 * 38 from the right carries it past the arrow, which is 22 wide. Whoever changes the arrow or the
 * bar's padding has to look at both.
 */
const styles = StyleSheet.create({
  section: { borderRadius: radius.l, overflow: 'hidden', backgroundColor: colors.white, ...shadow.soft },
  bar: {
    minHeight: 64,
    paddingHorizontal: space.m,
    paddingVertical: space.s,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
  },
  disc: {
    width: 44,
    height: 44,
    borderRadius: radius.round,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255,255,255,0.6)',
  },
  words: { flex: 1 },
  hintPlace: { width: touch - space.m },
  hint: { position: 'absolute', right: 38, top: 0, bottom: 0, height: 'auto' },
});
