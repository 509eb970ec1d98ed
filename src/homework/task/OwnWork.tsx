/*
 * Turns one submission record into what the child can do next. With neither a file nor a mark
 * there is a button to hand in; a file without a mark can be opened or replaced; a file with a
 * mark leads to the marks. The component keeps only two things itself, the file of its first
 * render and the measured width of the upload button, and hands every action to its callbacks. The
 * button for teachers stands apart from these cases and depends on onMark alone.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SubmissionRecord } from '../../api/submissions';
import { FileFace } from '../../courses/files/FileTile';
import { Button } from '../../ui/Button';
import { CardButton } from '../../ui/Card';
import { Icon } from '../../ui/Icon';
import { grown } from '../../ui/letters';
import { onSize } from '../../ui/onSize';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { Stars } from '../../ui/Stars';
import { playEffect } from '../../ui/sounds';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, radius, shadow, size, space } from '../../ui/theme';
import type { HomeworkText } from './texts';

interface Props {
  /** What has been handed in. */
  answer?: SubmissionRecord;
  say: (key: HomeworkText) => string;
  /**
   * Serves the first upload and a later replacement alike, so the caller has to tell the two apart
   * if it matters.
   */
  onHandIn: () => void;
  onOpen: (address: string) => void;
  onSeeMarks: (answer: SubmissionRecord) => void;
  /** Teachers see the works of the class. */
  onMark?: () => void;
}
/** They stay whole, and the pictures beside them give way. */
const LONG_WORD = 120;
/**
 * Least width of the label on the card that opens the work, before it grows with the letters. The
 * label has flex 1 and could otherwise be squeezed, while the file's face beside it may shrink.
 */
const HOMEWORK = 84;
/** Both pictures as small as one still knows them, with the space around them. */
const BESIDE_WORD = 110;

/** What the child can do with the own work: hand it in, look at it, hand in another, see what the teacher says. */
export function OwnWork({ answer, say, onHandIn, onOpen, onSeeMarks, onMark }: Props) {
  // Without an answer the file is undefined and the comments are an empty list, which leads to the
  // upload button.
  const { file, comment = [] } = answer ?? {};
  // Only the first comment counts. An empty list gives undefined here, which means not yet marked.
  const [marks] = comment;
  // Never set again, so it stays the file of the first render. A work that was already there draws
  // no cheers, while an address that arrives or changes later does.
  const [before] = useState(file);
  // Until the layout has been measured there is room for everything, so the pictures are drawn
  // first and dropped if the button proves too narrow.
  const [width, setWidth] = useState(Number.POSITIVE_INFINITY);
  const word = grown(LONG_WORD, size.title);
  // If the word keeps its 120, the limit is 120 + 110 = 230: a button 231 wide shows both
  // pictures, one of 230 shows the word alone.
  const hasTools = width > word + BESIDE_WORD;
  return (
    <>
      {!file && !marks && (
        <Tap
          label={say('uploadHomework')}
          onPress={onHandIn}
          onLayout={onSize((area) => setWidth(area.width))}
          style={[styles.work, styles.new]}
        >
          {hasTools && <Picture source={pictures.toolPhotoCamera} fit="contain" style={styles.tool} />}
          <Txt bold kind="title" center color={colors.white} style={[styles.words, { minWidth: word }]}>
            {say('uploadHomework')}
          </Txt>
          {hasTools && <Picture source={pictures.toolDrawing} fit="contain" style={styles.tool} />}
        </Tap>
      )}
      {file && !marks && (
        <>
          <CardButton label={say('openHomework')} onPress={() => onOpen(file)} style={styles.work}>
            <View style={styles.face}>
              <FileFace address={file} />
            </View>
            <Txt bold style={[styles.words, { minWidth: grown(HOMEWORK, size.body) }]}>
              {say('openHomework')}
            </Txt>
            <View>
              {file !== before && <Cheers key={file} />}
              <Icon name="completed" size={36} color={colors.greenDark} />
            </View>
          </CardButton>
          <Button large kind="plain" icon="retry" title={say('reuploadHomework')} onPress={onHandIn} />
        </>
      )}
      {answer && file && marks && (
        <CardButton
          label={say('openMarkingResult')}
          onPress={() => onSeeMarks(answer)}
          style={[styles.work, styles.marked]}
        >
          {marks.icon ? (
            <Picture source={marks.icon} fit="contain" style={styles.award} />
          ) : (
            <Icon name="star" size={56} color={colors.orange} />
          )}
          <Txt bold kind="large" style={styles.words}>
            {say('openMarkingResult')}
          </Txt>
          <Icon name="forward" size={28} color={colors.orangeDark} />
        </CardButton>
      )}
      {onMark && <Button large kind="danger" icon="pencil" title={say('markHomework')} onPress={onMark} />}
    </>
  );
}

/** It has arrived. */
function Cheers() {
  // Runs once for each mount. The key on the file's address mounts it anew when another work
  // replaces the last, so the sound plays again.
  useEffect(() => playEffect('right'), []);
  return <Stars />;
}

const styles = StyleSheet.create({
  work: {
    minHeight: 84,
    paddingVertical: space.s,
    paddingHorizontal: space.m,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
  },
  new: { borderRadius: radius.l, backgroundColor: colors.greenDark, ...shadow.lip },
  tool: { width: 52, height: 52, minWidth: 0, flexShrink: 1 },
  marked: { backgroundColor: colors.orangePale },
  face: { flexShrink: 1, width: 88, height: 66, borderRadius: radius.m, overflow: 'hidden' },
  award: { width: 76, height: 76 },
  words: { flex: 1 },
});
