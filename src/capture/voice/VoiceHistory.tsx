/*
 * Draws a scrolling list of recordings in the order in which they are given, each row with an area
 * that plays on a tap and two buttons that share or delete. It keeps no state of its own: the
 * records and the selected one come from the caller, and a tap only hands the row's record back
 * through a callback. So a deleted or newly chosen recording shows once the caller passes new
 * props.
 */
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { App } from '../../app/App';
import { two } from '../../app/dates';
import { say } from '../../app/talk';
import { Icon } from '../../ui/Icon';
import { RoundButton } from '../../ui/RoundButton';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, radius, space } from '../../ui/theme';
import { voiceTexts } from './texts';
import type { VoiceRecord } from './voiceRecords';

interface Props {
  app: App;
  records: VoiceRecord[];
  /**
   * Left out, it equals no record, and no row is highlighted.
   */
  selected?: VoiceRecord;
  /** They belong to many lessons, and each says to which. */
  withTitles: boolean;
  onPlay: (record: VoiceRecord) => void;
  onRemove: (record: VoiceRecord) => void;
  onShare: (record: VoiceRecord) => void;
  style?: StyleProp<ViewStyle>;
}
export function VoiceHistory({ app, records, selected, withTitles, style, ...does }: Props) {
  return (
    <ScrollView style={[styles.list, style]} contentContainerStyle={styles.content}>
      {!withTitles && (
        <Txt bold kind="small" color={colors.inkSoft}>
          {say(app, voiceTexts, 'history')}
        </Txt>
      )}
      {records.map((record, place) => {
        // Compared by identity, not by path: a copy of the selected record would light no row, so
        // it has to be an object out of `records`.
        const isSelected = record === selected;
        const ink = isSelected ? colors.ink : colors.inkSoft;
        // The title gets a line of its own above the time, hence the two lines that are allowed
        // below. A record without a title leaves the first of them blank.
        const title = withTitles ? `${record.resourceTitle ?? ''}\n` : '';
        // Each row shows its duration from the fourth character on: 00:01:05 becomes 01:05, and
        // the hours of a very long recording are not seen.
        return (
          <View key={record.path} style={[styles.row, isSelected && styles.selected]}>
            <Tap
              label={`${say(app, voiceTexts, 'play')} ${title}${record.createTime}`}
              give={0.98}
              onPress={() => does.onPlay(record)}
              style={styles.play}
            >
              <Txt bold={isSelected} kind="small" color={ink}>{`${two(place + 1)}. `}</Txt>
              <Txt
                bold={isSelected}
                kind="small"
                color={ink}
                lines={withTitles ? 2 : 1}
                ellipsizeMode="middle"
                style={styles.text}
              >
                {title}
                {record.createTime}
              </Txt>
              <Txt bold={isSelected} kind="small" color={ink}>
                {record.duration.slice(3)}
              </Txt>
              <Icon name="play" size={22} color={isSelected ? colors.greenDark : ink} />
            </Tap>
            <RoundButton
              icon="share"
              label={say(app, voiceTexts, 'share')}
              color={isSelected ? colors.blueDark : ink}
              onPress={() => does.onShare(record)}
            />
            <RoundButton
              icon="trash"
              label={say(app, voiceTexts, 'remove')}
              color={isSelected ? colors.redDark : ink}
              onPress={() => does.onRemove(record)}
            />
          </View>
        );
      })}
    </ScrollView>
  );
}

/**
 * With a basis of 0 a long history doesn't push its neighbours away but scrolls. In a row, `play`
 * takes what the two buttons leave.
 */
const styles = StyleSheet.create({
  list: { flexBasis: 0, flexShrink: 1, backgroundColor: colors.ground },
  content: { padding: space.m, gap: space.s },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: radius.m,
    backgroundColor: colors.white,
  },
  selected: { backgroundColor: colors.greenPale },
  play: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    minHeight: 56,
    paddingLeft: space.m,
  },
  text: { flex: 1 },
});
