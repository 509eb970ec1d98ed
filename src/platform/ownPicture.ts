import { Asset } from 'expo-asset';

/** Where a picture that comes with the app lies, as a file. */
export async function ownPicture(picture: number): Promise<string> {
  // Android keeps it under a name, which counts as its address: only a new one is unpacked into a file.
  const { localUri, uri } = await new Asset(Asset.fromModule(picture)).downloadAsync();
  return localUri ?? uri;
}
