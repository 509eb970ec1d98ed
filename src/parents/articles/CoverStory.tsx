import { ScrollView, StyleSheet } from 'react-native';
import { HtmlText } from '../../media/viewers/HtmlText';
import { links } from '../../platform/links';
import { Dialog } from '../../ui/Dialog';

interface Props {
  title: string;
  /** As its editors write it. */
  description: string;
  onClose: () => void;
}
/** What the articles behind a cover are about. */
export const CoverStory = ({ title, description, onClose }: Props) => (
  <Dialog title={title} onClose={onClose}>
    <ScrollView style={styles.text}>
      <HtmlText html={description} onOpen={(url) => void links.open(url)} />
    </ScrollView>
  </Dialog>
);

const styles = StyleSheet.create({ text: { flexGrow: 0 } });
