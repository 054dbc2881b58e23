#pragma once

#include "cards/PlayerBase.h"
#include "ui/screens/UIBase.h"

class GrowthCardItem;
class GrowthCardList;
class Label;
class TargetSlotUI;

/// The cards that can be taken apart, and the one that the user has chosen.
class PlayerPieceListUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Lists the cards, with none chosen.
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
  /// The unique id of the chosen card; 0 for none.
  int selectUID = 0;
};
