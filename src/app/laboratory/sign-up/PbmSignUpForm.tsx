import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '~/app/components/button';
import { Form, type FormSubmitResult } from '~/app/components/form';
import { VSeparator } from '~/app/components/layout';
import { Thumbnail } from '~/app/components/thumbnail';
import { Body, H3 } from '~/app/components/typography';
import type { Address, User } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import type { PbmActivationResult } from '../PbmProvider';
import { AddressFormFields } from './AddressFormFields';
import { needsSms, sectionsOf } from './formSections';
import { PersonalFields } from './PersonalFields';
import { ProfessionalFields } from './ProfessionalFields';
import { TermFields } from './TermFields';
import type { SignUpFormData } from './toSignUpRecord';

interface PbmSignUpFormProps {
  pbm: PbmActivationResult['pbm'];
  formType: string;
  loading: boolean;
  initialUser?: User;
  initialAddress?: Address;
  onSubmit: (result: FormSubmitResult<SignUpFormData>) => void;
}

/** Signs a customer up to a laboratory's programme, which says by its form type what it wants to know. */
export function PbmSignUpForm({ pbm, loading, initialUser, initialAddress, ...props }: PbmSignUpFormProps) {
  const [formType] = useState(props.formType);
  const sections = sectionsOf(formType);
  const { automationTestId, general } = Localized.strings;
  return (
    <Form onSubmit={props.onSubmit}>
      <Form.Scroll keyboardAware contentContainerStyle={{ padding: 16 }}>
        <Header>
          <Thumbnail img={{ uri: pbm?.logoUrl }} size="medium" />
          <HeaderText>{Localized.strings.pbm.signUp.invitation(pbm?.name)}</HeaderText>
        </Header>
        <VSeparator />
        <PersonalFields user={initialUser} />
        {sections.address && (
          <>
            <H3>{Localized.strings.pbm.signUp.address}</H3>
            <VSeparator small />
            <AddressFormFields showWholeForm address={initialAddress} />
          </>
        )}
        {sections.professional && (
          <>
            <H3>{Localized.strings.pbm.signUp.professional}</H3>
            <VSeparator small />
            <ProfessionalFields />
          </>
        )}
        <H3>{Localized.strings.pbm.signUp.terms}</H3>
        <TermFields hasContacts={Boolean(sections.contacts)} needsSms={needsSms(formType)} />
        <Form.Submit>
          <Button.Primary
            expanded
            text={general.save}
            loading={loading}
            testID={automationTestId.pbm.signUp.buttonSave}
          />
        </Form.Submit>
        <VSeparator />
      </Form.Scroll>
    </Form>
  );
}

const Header = styled(View)({ flexDirection: 'row', alignItems: 'center', gap: 16 });
const HeaderText = styled(Body)({ flex: 1 });
