/*
 * Draws a task's guidelines as HTML and, if there are any, its attachments as tiles. A tile hands
 * its address straight to onOpen, while a link in the guidelines goes through openPage, which puts
 * the parental gate before the page.
 */
import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import { HtmlText } from '../../media/viewers/HtmlText';
import { isWebAddress } from '../../platform/fileTypes';
import { space } from '../../ui/theme';
import { FileTile } from './FileTile';
import type { Task } from './loadTask';
import { Section } from './Section';
import { taskTexts } from './texts';

interface Props {
  app: App;
  task: Task;
  onOpen: (address: string) => void;
}
/** What the teacher wants, and what comes with it. */
export function WhatToDo({ app, task: { guidelines, attachments }, onOpen }: Props) {
  // A child alone goes nowhere else.
  const openPage = (url: string) => {
    // Whatever isWebAddress turns down ends here without a word.
    if (!isWebAddress(url)) return;
    // Handed to the gate and not called here, so the tap alone opens nothing. The navigator is
    // looked up when this runs, not at the tap.
    const open = () => app.state.navigator?.push('InAppBrowser', { url, title: '' });
    app._displayParentalGate('OPENLINK', undefined, open);
  };
  return (
    <>
      <Section title={say(app, taskTexts, 'instruction')}>
        <HtmlText html={guidelines} onOpen={openPage} />
      </Section>
      {attachments.length > 0 && (
        <Section title={say(app, taskTexts, 'attachment')}>
          <View style={styles.files}>
            {attachments.map((file, place) => (
              <FileTile
                key={`${file.address}-${place.toString()}`}
                {...file}
                onPress={() => onOpen(file.address)}
              />
            ))}
          </View>
        </Section>
      )}
    </>
  );
}
const styles = StyleSheet.create({ files: { flexDirection: 'row', flexWrap: 'wrap', gap: space.m } });
