import { CardAction, type CardActionProps } from './CardAction';
import { getEnv } from './environment';
import { createDefaultHeaders, readAnswer, requestIncidentCreation, withCredentials } from './service';
import { type CardConfiguration, useConfiguration } from './ZoltContext';

export interface NotMyNumberProps extends CardActionProps, Omit<CardConfiguration, 'styles' | 'darkStyles'> {
  /** Gets the reference of what the help centre was told. */
  onSuccess: (lookupname: string) => void;
  onError: () => void;
  onLoadingChange?: (isLoading: boolean) => void;
}

/** For who doesn't know the number that the code has gone to. */
export function NotMyNumber({
  children,
  style,
  disabled,
  onSuccess,
  onError,
  onLoadingChange,
  ...own
}: NotMyNumberProps) {
  const { environment, credentials, memberNumber } = useConfiguration(own, ['credentials', 'memberNumber']);

  const report = async () => {
    onLoadingChange?.(true);
    const headers = withCredentials(createDefaultHeaders(), credentials);
    const answer = await readAnswer(
      await requestIncidentCreation({ memberNumber }, headers, getEnv(environment)),
    );
    onLoadingChange?.(false);
    if (answer.kind === 'incident') onSuccess(answer.lookupname);
    else onError();
  };

  return (
    <CardAction style={style} disabled={disabled} onPress={() => void report()}>
      {children}
    </CardAction>
  );
}
