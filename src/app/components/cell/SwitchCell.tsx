import { HBox } from '../layout';
import { Switch } from '../switch';
import { H3 } from '../typography';
import { Cell } from './Cell';

interface SwitchCellProps<Id extends string> {
  id: Id;
  title: string;
  value: boolean;
  disabled?: boolean;
  onSwitchChange?: (id: Id, value: boolean) => void;
  testID?: string;
}

/** A row with a switch, which shows `value` whatever the customer moves it to. */
export function SwitchCell<Id extends string>({ id, title, onSwitchChange, ...toggle }: SwitchCellProps<Id>) {
  return (
    <Cell>
      <HBox vAlign="center">
        <HBox.Item>
          <H3>{title}</H3>
        </HBox.Item>
        <HBox.Separator />
        <Switch accessibilityLabel={title} onValueChange={value => onSwitchChange?.(id, value)} {...toggle} />
      </HBox>
    </Cell>
  );
}
