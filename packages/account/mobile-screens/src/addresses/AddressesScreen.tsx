import { Button } from '@zq-bc/design-system';
import { Frame, Loaded, useRefInject, useResults, useSubmission } from '@zq-bc/ports';
import type { AddressRecord } from '@zq-bc-account/business-impl/contracts';
import { Action } from '../components/Action';
import { Removal } from '../components/Removal';
import { useList } from '../components/useList';
import { AddressCard } from './AddressCard';

const nameOf = ({ name, street, number }: AddressRecord) => name || `${street}, ${number}`;

/** The customer's address book. */
export function AddressesScreen() {
  const controller = useRefInject('AddressesController');
  const analytics = useRefInject('AnalyticsAccountController');
  const [isChanging, submit] = useSubmission();
  const list = useList(controller, () => controller.getAddresses());
  const [notice, setNotice] = useResults<string>(observer => controller.subscribeOptions(observer), {
    onSuccess: message => {
      setNotice(message ? { message, isGood: true } : undefined);
    },
  });

  const tell = (key: string) => void analytics.getEvent('AddressesScreen', key)();
  const change = (run: () => Promise<void>) => {
    setNotice(undefined);
    void submit(run);
  };
  const askToRemove = ({ isDefault }: AddressRecord) => {
    tell('AddressRemoveClick');
    if (list.data?.length === 1) tell('AddressUniqueRemoveClick');
    else if (isDefault) tell('AddressMainRemoveClick');
  };
  const remove = ({ id }: AddressRecord) => {
    tell('AddressDelete');
    change(() => controller.deleteAddress(id));
  };
  const edit = ({ id }: AddressRecord) => {
    tell('AddressEditionMenu');
    tell('AddressEdition');
    controller.navigateToAddressEditScreen(id);
  };
  const add = () => {
    tell('AddressAddButton');
    controller.navigateToSearchByZipCodeScreen();
  };
  return (
    <Frame notice={notice}>
      <Loaded
        load={list}
        symbol="zqicon-location"
        failure="Não conseguimos carregar seus endereços."
        empty="Você ainda não tem endereços."
      >
        {addresses =>
          addresses.map(address => (
            <AddressCard key={address.id} address={address}>
              <Action
                label="Editar"
                entry={nameOf(address)}
                disabled={isChanging}
                onPress={() => edit(address)}
              />
              {!address.isDefault && (
                <Action
                  label="Tornar principal"
                  entry={nameOf(address)}
                  disabled={isChanging}
                  onPress={() => change(() => controller.setAsDefault(address.id))}
                />
              )}
              <Removal
                question="Excluir este endereço?"
                entry={nameOf(address)}
                isDisabled={isChanging}
                onAsk={() => askToRemove(address)}
                onRemove={() => remove(address)}
              />
            </AddressCard>
          ))
        }
      </Loaded>
      <Button fullWidth label="Adicionar endereço" onPress={add} />
    </Frame>
  );
}
