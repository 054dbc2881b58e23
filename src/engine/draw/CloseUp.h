#pragma once

#include "engine/draw/OnePicture.h"
#include "engine/scene/Listed.h"

class Elbowroom;

/// A camera's shot of one figure. What stands between the two is cut away, and whoever is close to the star is left
/// out. Of another figure either all is seen or nothing, for as long as it is in the shot.
class CloseUp : public Listed<CloseUp> {
 public:
  /// Once a frame, when everybody stands where he is drawn.
  static void ClearTheView(OnePicture& picture);

  /// Who is shown; nobody ends the shot.
  void Show(const Ref<Elbowroom>& star);

 private:
  struct Extra {
    Ref<Elbowroom> figure;
    bool isLeftOut;
  };

  void Clear(SceneCamera& camera, OnePicture& picture);
  bool IsLeftOut(const SceneCamera& camera, Elbowroom& figure);

  Ref<Elbowroom> star_;
  /// Those in the shot.
  std::vector<Extra> extras_;
};
