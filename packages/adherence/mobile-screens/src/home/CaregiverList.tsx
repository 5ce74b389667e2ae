import { applyMask, Button, Icon, Tag } from '@zq-bc/design-system';
import { BrandText, digitsOf, Illustration, Loaded, useRefInject } from '@zq-bc/ports';
import type { Caregivers, CaregiverList as Invited } from '@zq-bc-adherence/business-impl/contracts';
import { Pressable, StyleSheet, View } from 'react-native';
import { EmptyState } from '../components/EmptyState';
import { toLoad } from '../components/toLoad';

/** Other signs than its own may stand in the stored number. */
const phoneText = (phone: string) => applyMask(digitsOf(phone), '(99) 99999-9999');

function Caregiver({ caregiver, onPress }: { caregiver: Invited; onPress: () => void }) {
  const theme = useRefInject('Theme');
  const { caregiver_name: name, caregiver_status: status, phone } = caregiver;
  const isActive = status === 'ACCEPTED' || status === 'ACTIVE';
  const label = isActive
    ? `${name}, cuidador ativo`
    : `${name} contato ${phone} ainda não aceitou o convite.`;
  return (
    <Pressable
      role="button"
      accessibilityLabel={label}
      testID="rot_btn_cui_wait"
      style={[styles.card, { backgroundColor: theme.get('colors.globalBackgroundWhite') }]}
      onPress={onPress}
    >
      {(isActive || status === 'PENDING') && (
        <Icon
          symbol={isActive ? 'zqicon-checkmark-circle-filled' : 'zqicon-clock'}
          size="large"
          color={theme.get(isActive ? 'colors.globalPositivePure' : 'colors.globalContent500')}
        />
      )}
      <View style={styles.texts}>
        <BrandText isStrong numberOfLines={1}>
          {name}
        </BrandText>
        {phone ? (
          <BrandText isQuiet size={14}>
            {phoneText(phone)}
          </BrandText>
        ) : null}
        <View style={styles.badge}>
          <Tag
            colorType="tag"
            variant="secondary"
            color={isActive ? 'green' : 'yellow'}
            label={isActive ? 'Cuidador ativo' : 'Aguardando aceite'}
          />
        </View>
      </View>
    </Pressable>
  );
}

interface CaregiverListProps {
  errorMessage: string;
  onRetry: () => void;
  /** Missing while it isn't known. */
  data?: Caregivers;
  goToCaregiverDetail: (caregiver: Invited) => void;
  goToViewAllCaregivers: () => void;
  goToAddCaregiver: () => void;
}

/** Those whom the customer has invited to look after their medicines. */
export function CaregiverList(props: CaregiverListProps) {
  const { errorMessage, onRetry, data, goToCaregiverDetail, goToViewAllCaregivers, goToAddCaregiver } = props;
  const count = data?.count_caregivers ?? 0;
  return (
    <View style={styles.section}>
      <BrandText
        isHeading
        size={18}
        accessibilityLabel={`Meus cuidadores ${count ? `total de ${count}` : ''}`}
        testID="rot_subtitle_meuscuidadores"
      >
        {count ? `Meus Cuidadores (${count})` : 'Meus Cuidadores'}
      </BrandText>
      <Loaded
        load={toLoad(data?.caregivers ?? [], { loading: !data, errorMessage }, onRetry)}
        empty={
          <EmptyState
            text="Convide um novo cuidador!"
            testID="ID_container_cuidadores"
            image={<Illustration symbol="zqicon-people" sign="zqicon-plus" />}
          />
        }
      >
        {caregivers =>
          caregivers.map(caregiver => (
            <Caregiver
              key={caregiver.member_caregiver_id}
              caregiver={caregiver}
              onPress={() => goToCaregiverDetail(caregiver)}
            />
          ))
        }
      </Loaded>
      <Button
        fullWidth
        label="Convidar cuidador"
        iconName="zqicon-plus"
        accessibilityLabel="Convidar cuidador."
        testID="rot_btn_add_cui"
        onPress={goToAddCaregiver}
      />
      {count > 0 && (
        <Button
          fullWidth
          styleType="ghost"
          label="Ver todos os meus cuidadores"
          testID="rot_btn_all_cui"
          onPress={goToViewAllCaregivers}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 16 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderRadius: 8,
    boxShadow: '0px 1px 4px rgba(0, 0, 0, 0.16)',
  },
  texts: { flex: 1, gap: 4 },
  badge: { alignItems: 'flex-start' },
});
