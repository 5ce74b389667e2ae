import { useState } from 'react';
import { View } from 'react-native';
import { navigate } from '../../core/navigation';
import { Text } from '../../kit/Text';
import { Toggle } from '../../kit/Toggle';
import { useMemberEmbedded } from '../../providers/MemberEmbeddedProvider';
import { useParams } from '../../providers/ParamsProvider';
import { clubsFor } from './clubsFor';
import { TogglePartners } from './TogglePartners';

/** The partners' own clubs, which a new member may join as well. The other partners' are folded away. */
export function PartnerClubs() {
  const { memberEmbedded, setMember } = useMemberEmbedded();
  const { partner: host } = useParams();
  const [isOpen, setIsOpen] = useState(false);
  const clubs = clubsFor(host).filter(({ selected }) => selected || isOpen);

  return (
    <View style={{ gap: 16 }}>
      <View style={{ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' }}>
        <Text role="heading" aria-level={2} bold>
          Participe também dos clubes
        </Text>
        <TogglePartners state={isOpen} handlePress={() => setIsOpen(!isOpen)} />
      </View>
      {clubs.map(({ title, partner }) => {
        const field = `optin${partner}` as const;
        const isIn = memberEmbedded[field] ?? false;
        return (
          <View key={partner} style={{ minHeight: 24, flexDirection: 'row', alignItems: 'center', gap: 12 }}>
            <Toggle
              accessibilityLabel={`Participar de ${title}`}
              check={isIn}
              onClick={() => setMember({ ...memberEmbedded, [field]: !isIn })}
            />
            <Text type="body2" style={{ flex: 1 }}>
              {'Regulamento '}
              <Text
                type="body2"
                bold
                role="link"
                style={{ textDecorationLine: 'underline' }}
                onPress={() =>
                  navigate('RegulationHtml', { titlePage: title, name: partner, optinPage: true })
                }
              >
                {title}
              </Text>
            </Text>
          </View>
        );
      })}
    </View>
  );
}
