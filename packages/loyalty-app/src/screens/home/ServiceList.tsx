import { navigate } from '../../core/navigation';
import { Carousel } from '../../kit/Carousel';
import { ServiceCard } from '../../kit/ServiceCard';
import { ValuePx } from '../../kit/theme';
import { type MenuEntry, partnerPage } from './service';

interface ServiceListProps {
  /** How many cards there are */
  serviceItems: readonly unknown[];
  /** What they show, by their place */
  serviceData: readonly MenuEntry[];
  isVisible: (name: string) => boolean;
}

/** The member's own services in a row */
export const ServiceList = ({ serviceItems, serviceData, isVisible }: ServiceListProps) => (
  <Carousel
    data={serviceItems}
    contentContainerStyle={{ padding: ValuePx(16), paddingRight: 0 }}
    renderItem={(_, index) => {
      const entry = serviceData[index];
      if (!entry) return null;
      const { name, icon, title, color, navigateTo } = entry;
      return (
        <ServiceCard
          visible={isVisible(name)}
          icon={icon}
          iconColor={color}
          text={title}
          style={{ marginRight: 16 }}
          onPress={() =>
            navigate(navigateTo, navigateTo === 'PartnerDetail' ? partnerPage(entry) : undefined)
          }
        />
      );
    }}
  />
);
