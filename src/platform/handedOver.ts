import { Directory, File, Paths } from 'expo-file-system';

/** What the system's camera and library have handed over lies here, the newest last: also what the app never heard of. */
export function handedOver(): File[] {
  const folder = new Directory(Paths.cache, 'ImagePicker');
  const found = folder.exists ? folder.list().filter((one) => one instanceof File) : [];
  return found.sort((one, other) => (one.modificationTime ?? 0) - (other.modificationTime ?? 0));
}
