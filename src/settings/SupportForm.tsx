/*
 * Offers support topics as tiles and, below them, the support address of the current region. A tap
 * on a topic goes through write, which has mailCode derive a code from the app state, the topic
 * and the supportType param, and passes it to writeSupportMail. The same param also picks the
 * topics and the hint, so tiles, hint and mail fit together.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { Screen, type ScreenProps } from '../app/Screen';
import { say } from '../app/talk';
import { Button } from '../ui/Button';
import { Txt } from '../ui/Txt';
import { colors, space } from '../ui/theme';
import { copyContact, writeSupportMail } from './support/contact';
import { TopicTiles } from './support/TopicTiles';
import { mailCode, type SupportType, type Topic, topicsFor, topicTexts } from './support/topics';
import { settingTexts } from './texts';

interface Params {
  supportType?: SupportType;
}
declare module '../app/navigation' {
  interface RouteParams {
    SupportForm: Params;
  }
}

/** What is it about? A tap opens a mail that already says who writes and from which device. */
export class SupportForm extends Screen<Params> {
  static navigationOptions = ({ app }: ScreenProps) => ({ title: say(app, settingTexts, 'write') });

  /**
   * An arrow field, so that `this` still holds when the tiles call it as a bare function. The
   * params are read at the tap.
   */
  private write = (topic: Topic) =>
    void writeSupportMail(this.app, mailCode(this.app.state, topic, this.params.supportType));

  render() {
    const { supportType } = this.params;
    const { supportEmail, region } = this.app.state;
    // Looked up on each render by the region in use. The button shows the same string that it
    // hands to copyContact.
    const address = supportEmail[region];
    return (
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <Txt accessibilityRole="header" bold kind="title" center>
          {say(this.app, settingTexts, 'whatAbout')}
        </Txt>
        <TopicTiles
          topics={topicsFor(supportType)}
          nameOf={(topic) => say(this.app, topicTexts, topic)}
          onChoose={this.write}
        />
        <Txt kind="small" center color={colors.inkSoft} style={styles.hint}>
          {say(this.app, settingTexts, supportType === 'prelogin' ? 'mailNamesDevice' : 'mailNamesAccount')}
        </Txt>
        <Button
          small
          kind="quiet"
          icon="copy"
          title={address}
          onPress={() => void copyContact(this.app, address)}
        />
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.ground },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: space.m, padding: space.l },
  hint: { maxWidth: 420 },
});
