import { StyleSheet, View } from 'react-native';
import type { TeacherCommentRecord } from '../../api/submissions';
import { leaveFullscreen } from '../../app/runningMedia';
import type { ScreenProps } from '../../app/Screen';
import { fileKind } from '../../courses/files/fileKinds';
import { EmbeddedVideoPlayer } from '../../media/EmbeddedVideoPlayer';
import { useSteady } from '../../media/useSteady';
import { EmbeddedImageViewer } from '../../media/viewers/EmbeddedImageViewer';
import { EmbeddedPDFViewer } from '../../media/viewers/EmbeddedPDFViewer';
import { Button } from '../../ui/Button';
import { colors, space } from '../../ui/theme';
import { Awards } from './Awards';

const STRIP = 84;
/** On narrower displays one line beside the awards has no room for large letters. */
const ROOMY = 380;

interface Props extends ScreenProps {
  address: string;
  width: number;
  height: number;
  marks: TeacherCommentRecord;
  /** Leads from the work in full to what the teacher says. */
  onward: string;
}
/** What the child has made, with its awards. Pictures and papers first show themselves over the whole display. */
export function HandedIn({ address: newest, marks, onward, ...place }: Props) {
  const address = useSteady(newest);
  const kind = fileKind(address);
  if (kind === 'video' || kind === 'audio') {
    // The player needs all its corners.
    const strip = marks.icon || Number(marks.rank) > 0 ? STRIP : 0;
    return (
      <>
        <EmbeddedVideoPlayer
          {...place}
          height={place.height - strip}
          video={newest}
          isPreview
          isCourseware={false}
          hasOnEnd={false}
        />
        <View style={[styles.strip, { height: strip }]}>
          <Awards language={place.app.state.language} marks={marks} isNew isRow />
        </View>
      </>
    );
  }
  const file = {
    ...place,
    isPreview: true,
    showToggleFullscreen: true,
    over: (isFullscreen: boolean) => (
      <>
        <Awards language={place.app.state.language} marks={marks} isNew={isFullscreen} />
        {isFullscreen && (
          <View style={styles.foot}>
            <Button
              inBar
              large={place.width >= ROOMY}
              icon="message"
              title={onward}
              onPress={() => leaveFullscreen(place.app)}
              style={styles.onward}
            />
          </View>
        )}
      </>
    ),
  };
  return kind === 'pdf' ? (
    <EmbeddedPDFViewer {...file} pdfUrl={address} />
  ) : (
    <EmbeddedImageViewer {...file} imageUrl={address} />
  );
}
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: space.l,
    padding: space.xs,
    backgroundColor: colors.white,
  },
  foot: { position: 'absolute', left: space.m, right: '35%', bottom: space.xl, alignItems: 'flex-start' },
  // The smallest phones have little room beside the awards.
  onward: { paddingHorizontal: space.l },
});
