import { textOf } from '../../app/pack';
import { Screen, type ScreenProps } from '../../app/Screen';
import { openOutside } from '../../grownUps/openOutside';
import { isWebAddress } from '../../platform/fileTypes';
import { fetchPdf } from '../viewers/fetchPdf';
import { PdfPages, type Reading } from '../viewers/PdfPages';
import { ShareButton } from '../viewers/ShareButton';
import { type ViewerText, viewerTexts } from '../viewers/texts';

interface Params {
  /** An address or a local path. */
  pdfUrl: string;
  /** Only false takes the share button away. */
  isDownload?: boolean;
  /** What the shared file is called; by itself as in the address. */
  name?: string;
  /** A picture book, to be turned page by page. */
  isBook?: boolean;
}
interface State extends Reading {
  pdfFile?: string;
  percent: number;
}

export class PDFViewer extends Screen<Params, State> {
  static navigationOptions = ({ app, navigation }: ScreenProps) => {
    const { pdfUrl, isDownload, name } = navigation.params;
    return {
      title: navigation.subject,
      right: isDownload !== false && <ShareButton app={app} address={pdfUrl} name={name} ending="pdf" />,
    };
  };
  state: State = { page: 1, numberOfPages: 1, percent: 0 };

  protected onMount(): void {
    this.fetch();
  }
  private fetch = async (): Promise<void> => {
    this.setState({ pdfFile: undefined, percent: 0 });
    this.setState({ pdfFile: await fetchPdf(this.params.pdfUrl, (percent) => this.setState({ percent })) });
  };

  private askToOpen = (url: string): void => {
    if (!isWebAddress(url)) return;
    const say = (key: ViewerText) => textOf(viewerTexts, this.app.state.language, key);
    this.app._alert('', `${say('doYouOpenLink')}\n${url}`, [
      { text: say('yes'), onPress: () => openOutside(this.app, url) },
      { text: say('no') },
    ]);
  };

  render() {
    return (
      <PdfPages
        language={this.app.state.language}
        file={this.state.pdfFile}
        percent={this.state.percent}
        reading={this.state}
        isBook={this.params.isBook}
        onRead={(reading) => this.setState(reading)}
        onLink={this.askToOpen}
        onRetry={this.fetch}
      />
    );
  }
}
