#pragma once

#include "engine/draw/OnePicture.h"
#include "engine/scene/Listed.h"

class Elbowroom;

/// A camera's shot of one figure, its star. What stands between the camera and the star is cut away, and figures close
/// to the star are left out. Any other figure is seen whole or not at all, for as long as it is in the shot.
class CloseUp : public Listed<CloseUp> {
 public:
  /// Call this once a frame, when every figure stands where it is drawn.
  static void ClearTheView(OnePicture& picture);

  /// Chooses the star; an empty one ends the shot.
  void Show(const Ref<Elbowroom>& star);

 private:
  struct Extra {
    Ref<Elbowroom> figure;
    bool isLeftOut;
  };

  void Clear(SceneCamera& camera, OnePicture& picture);
  bool IsLeftOut(const SceneCamera& camera, Elbowroom& figure);

  Ref<Elbowroom> star_;
  /// The other figures in the shot.
  std::vector<Extra> extras_;
};
