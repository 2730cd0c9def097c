import { sendBuryingPointAndSave } from '../../core/usage';

// Usage is recorded under another name than the button has.
const names: Record<string, string> = { 去处理: '处理' };

/** Records what a broker does with a to-do of the home page. */
export const recordTodo = (title: string, act: string) =>
  void sendBuryingPointAndSave('HOME_PAGE', 'HOME_TODO', 'TODO_OPERATION', {
    待办标题: title,
    操作项: names[act] ?? act,
  });
