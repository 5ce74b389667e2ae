import { Placeholder } from '~/app/components/placeholder';
import { Navigation, TAB_BAR } from '~/app/core/navigation';
import { AppPageComponent } from '~/app/core/page';

export class OrderListPage extends AppPageComponent {
  override render() {
    return (
      <Placeholder
        type={Placeholder.Type.EmptyOrder}
        title="Acompanhe seus pedidos"
        buttonText="Ver categorias"
        onTap={() => Navigation.navigate(TAB_BAR, { screen: 'CategoryPage' })}
      />
    );
  }
}
