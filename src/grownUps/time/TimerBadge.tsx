/*
 * Shows the play time left as a small clock, either folded into a ring or open with buttons for
 * the settings and for folding. It follows two stores, the child's turn and the number of open
 * menus, and draws nothing unless play is running and no menu is open. Near the end of play the
 * open form is shown even if the clock was folded. The settings button leads to ParentUnlocker,
 * not straight to the timer sheet.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { clockText } from '../../app/dates';
import { openDialog } from '../../app/openDialogs';
import { say } from '../../app/talk';
import { openMenus } from '../../ui/openWindows';
import { Ring } from '../../ui/Ring';
import { RoundButton } from '../../ui/RoundButton';
import { useStore } from '../../ui/store';
import { TapSound } from '../../ui/TapSound';
import { Txt } from '../../ui/Txt';
import { colors, radius, shadow, space } from '../../ui/theme';
import { type ParentalText, parentalTexts } from '../texts';
import { KIND_WORD, minutesOf, turnOf } from './recess';

/** A small clock in the corner while a child plays. It unfolds by itself when the recess is near. */
export function TimerBadge({ app }: { app: App }) {
  const text = (key: ParentalText) => say(app, parentalTexts, key);
  // Kept while the badge draws nothing, so a clock folded before a recess is folded again in the
  // next play, as long as the badge stays mounted.
  const [isFolded, setFolded] = useState(false);
  const turn = useStore(turnOf(app));
  const isInTheWay = useStore(openMenus) > 0;
  // Has to come after the hooks above: React needs them called in the same order at each drawing.
  if (turn?.timerMode !== 'play' || isInTheWay) return null;
  const left = turn.playTimeLeft;
  // In seconds, like the time left. Of 20 minutes, 1200, a rest of 300 fills the ring to 75
  // percent.
  const whole = 60 * minutesOf(app, 'newPlayTime');
  const isNearEnd = left <= KIND_WORD;
  const ink = isNearEnd ? colors.blueDark : colors.ink;
  const { edges, insets } = app;
  // True when the inset on the left is wider than the usual edge, for example 44 against 12. The
  // badge then stands in that strip: its parts go below one another instead of in a bar, and the
  // letters are smaller.
  const isBeside = insets.left > edges.left;
  const below = isBeside ? app.state.safeBottomHeight : edges.bottom;
  const place = { bottom: below + space.s, left: edges.left + space.s };
  return (
    <TapSound.Provider value="tap">
      {isFolded && !isNearEnd ? (
        <View style={[styles.corner, place]}>
          <Ring size={48} line={3} percent={100 - (left * 100) / whole} color={colors.blue}>
            <RoundButton
              icon="clock"
              label={text('showTimer')}
              color={colors.white}
              fill={colors.ink}
              onPress={() => setFolded(false)}
            />
          </Ring>
        </View>
      ) : (
        <View style={[styles.corner, !isBeside && styles.bar, place, { backgroundColor: ink }]}>
          <RoundButton
            icon="settings"
            label={text('screenTime')}
            color={colors.white}
            onPress={() => openDialog(app, 'ParentUnlocker')}
          />
          <Txt
            bold
            inBar
            center
            kind={isBeside ? 'small' : 'body'}
            color={colors.white}
            style={!isBeside && styles.time}
          >
            {clockText(left)}
          </Txt>
          <RoundButton
            icon="close"
            label={text('foldTimer')}
            color={colors.white}
            onPress={() => setFolded(true)}
          />
        </View>
      )}
    </TapSound.Provider>
  );
}
/**
 * Without the bar style the parts stack, as a column is React Native's default direction.
 */
const styles = StyleSheet.create({
  corner: { position: 'absolute', borderRadius: radius.round, ...shadow.soft },
  bar: { flexDirection: 'row', alignItems: 'center' },
  time: { minWidth: 48 },
});
