import { use, useState } from 'react';
import { FormContext } from '~/app/components/form';
import { LiveQuery } from '~/app/core/query';
import { isOn } from '~/app/core/remote-config';

const SHORTEST_NUMBER = 4;

/** Finds a doctor by number and state. Only those whom nobody knows are named by the customer. */
class DoctorLookup {
  private readonly question = new LiveQuery('get-doctor-register', { fetchPolicy: 'no-cache' });
  private documentDoctor = '';
  private doctorState = '';

  async look(change: { documentDoctor?: string; doctorState?: string } = {}) {
    Object.assign(this, change);
    const hasState = () => this.doctorState?.length === 2;
    const answer = await this.question.ask(() => {
      const { documentDoctor: doctorNumber, doctorState: statesAbbreviation } = this;
      const isComplete = hasState() && doctorNumber.length >= SHORTEST_NUMBER;
      return isComplete ? { doctorNumber, statesAbbreviation } : null;
    });
    if (!answer) {
      const { length } = this.documentDoctor;
      // A few doctors have so short a number. Nobody is asked for them.
      return hasState() && length > 0 && length < SHORTEST_NUMBER ? { name: '' } : undefined;
    }
    return answer.error
      ? { error: answer.error, name: '' }
      : { name: answer.data.getDoctorRegister.doctorName ?? '' };
  }
}

export function useDoctorName() {
  const form = use(FormContext);
  const [lookup] = useState(() => new DoctorLookup());
  const [isEnabled] = useState(() => isOn('pbm_enable_get_doctor'));
  const [isEditable, setEditable] = useState(!isEnabled);

  const look = async (change?: Parameters<DoctorLookup['look']>[0]) => {
    if (!isEnabled) return;
    const answer = await lookup.look(change);
    if (!answer) return;
    setEditable(!answer.name);
    if (!answer.error) form?.setState({ doctorName: answer.name });
  };
  return { isEditable, look };
}
