/*
 * Checks a person's face against his name and card number in three steps: camera permission, the
 * scan through the native bridge, then the server's verdict on that scan's order number. A step
 * that fails ends the check with a status.
 */
import { APIS } from '../../core/http/apis';
import { RequestFailed } from '../../core/http/failures';
import { post } from '../../core/http/request';
import { nativeBridge } from '../../core/native/nativeBridge';
import { requestPermission } from '../../core/native/requestPermission';
import type { IdCard } from '../../domain/replies/brokers/account';

/**
 * `count` is set only when the server has answered.
 */
type Outcome = { status: 'success' | 'failure' | 'noAnswer' | 'noPermission'; count?: number };

// With this error the phone leaves the decision to the server.
const COMPARED_ON_SERVER = 'WBFaceErrorDomainCompareServer';

/** The phone scans the face and the server decides. `count` is the server's number of failures. */
export async function verifyFace({ name, num }: IdCard): Promise<Outcome> {
  const camera = { permissionName: 'CAMERA', message: 'App需要打开相机，用于人脸识别' } as const;
  // A rejected request counts as a refusal, so the caller hears of both as `noPermission`.
  const isGranted = await requestPermission({ ...camera, showErrorMessage: false }).catch(() => false);
  if (!isGranted) return { status: 'noPermission' };

  const { result } = await nativeBridge.tencentFace({ certNo: num, certName: name });
  // An error passes only with the domain above; without one, `isSuccess` decides. A missing result
  // gives undefined and so ends as a failure.
  const isJudged = result?.error ? result.error.domain === COMPARED_ON_SERVER : result?.isSuccess;
  if (!isJudged) return { status: 'failure' };
  try {
    const { success, count } = await post(APIS.faceVerifyResult, {
      orderNo: result?.orderNo,
    });
    return { status: success ? 'success' : 'failure', count };
  } catch (error) {
    return { status: error instanceof RequestFailed ? 'noAnswer' : 'failure' };
  }
}
