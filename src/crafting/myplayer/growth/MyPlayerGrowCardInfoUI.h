#pragma once

#include "cards/myplayer/MyPlayerBase.h"
#include "ui/screens/UIBase.h"

class BackCardItem;
class Button;
class FrontCardItem;

/// Both sides of the player's card, and the button that undoes all his growth.
class MyPlayerGrowCardInfoUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Ptr<MyPlayerBase>& card);

  Callback<> onClickReset;

 private:
  void OnClickReset();

  Ref<FrontCardItem> frontCard;
  Ref<BackCardItem> backCard;
  Ref<Button> btn_Reset;
  Ptr<MyPlayerBase> mPlayer;
};
