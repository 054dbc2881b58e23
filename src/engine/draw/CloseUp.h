#pragma once

#include "engine/draw/OnePicture.h"
#include "engine/scene/Listed.h"

class Elbowroom;

/// A camera's shot of one figure, its star. Things between the camera and the star are cut away. Any other figure is
/// shown whole. But if it comes into the shot in front of the star or close behind it, or too near to the camera, it is
/// hidden until it has left the shot.
class CloseUp : public Listed<CloseUp> {
 public:
  /// Call this once a frame, after every figure has been put where it is drawn.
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
