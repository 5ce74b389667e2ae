/*
 * Lists three touchable rows under a title, with a dividing line above the first and below each. A
 * row's kind does all the linking: it picks the text, serves as the React key and is what the
 * parent's handler receives, so the parent decides what opens.
 */
import { Fragment } from 'react';
import { AssetImage } from '~/app/components/asset-image';
import { VSeparator } from '~/app/components/layout';
import { addTestId } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { Division, InfoRow, InfoText, InfoTouchable } from '../information/informationStyled';
import { ZoltTitle } from './homeStyles';

export type Information = 'faq' | 'contact' | 'regulation';

interface MoreInfoProps {
  /** Of the chevrons. */
  tintColor: string;
  handleMoreInfoTouch: (kind: Information) => void;
}

/** Leads to the questions, the contacts and the regulation. */
export function ZoltHomeMoreInfo({ tintColor, handleMoreInfoTouch }: MoreInfoProps) {
  // `title` is taken out, and the rest is looked up by kind, so the texts must have a key for each
  // kind in `rows`.
  const { title, ...texts } = Localized.strings.zolt.more_information;
  const ids = Localized.strings.automationTestId.zolt;
  // The order here is the order on the screen. `as const` keeps the kinds as literals, without
  // which they would be plain strings and fit neither `texts[kind]` nor the handler.
  const rows = [
    ['faq', ids.buttonSeeFaq],
    ['contact', ids.buttonSeeContact],
    ['regulation', ids.buttonSeeRegulation],
  ] as const;
  return (
    <>
      <ZoltTitle>{title}</ZoltTitle>
      <VSeparator />
      <Division />
      {rows.map(([kind, id]) => (
        <Fragment key={kind}>
          <InfoTouchable {...addTestId(id)} onPress={() => handleMoreInfoTouch(kind)}>
            <InfoRow>
              <InfoText>{texts[kind]}</InfoText>
              <AssetImage value="icon.atomic.zolt.chevronZolt" type={tintColor} size="xxsmall" />
            </InfoRow>
          </InfoTouchable>
          <Division />
        </Fragment>
      ))}
    </>
  );
}
