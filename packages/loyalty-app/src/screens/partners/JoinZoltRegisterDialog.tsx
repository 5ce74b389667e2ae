import { Button } from '../../kit/Button';
import { Link } from '../../kit/Link';
import { Text } from '../../kit/Text';
import { useThemeContext } from '../../kit/theme';
import { JoinZoltDialog } from './JoinZoltDialog';

/** Why a visitor can't go on yet */
export interface RegisterNotice {
  title: string;
  /** In place of the sentence about the registration */
  errorMessage?: string;
  /** What to do with the registration, such as "faça seu" */
  registerStatusText?: string;
  buttonText: string;
  onPressModalButton: () => void;
  /** Leads to the help centre. */
  helpZolt?: string;
}

interface JoinZoltRegisterDialogProps {
  partner: string;
  /** Points for each real */
  zolt: string;
  buttonDisabled: boolean;
  visible: boolean;
  loading: boolean;
  onPressButon: () => void;
  onClose: () => void;
  data: RegisterNotice;
  onClickHelpLink: () => void;
}

/** The button that leads to the shop, and what stands in the way. */
export function JoinZoltRegisterDialog(props: JoinZoltRegisterDialogProps) {
  const { partner, zolt, buttonDisabled, visible, loading, data } = props;
  const { brands } = useThemeContext().theme.colorsZolt;
  return (
    <>
      <JoinZoltDialog
        visible={visible}
        titleHeader={data.title}
        hasCloseButton={!data.helpZolt}
        onClickOutsideModal={props.onClose}
        onClickCloseButton={props.onClose}
      >
        <Text type="body2" colorName="secondary">
          {data.errorMessage ?? (
            <>
              {'Para você ganhar '}
              <Text type="body2" bold colorName="secondary">{`${zolt} zolt a cada R$ 1`}</Text>
              {` com a sua compra no parceiro ${partner}, é necessário que você ${data.registerStatusText} `}
              <Text type="body2" bold colorName="secondary">
                cadastro na Zolt.
              </Text>
            </>
          )}
        </Text>
        <Button
          text={data.buttonText}
          iconRight={!data.errorMessage}
          iconSource={data.errorMessage ? undefined : 'chevron-right'}
          onPress={data.onPressModalButton}
        />
        {data.helpZolt && (
          <Link
            text={data.helpZolt}
            buttonStyle={{ justifyContent: 'center' }}
            textStyle={{
              fontSize: 14,
              lineHeight: 24,
              color: brands.primaryDark,
              textDecorationLine: 'underline',
            }}
            onPress={props.onClickHelpLink}
          />
        )}
      </JoinZoltDialog>
      <Button
        text={`Ir para o ${partner}`}
        iconRight
        iconSource="chevron-right"
        disabled={buttonDisabled}
        loading={loading}
        onPress={props.onPressButon}
      />
    </>
  );
}
