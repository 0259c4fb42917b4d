import type { Call, Routes } from '../http';
import { keepPicture, photoView } from '../views/pictures';

const upload = (call: Call) => photoView(call, keepPicture(call.state, call.body.picture));

export const uploadRoutes: Routes = {
  'POST /api/product/image': upload,
  'POST /api/upload/picture': upload,
};
