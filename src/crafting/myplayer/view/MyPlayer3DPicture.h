#pragma once

#include "crafting/myplayer/view/MyPlayer3DModelUI.h"

class Picture;

/// The user's own player in 3D, as large as its box; a finger on it turns him. All pictures of a scene share one view,
/// which belongs to the one that showed it last.
class MyPlayer3DPicture : public Component {
 public:
  using SceneType = MyPlayer3DModelUI::SceneType;

  void AddCompanions() override;

  /// Shows the working card of `MyPlayerManager` as it is now: once more whenever that card is replaced.
  void Show(SceneType sceneType);
  /// Also done when this picture is hidden.
  void Hide();
  /// There once something was shown. Single choices go to its `ChangeModel`, `MoveCam` and the others.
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
