/*
 * Renders nearly every export of the typography module with the same sentence, so a newly added
 * text component shows up without an edit here.
 */
import * as typography from '~/app/components/typography';

/**
 * Bold and TextNameCase get their own example below; Body is named for that one too and is spread
 * back into the list.
 */
const { Body, Bold, TextNameCase, TextTypes: _types, TextSizes: _sizes, ...all } = typography;
/**
 * Exports that the loop must not mount as a plain text; a new helper in the module belongs here.
 */
const skipped = ['TextCustomTemplate', 'themeColor', 'textColor', 'inputValueCss'];

export const texts = {
  'Every text': () => (
    <>
      {Object.entries({ ...all, Body })
        .filter(([name]) => !skipped.includes(name))
        .map(([name, Text]) => {
          const Sample = Text as typeof Body;
          return <Sample key={name}>{name}: Dipirona monoidratada 500 mg</Sample>;
        })}
    </>
  ),
  'Bold inside a text, and the case of names': () => (
    <>
      <Body>
        Você economizou <Bold>R$ 12,90</Bold> nesta compra
      </Body>
      <TextNameCase>JOÃO da silva</TextNameCase>
    </>
  ),
};
