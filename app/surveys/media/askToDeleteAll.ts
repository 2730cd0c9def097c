import { sendBuryingPointAndSave } from '../../core/usage';
import type { SurveySubject } from '../../domain/surveys/surveyRecords';
import { confirm } from '../../widgets/dialogs/confirm';

/** Asks before all photos of a survey are deleted. `keepsSome`: those that the office has accepted stay. */
export async function askToDeleteAll({ roomId, roomNo }: SurveySubject, keepsSome: boolean) {
  const isSure = await confirm({
    title: '确认删除已上传的所有实勘图？',
    content: keepsSome
      ? '已通过审核的图片会保留。少于4张实勘图不能操作保存，请谨慎操作！'
      : '删除后需重新上传至少4张实勘图，少于4张不能操作保存，请谨慎操作！',
    okText: '是',
    cancelText: '否',
  });
  sendBuryingPointAndSave('房源', '普通房源实勘', '全部删除实勘', {
    房源ID: roomId,
    房源编号: roomNo,
    操作结果: isSure ? '成功' : '取消',
  });
  return isSure;
}
