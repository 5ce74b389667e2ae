import { Announced } from '@zq-bc/design-system';
import { useCallback, useEffect, useState } from 'react';
import { ActivityIndicator, ScrollView, View } from 'react-native';
import { copyToClipboard } from '../../core/copyToClipboard';
import { formatDate, formatToThousand } from '../../core/formats';
import { goBack } from '../../core/navigation';
import { parseJson, storage } from '../../core/storage';
import { CopyToast } from '../../kit/CopyToast';
import { ErrorApi } from '../../kit/ErrorApi';
import { FilterButton } from '../../kit/FilterButton';
import { Header } from '../../kit/Header';
import { ListWithIcon } from '../../kit/ListWithIcon';
import { ScreenTitle } from '../../kit/ScreenTitle';
import { Separator } from '../../kit/Separator';
import { Text } from '../../kit/Text';
import { styled, useThemeContext } from '../../kit/theme';
import { useApiConfig } from '../../providers/ApiConfigProvider';
import { useMGM } from '../../providers/MGMProvider';
import { useUser } from '../../providers/UserProvider';
import { useMembersOnly } from '../../routes/useMembersOnly';

/** What a friend brings with the first exchange */
const POINTS_A_FRIEND = 500;

interface Texts {
  title?: string;
  subtitle?: string;
  message?: string;
}

const messagesStorage = storage('@MSGSDEFAULT');

/** The programme's own words; those of the last visit until this one's have come */
function useTexts(): Texts {
  const { businessMessages } = useApiConfig().config;
  const [stored, setStored] = useState<Texts>({});
  useEffect(() => {
    const read = async () =>
      setStored(Object(Object(parseJson(await messagesStorage.getItem())).MGMmessages));
    read().catch(() => {});
  }, []);
  return businessMessages.find(({ type }) => type === 'MGMmessages') ?? stored;
}

/** The member's code for friends, and who has come with it. */
export function MGM() {
  const { title = '', subtitle, message } = useTexts();
  const { user, isLoadingUser, findUser } = useUser();
  const { contacts, getMGMContacts } = useMGM();
  const { brands, backgrounds } = useThemeContext().theme.colorsZolt;
  const [answer, setAnswer] = useState<'loading' | 'failed' | 'loaded'>('loading');
  const standing = answer !== 'loaded' || user.MemberNumber ? answer : isLoadingUser ? 'loading' : 'failed';
  const [isCopied, setIsCopied] = useState(false);
  useMembersOnly();

  const load = useCallback(async () => {
    setAnswer('loading');
    // The code stands in the member's record.
    findUser();
    setAnswer((await getMGMContacts()) === false ? 'failed' : 'loaded');
  }, [findUser, getMGMContacts]);
  useEffect(() => void load(), [load]);

  useEffect(() => {
    if (!isCopied) return;
    const timer = setTimeout(() => setIsCopied(false), 2000);
    return () => clearTimeout(timer);
  }, [isCopied]);

  return (
    <View style={{ flex: 1, backgroundColor: backgrounds.lightDefault }}>
      <Header
        iconLeft={{ iconSource: 'chevron-left', onPress: goBack }}
        style={{ backgroundColor: brands.primary }}
      />
      <ScrollView showsVerticalScrollIndicator={false}>
        <View style={{ padding: 16, paddingVertical: 32 }}>
          {Boolean(title) && (
            <ScreenTitle type="h2" bold>
              {`${title} \n`}
              {standing === 'loaded' && (
                <Text type="h2" bold colorName="primaryDark">
                  {`${formatToThousand(contacts.length * POINTS_A_FRIEND)} zolt`}
                </Text>
              )}
            </ScreenTitle>
          )}
          {Boolean(subtitle) && <Text>{subtitle}</Text>}
          {message && <Text style={{ marginTop: 16 }}>{`${message.split('.')[0]}.`}</Text>}
        </View>
        <InviteCode onCopied={() => setIsCopied(true)} />
        <Separator big />
        {standing === 'loading' && (
          <ActivityIndicator
            accessibilityLabel="Carregando"
            color={brands.primaryDark}
            style={{ margin: 40 }}
          />
        )}
        {standing === 'failed' && (
          <ErrorApi
            title="Não foi possível carregar suas indicações"
            subtitle={null}
            hasButton
            buttonAction={() => void load()}
          />
        )}
        {standing === 'loaded' && <Friends />}
      </ScrollView>
      {isCopied && <CopyToast />}
    </View>
  );
}

function InviteCode({ onCopied }: { onCopied: () => void }) {
  const { MGMCode_c: code = '' } = useUser().user;
  const { brands, backgrounds } = useThemeContext().theme.colorsZolt;
  const [hasFailed, setHasFailed] = useState(false);

  const copy = async () => {
    const isDone = await copyToClipboard(code);
    setHasFailed(!isDone);
    if (isDone) onCopied();
  };

  return (
    <CodeBox>
      <Text>Copie e compartilhe seu código</Text>
      <View style={{ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 }}>
        <Text type="h2" bold selectable style={{ flexShrink: 1 }}>
          {code}
        </Text>
        <FilterButton
          text="Copiar"
          icon="copy"
          colorIcon={brands.secondary}
          color={backgrounds.lightDefault}
          textColor={brands.secondary}
          disabled={!code}
          onPress={() => void copy()}
        />
      </View>
      {hasFailed && (
        <Announced>
          <Text type="body2">Não foi possível copiar. Selecione o código e copie.</Text>
        </Announced>
      )}
    </CodeBox>
  );
}

function Friends() {
  const { contacts, maxContacts } = useMGM();
  const hasContacts = contacts.length > 0;
  return (
    <View style={{ paddingVertical: 24 }}>
      <View style={{ gap: hasContacts ? 8 : 32, paddingHorizontal: 16, marginBottom: 36 }}>
        <Text type="h4" bold role="heading" aria-level={2}>
          {`Suas indicações (${contacts.length}/${maxContacts})`}
        </Text>
        <Text align={hasContacts ? 'left' : 'center'}>
          {hasContacts
            ? 'As pessoas que você indicou e já fizeram uma troca na Zolt.'
            : 'As pessoas que você indicou e já fizeram uma troca na Zolt vão aparecer aqui.'}
        </Text>
      </View>
      {contacts.map(({ ContactName, StartDate, FirstRedempBonusEarned_c: bonus }) => (
        <ListWithIcon
          key={ContactName + StartDate}
          withSeparator
          disableTouch
          title={ContactName}
          label={`+${bonus} em ${formatDate(StartDate).replace(/^0/, '')}`}
        />
      ))}
    </View>
  );
}

const CodeBox = styled(View)(theme => ({
  gap: 8,
  margin: 16,
  marginBottom: 32,
  padding: 16,
  borderRadius: 8,
  backgroundColor: theme.colorsZolt.brands.yellow,
}));
