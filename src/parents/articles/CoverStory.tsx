import { ScrollView, StyleSheet } from 'react-native';
import { HtmlText } from '../../media/viewers/HtmlText';
import { links } from '../../platform/links';
import { DialogFrame } from '../../ui/DialogFrame';
import { Layer } from '../../ui/Layer';
import { tint } from './look';

interface Props {
  title: string;
  /** As its editors write it. */
  description: string;
  onClose: () => void;
}
/** What the articles behind a cover are about. */
export const CoverStory = ({ title, description, onClose }: Props) => (
  <Layer veil="rgba(0,0,0,0.75)" onBack={onClose}>
    <DialogFrame title={title} color={tint} onClose={onClose}>
      <ScrollView style={styles.text}>
        <HtmlText html={description} onOpen={(url) => void links.open(url)} />
      </ScrollView>
    </DialogFrame>
  </Layer>
);

const styles = StyleSheet.create({ text: { flexGrow: 0 } });
