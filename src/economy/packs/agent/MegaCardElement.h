#pragma once

#include "ui/screens/UIBase.h"

class DraftSlotUI;
class Label;
class PlayerBase;
class Sprite;
struct RuleFutureData;

/// One of the players whom a card agent offers (`MegaCardDraft`). The user can protect him from being replaced.
class MegaCardElement : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Ptr<PlayerBase>& card, const RuleFutureData& rule);
  int SlotIndex() const { return slotIndex_; }
  /// `isOffered`: whether the user can protect one more player now. The button shows then, and on a protected player.
  void SetProtect(bool isProtected, bool isOffered);
  void OnClickProtect();

  Callback<int> onClickProtect;

 private:
  Ref<DraftSlotUI> uiCardItem;
  Ref<Object> btn_Protect, goFee;
  Ref<Label> label_Protect, label_ProtectMoney;
  Ref<Sprite> sprite_Money;
  int slotIndex_ = 0;
};
