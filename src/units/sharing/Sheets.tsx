/*
 * Lays out the worksheets of a unit in rows that wrap. Pupils get each PDF as a preview about as
 * large as the view; other files, and all sheets for everybody else, appear as cards, where a
 * check marks the chosen one. A tap on either hands the sheet back to the parent. The measured
 * size of the view is kept in state, because the previews depend on it.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { isSameId } from '../../api/ids';
import type { Id } from '../../api/records';
import type { App } from '../../app/App';
import { WorkPreview } from '../../courses/files/WorkPreview';
import { fileExtension } from '../../platform/fileTypes';
import { Fitted } from '../../ui/Fitted';
import { Icon } from '../../ui/Icon';
import { onSize } from '../../ui/onSize';
import { colors, radius, shadow, space } from '../../ui/theme';
import { PaperCard } from '../papers/PaperCard';
import type { Worksheet } from './activities';

/**
 * Width over height of an upright page, about 0.707.
 */
const A4 = 210 / 297;

interface Props {
  app: App;
  sheets: Worksheet[];
  /** The one to which the answer will belong. */
  chosen?: Id;
  /** Pupils see their own sheet as it is, everybody else what there is for whom. */
  isPupil: boolean;
  nameOf: (sheet: Worksheet) => string;
  onOpen: (sheet: Worksheet) => void;
}
/** The worksheets of a unit. */
export function Sheets({ app, sheets, chosen, isPupil, nameOf, onOpen }: Props) {
  // Zero until the first layout has been measured; the previews get their size with the drawing
  // after that.
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  return (
    <ScrollView onLayout={onSize(setSize)} contentContainerStyle={styles.middle}>
      <View style={styles.sheets}>
        {sheets.map((sheet) => {
          const { id, type, address } = sheet;
          const open = { label: nameOf(sheet), onPress: () => onOpen(sheet) };
          // Goes by the extension of the address, whereas PaperCard goes by the type: a pupil's
          // "a.pdf" of type "PDF格式" is still shown as a preview.
          if (isPupil && fileExtension(address) === 'pdf')
            return (
              <View key={id} style={{ width: width - 2 * GAP, height: height - 2 * GAP }}>
                <Fitted ratio={A4}>
                  <WorkPreview app={app} address={address} {...open} style={styles.paper} />
                </Fitted>
              </View>
            );
          return (
            <View key={id}>
              <PaperCard type={type} {...open} />
              {isSameId(id, chosen) && (
                <View style={styles.chosen}>
                  <Icon name="check" size={24} color={colors.white} />
                </View>
              )}
            </View>
          );
        })}
      </View>
    </ScrollView>
  );
}

/**
 * Serves as the padding around the sheets and, taken off twice, in the size of a preview, so one
 * preview with its margins fills the view exactly and the next one wraps below. The two uses have
 * to change together.
 */
const GAP = space.l;
const styles = StyleSheet.create({
  middle: { flexGrow: 1, justifyContent: 'center' },
  sheets: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: GAP, padding: GAP },
  paper: { flex: 1, ...shadow.lifted },
  chosen: {
    position: 'absolute',
    top: -space.s,
    left: -space.s,
    padding: space.xs,
    borderRadius: radius.round,
    backgroundColor: colors.greenDark,
  },
});
