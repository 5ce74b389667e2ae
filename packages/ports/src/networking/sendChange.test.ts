import { forgetChanges, InDoubtError, NoConnectionError, sendChange } from '../index';

const lost = Object.assign(new Error('lost'), { isLost: true });
const refused = new Error('refused');

/** Plays answers one after the other. */
const play = (...answers: unknown[]) =>
  jest.fn(async (): Promise<unknown> => {
    const answer = answers.shift();
    if (answer instanceof Error) throw answer;
    return answer;
  });

it.each([
  ['the answer, when there is one', ['done'], [], 'done'],
  ['what the back end says when the answer got lost', [lost], ['found'], 'found'],
  ['the loss, when the change was not made', [lost], [undefined], lost],
  ['a doubt, when nobody can be asked', [lost], [lost], expect.any(InDoubtError)],
  ['what was made before a second try was refused', [refused], ['found'], 'found'],
  ['a refusal, when nothing speaks against it', [refused], [lost], refused],
])('gives %s', async (name, answers, findings, outcome) => {
  const given = await sendChange(name, play(...answers), play(...findings)).catch(error => error);
  expect(given).toEqual(outcome);
});

it.each([
  ['the second sending of what was made', 'found', 'found'],
  ['what was never made', undefined, 'no'],
  ['what nobody can say more about', lost, 'no'],
])('looks into an answer that is a "no": %s', async (name, finding, outcome) => {
  const isNo = (answer: unknown) => answer === 'no';
  await expect(sendChange(name, play('no'), play(finding), isNo)).resolves.toBe(outcome);
});

it('looks for a change in doubt before it goes out again', async () => {
  const find = play(lost, lost, 'found', undefined);
  const send = play(lost, 'done');
  const change = () => sendChange('add', send, find);
  await expect(change()).rejects.toThrow(InDoubtError);
  await expect(change()).rejects.toThrow(InDoubtError);
  await expect(change()).resolves.toBe('found');
  expect(send).toHaveBeenCalledTimes(1);
  await expect(change()).resolves.toBe('done');
});

it('repeats once what only sets values', async () => {
  await expect(sendChange('set', play(lost, 'done'), 'repeat')).resolves.toBe('done');
  await expect(sendChange('set', play(lost, refused), 'repeat')).rejects.toBe(refused);
  for (const silence of [lost, new NoConnectionError()])
    await expect(sendChange('set', play(lost, silence), 'repeat')).rejects.toThrow(InDoubtError);
  await expect(sendChange('set', play(refused, 'done'), 'repeat')).rejects.toBe(refused);
});

it('neither asks nor repeats for a customer who has left', async () => {
  const leave = async () => {
    forgetChanges();
    throw lost;
  };
  const find = play('found');
  await expect(sendChange('add', leave, find)).rejects.toBe(lost);
  expect(find).not.toHaveBeenCalled();
  const send = jest.fn(leave);
  await expect(sendChange('set', send, 'repeat')).rejects.toBe(lost);
  expect(send).toHaveBeenCalledTimes(1);
});
