import { sendBuryingPointAndSave } from '../../core/usage';

// The usage points have another name for this button.
const names: Record<string, string> = { 去处理: '处理' };

export const trackTodo = (title: string, act: string) =>
  sendBuryingPointAndSave('HOME_PAGE', 'HOME_TODO', 'TODO_OPERATION', {
    待办标题: title,
    操作项: names[act] ?? act,
  });
