/*
 * Shows one zoomable picture and asks for the whole display right after mounting, without waiting
 * for it to load.
 */
import { FileViewer, type FileViewerProps } from './FileViewer';
import { ZoomablePicture } from './ZoomablePicture';

export class EmbeddedImageViewer extends FileViewer<FileViewerProps & { imageUrl: string }> {
  componentDidMount(): void {
    super.componentDidMount();
    this.openWide();
  }
  protected content() {
    return <ZoomablePicture address={this.props.imageUrl} />;
  }
}
