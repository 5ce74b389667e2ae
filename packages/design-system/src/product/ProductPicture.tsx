import { useState } from 'react';
import { Image } from 'react-native';
import { Drawing } from '../drawing/Drawing';
import { imgEmpty } from '../utils/assets/imgEmpty';

/** The picture at this address, as large as the view around it; a drawing when there is none or it doesn't come. */
export function ProductPicture({ uri }: { uri?: string }) {
  const [failed, setFailed] = useState<string>();
  if (!uri || failed === uri) return <Drawing {...imgEmpty} />;
  return (
    <Image
      source={{ uri }}
      resizeMode="contain"
      style={{ width: '100%', height: '100%' }}
      onError={() => setFailed(uri)}
      aria-hidden
    />
  );
}
