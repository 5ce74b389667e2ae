import { Button } from '@zq-bc/design-system';
import { Frame, Message, useRefInject } from '@zq-bc/ports';

/** Shows what the hub's content factory makes, and a way on when that is nothing. */
export function HomeScreen() {
  const content = useRefInject('HomeContetFactory').create();
  const home = useRefInject('HomeController');
  if (content) return content;
  return (
    <Frame>
      <Message symbol="zqicon-home-outline" text="Ainda não há nada por aqui.">
        <Button label="Ir para o início" onPress={() => void home.goToHome()} />
      </Message>
    </Frame>
  );
}
