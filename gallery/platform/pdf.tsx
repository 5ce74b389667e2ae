/*
 * Shows the privacy policy as a PDF, with a line of text beneath it for what the viewer last
 * reported.
 */
import { useRef, useState } from 'react';
import { Text, View } from 'react-native';
import { Loading } from '~/app/components/loading';
import { buildEnvironment } from '~/platform/buildEnvironment';
import { type PdfPages, PdfView } from '~/platform/pdf';

function Document() {
  const pages = useRef<PdfPages>(null);
  // Page count, current page and error share this string, so each report replaces the one before.
  const [said, say] = useState('');
  return (
    <View style={{ height: 500 }}>
      <PdfView
        ref={pages}
        uri={buildEnvironment.PRIVACY_POLICY_URL}
        waiting={<Loading />}
        onLoad={count => say(`${count}`)}
        onPageChange={page => say(`Página ${page}`)}
        onError={error => say(String(error))}
      />
      <Text>{said}</Text>
    </View>
  );
}

export const pdf = { Document };
