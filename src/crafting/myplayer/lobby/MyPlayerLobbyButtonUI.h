#pragma once

#include "cards/myplayer/MyPlayerBase.h"
#include "ui/screens/UIBase.h"

class FrontCardItem;
class Label;
class Sprite;
namespace Unit {
class PlayerStatUI;
}

/// One slot for a created player: locked with its price, empty, or with the player.
class MyPlayerLobbyButtonUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const MyPlayerSlot& slot);

  Callback<const MyPlayerSlot&> onClickLobbyButton;
  /// Gets the number of the slot.
  Callback<int> onClickDelect;

 private:
  void ShowPrice();
  void ShowPlayer();
  void OnClickLobbyButton();
  void OnClickDelect() { onClickDelect(slotData.slotNo); }

  Ref<Object> emptyInfo, lockInfo, existInfo;
  Ref<Sprite> sprite_CostType;
  Ref<Label> label_CostValue, label_PlayPoint;
  Ref<FrontCardItem> frontCard;
  Ref<Unit::PlayerStatUI> uiPlayerStat;
  MyPlayerSlot slotData;
};
