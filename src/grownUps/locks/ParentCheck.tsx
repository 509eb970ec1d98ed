/*
 * Draws a grown-up's question with its submit button and, where the caller gives a way back, a
 * return button beside it. It keeps no state: the caller owns the verdict, and that one value
 * picks the message, the warning look, the busy button and whether touches count. A press on
 * submit only calls onSubmit, and the caller then hands in the next verdict.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import { Button } from '../../ui/Button';
import { TapSound } from '../../ui/TapSound';
import { space } from '../../ui/theme';
import { parentalTexts } from '../texts';
import { GateFrame } from './GateFrame';
import type { Verdict } from './useVerdict';

interface Props {
  app: App;
  title: string;
  message: string;
  verdict: Verdict;
  /** Takes the place of the message after a wrong answer. */
  incorrect: string;
  /**
   * Governs the submit button alone; while a verdict is being reached it is the lost touches, not
   * this, that prevent a second press.
   */
  canSubmit: boolean;
  onSubmit: () => void;
  /** Without it there is no way back. */
  onReturn?: () => void;
  /**
   * Shares one view with the buttons, so it stops taking touches when they do.
   */
  children: ReactNode;
}
/** The frame of both questions that a grown-up answers before a child's time is changed or the parents' side opens. */
export function ParentCheck({
  app,
  message,
  verdict,
  incorrect,
  canSubmit,
  onSubmit,
  onReturn,
  children,
  ...frame
}: Props) {
  const isThinking = verdict === 'thinking';
  // Under 'thinking' and 'right' the content takes no touches, so an answer can't be changed while
  // it is judged or once it has passed. After 'wrong' it can be touched again at once.
  return (
    <TapSound.Provider value="tap">
      <GateFrame
        {...frame}
        message={verdict === 'wrong' ? incorrect : message}
        isWarning={verdict === 'wrong'}
      >
        <View
          pointerEvents={verdict === 'thinking' || verdict === 'right' ? 'none' : 'auto'}
          style={styles.content}
        >
          {children}
          <View style={styles.buttons}>
            {onReturn && (
              <Button
                kind="plain"
                title={say(app, parentalTexts, 'return')}
                onPress={onReturn}
                style={styles.button}
              />
            )}
            <Button
              title={say(app, parentalTexts, 'submit')}
              busy={isThinking}
              disabled={!canSubmit}
              onPress={onSubmit}
              style={styles.button}
            />
          </View>
        </View>
      </GateFrame>
    </TapSound.Provider>
  );
}
const styles = StyleSheet.create({
  content: { alignSelf: 'stretch', alignItems: 'center', gap: space.s },
  buttons: { flexDirection: 'row', justifyContent: 'center', alignSelf: 'stretch', gap: space.m },
  button: { flex: 1, maxWidth: 220 },
});
