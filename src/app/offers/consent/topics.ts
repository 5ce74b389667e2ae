import type { PageParams } from '~/app/core/page';
import { Localized } from '~/app/core/texts';

export type Topic = 'communication' | 'pbm' | 'zivo';

const pictures: Record<Topic, string> = {
  communication: 'image.custom.lgpdZivo',
  pbm: 'image.custom.lgpdPbm',
  zivo: 'image.custom.lgpdZivo',
};

/** What the page about a topic is opened with. */
export function topicParams(topic: Topic): PageParams<'LgpdInfoDetailPage'> {
  const { title, text_highlight, list_paragraphs, ...texts } = Localized.strings.lgpdInfoDetail;
  return {
    title,
    description: `${texts[topic].list_items.join('')}\n\n${list_paragraphs.join('')}`,
    icon: pictures[topic],
    textHighlight: text_highlight,
  };
}

export const pictureOf = (topic: Topic) => pictures[topic];
