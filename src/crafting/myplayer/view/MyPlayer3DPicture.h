#pragma once

#include "crafting/myplayer/view/MyPlayer3DModelUI.h"

class Picture;

/// Shows a created player in 3D, in the size of its box; the user can turn him with a finger. All pictures of a scene
/// share one 3D view, which belongs to the picture that showed something last.
class MyPlayer3DPicture : public Component {
 public:
  using SceneType = MyPlayer3DModelUI::SceneType;

  void AddCompanions() override;

  /// Shows `MyPlayerManager::myplayer`. Call it again when that player is replaced.
  void Show(SceneType sceneType);
  /// Also called when this component is hidden.
  void Hide();
  /// The 3D view, which moves the camera and shows single changes of the player's looks; null before the first `Show`.
  const Ref<MyPlayer3DModelUI>& view() const { return view_; }

 protected:
  void OnLateUpdate() override;
  void OnDisable() override { Hide(); }

 private:
  void FindView();
  void FitPicture();

  Ref<MyPlayer3DModelUI> view_;
  bool isShowing_ = false;
};
