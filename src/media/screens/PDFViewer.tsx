/*
 * Fetches a document and shows it, either in pages drawn by the app or in the system's own view,
 * depending on the ending of its address. Mounting starts the fetch, whose percentage and
 * resulting file go through the state to whichever view is drawn; a retry from there runs the
 * fetch again. Links in the document come back here and are opened only after a question.
 */
import { mustFetchGrownUp } from '../../app/grownUp';
import { Screen, type ScreenProps } from '../../app/Screen';
import { askInWords, say } from '../../app/talk';
import { openOutside } from '../../grownUps/openOutside';
import { documents } from '../../platform/documents';
import { fileExtension, isWebAddress } from '../../platform/fileTypes';
import { fetchPdf } from '../viewers/fetchPdf';
import { PdfPages, type Reading } from '../viewers/PdfPages';
import { ShareButton } from '../viewers/ShareButton';
import { SystemPages } from '../viewers/SystemPages';
import { viewerTexts } from '../viewers/texts';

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
declare module '../../app/navigation' {
  interface RouteParams {
    PDFViewer: Params;
  }
}
/**
 * The reading position lies in the same state as the file. A new fetch resets only file and
 * percentage, so page and page count outlast a retry.
 */
interface State extends Reading {
  pdfFile?: string;
  percent: number;
}

export class PDFViewer extends Screen<Params, State> {
  static navigationOptions = ({ app, navigation }: ScreenProps) => {
    const { pdfUrl, isDownload, name } = navigation.params;
    // An address without an ending is shared as a pdf.
    return {
      title: 'PDF Viewer',
      right: isDownload !== false && (
        <ShareButton app={app} address={pdfUrl} name={name} ending={fileExtension(pdfUrl) || 'pdf'} />
      ),
    };
  };
  state: State = { page: 1, numberOfPages: 0, percent: 0 };

  protected onMount(): void {
    this.fetch();
  }
  private fetch = async (isAgain = false): Promise<void> => {
    this.setState({ pdfFile: undefined, percent: 0 });
    const onPercent = (percent: number) => this.setState({ percent });
    const pdfFile = await fetchPdf(this.params.pdfUrl, {
      onPercent,
      isWanted: () => !this.isClosed,
      isAgain,
    });
    // The fetch may end after the screen has closed; its result is dropped then.
    if (!this.isClosed) this.setState({ pdfFile });
  };

  private askToOpen = async (url: string): Promise<void> => {
    const { app } = this;
    // Links that aren't web addresses are ignored without a question.
    if (!isWebAddress(url)) return;
    const question = `${say(app, viewerTexts, 'doYouOpenLink')}\n${url}`;
    // The full address stands under the question, and any answer but 'yes' leaves the link closed.
    if ((await askInWords(app, viewerTexts, '', question, ['yes', 'no'])) === 'yes')
      void openOutside(app, url);
  };

  render() {
    const { pdfFile: file, percent } = this.state;
    const common = {
      ...{ file, percent, language: this.app.state.language, onLink: this.askToOpen },
      onRetry: () => void this.fetch(true),
    };
    if (documents.draws(fileExtension(this.params.pdfUrl)))
      return <SystemPages {...common} staysInside={mustFetchGrownUp(this.app)} />;
    return (
      <PdfPages
        {...common}
        reading={this.state}
        isBook={this.params.isBook}
        onRead={(reading) => this.setState(reading)}
      />
    );
  }
}
