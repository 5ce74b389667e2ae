import { Placeholder } from '~/app/components/placeholder';
import { Navigation, TAB_BAR } from '~/app/core/navigation';
import { AppPageComponent } from '~/app/core/page';

export class OffersPage extends AppPageComponent {
  override render() {
    return (
      <Placeholder
        type={Placeholder.Type.EmptyZivo}
        title="Suas ofertas vão aparecer aqui"
        buttonText="Ver categorias"
        onTap={() => Navigation.navigate(TAB_BAR, { screen: 'CategoryPage' })}
      />
    );
  }
}
