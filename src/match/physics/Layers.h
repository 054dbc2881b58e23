#pragma once

/// The values of `Object::layer`. `Floor` has the mound, and `VisCollision` the fences, the walls and the stands.
/// `InvCollision` has the invisible plane above the fence that detects home runs. The ground itself isn't a collider.
GAME_ENUM(SceneLayer, int, Default = 0, Layer3 = 3, Layer5 = 5, Layer6, Layer7, _3D, UI, Floor, Shadow, InvCollision,
          VisCollision, UI_Main, UI_3D)

namespace PhysicsUtil {

/// The mask of these layers, for a cast.
template <std::same_as<SceneLayer>... Layers>
constexpr int MakeLayer(Layers... layers) {
  return ((1 << ToInt(layers)) | ...);
}

}  // namespace PhysicsUtil
