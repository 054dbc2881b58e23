#pragma once

/// The values of `Object::layer`. The mound lies on `Floor`, fences, walls and stands on `VisCollision`, and the
/// invisible plane above the fence, which detects home runs, on `InvCollision`; the ground itself isn't a collider.
GAME_ENUM(SceneLayer, int, Default = 0, Layer3 = 3, Layer5 = 5, Layer6, Layer7, _3D, UI, Floor, Shadow, InvCollision,
          VisCollision, UI_Main, UI_3D)

namespace PhysicsUtil {

/// The mask of these layers, for a cast.
template <std::same_as<SceneLayer>... Layers>
constexpr int MakeLayer(Layers... layers) {
  return ((1 << ToInt(layers)) | ...);
}

}  // namespace PhysicsUtil
