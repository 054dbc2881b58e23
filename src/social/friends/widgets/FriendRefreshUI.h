#pragma once

#include "app/helpers/ExpireTimer.h"
#include "ui/screens/UIBase.h"

class Button;
class Label;
class Sprite;

/// A button that requests the friend lists again, and is then disabled for a while.
class FriendRefreshUI : public UIBase {
 public:
  void Describe(Fields& f) override;

 protected:
  void OnUpdate() override;

 private:
  void OnRefresh();
  void ShowResting(bool isResting);

  Ref<Button> btn_Refresh;
  Ref<Sprite> sprite_refresh;
  Ref<Label> label_Timer;
  ExpireTimer refreshTimer;
};
