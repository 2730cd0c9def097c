import { Explained } from '../Explained';
import { Dialog, DialogText } from '../sheets/Dialog';
import { openSheet } from '../sheets/openSheet';
import { isPractice } from './isPractice';

/** The company's own check may leave out any of it. */
type FaceVerdict = { isSuccess?: boolean; orderNo?: string; error?: { code: string; domain: string } };

let checks = 0;

/**
 * Stands in for the face check: whoever tries the app chooses whether it passes. Release builds for phones
 * refuse instead. The practice office reads the outcome from the order number.
 */
export async function tencentFace({ certName }: { certName: string }): Promise<FaceVerdict> {
  if (!isPractice) throw new Explained('当前版本不支持人脸核验');
  const outcome = await openSheet<'PASS' | 'FAIL'>(({ answer, close }) => (
    <Dialog
      isPractice
      title="人脸核验"
      buttons={[
        { label: '核验通过', onPress: () => answer('PASS') },
        { label: '核验不通过', kind: 'danger', onPress: () => answer('FAIL') },
        { label: '取消', kind: 'quiet', onPress: close },
      ]}
      onBack={close}
    >
      <DialogText>{`手机会用相机核验${certName || '本人'}的面部。请选择核验结果。`}</DialogText>
    </Dialog>
  ));

  const orderNo = `PRACTICE-${outcome}-${++checks}`;
  if (outcome === 'PASS') return { isSuccess: true, orderNo };
  return { isSuccess: false, orderNo, error: { code: '-1', domain: 'WBFaceErrorDomainCompareServer' } };
}
