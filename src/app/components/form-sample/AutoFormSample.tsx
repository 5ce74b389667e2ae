import { type ReactNode, useState } from 'react';
import { Button } from '../button';
import { Form } from '../form';
import { VBox, VSeparator } from '../layout';
import { Body } from '../typography';

/** Shows how a form is put together: it writes under its fields what they submit. */
export function AutoFormSample({ children }: { children?: ReactNode }) {
  const [submittedData, setSubmittedData] = useState('');
  return (
    <Form onSubmit={result => setSubmittedData(JSON.stringify(result))}>
      <Form.Scroll keyboardAware>
        {children}
        <VBox>
          <Body>{submittedData}</Body>
          <Form.Submit>
            <Button.Primary expanded text="Submit" />
          </Form.Submit>
        </VBox>
        <VSeparator />
      </Form.Scroll>
    </Form>
  );
}
