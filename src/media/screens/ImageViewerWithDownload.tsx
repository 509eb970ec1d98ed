import { Screen, type ScreenProps } from '../../app/Screen';
import { fileExtension } from '../../platform/fileTypes';
import { ShareButton } from '../viewers/ShareButton';
import { ZoomablePicture } from '../viewers/ZoomablePicture';

interface Params {
  /** An address or a local path. */
  imageUrl: string;
  /** Only false takes the share button away. */
  isDownload?: boolean;
  /** What the shared file is called; by itself as in the address. */
  name?: string;
}
declare module '../../app/navigation' {
  interface RouteParams {
    ImageViewerWithDownload: Params;
  }
}
const pictureEnding = (address: string): string =>
  ['jpg', 'jpeg', 'png'].find((ending) => ending === fileExtension(address)) ?? 'png';

export class ImageViewerWithDownload extends Screen<Params> {
  static navigationOptions = ({ app, navigation }: ScreenProps) => {
    const { imageUrl, isDownload, name } = navigation.params;
    return {
      title: 'Image Viewer',
      right: isDownload !== false && (
        <ShareButton app={app} address={imageUrl} name={name} ending={pictureEnding(imageUrl)} />
      ),
    };
  };
  render() {
    return <ZoomablePicture address={this.params.imageUrl} />;
  }
}
