#pragma once

#include "cards/PlayerBase.h"
#include "ui/screens/UIBase.h"

class GrowthCardItem;
class GrowthCardList;
class Label;
class TargetSlotUI;

/// The cards that can be taken apart, and the one that the user picks.
class PlayerPieceListUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Starts without a pick.
  void Apply();

  Callback<int> onClickSelect;

 private:
  void FillCell(GrowthCardItem& cell, const Ptr<PlayerBase>& card) const;
  void OnClickCardItem(int uniqueID);
  void OnClickTarget();

  Ref<GrowthCardList> piecePlayerListUI;
  Ref<TargetSlotUI> targetSlotUI;
  Ref<Object> go_Event;
  Ref<Label> label_Event;
  /// 0 for none.
  int selectUID = 0;
};
