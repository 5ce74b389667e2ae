import { useState } from 'react';
import { View } from 'react-native';
import type { HtmlViewProps } from './HtmlView';

/** Phones lay a page that doesn't know them out as wide as this, and shrink it to their screen. */
const DESK_WIDTH = 980;

/** A frame that runs no scripts and has nothing of the app's. */
export function HtmlView({ html, title }: HtmlViewProps) {
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  const scale = /<meta[^>]+name=["']?viewport/i.test(html) ? 1 : width / DESK_WIDTH;
  return (
    <View style={{ flex: 1, overflow: 'hidden' }} onLayout={event => setSize(event.nativeEvent.layout)}>
      {width > 0 && (
        // A frame whose page changes while it still loads may stay blank, and each change would be a step back.
        <iframe
          key={html}
          title={title}
          srcDoc={html}
          sandbox=""
          style={{
            width: width / scale,
            height: height / scale,
            flexShrink: 0,
            border: 'none',
            transform: `scale(${scale})`,
            transformOrigin: '0 0',
          }}
        />
      )}
    </View>
  );
}
