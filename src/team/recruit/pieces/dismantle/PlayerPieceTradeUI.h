#pragma once

#include "team/recruit/pieces/widgets/PlayerPieceItemUI.h"

class PlayerBase;
class TargetSlotUI;

/// Shows the pieces that the user would get for taking the chosen card apart.
class PlayerPieceTradeUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void Apply(int uniqueID);

  Callback<> onClickRelease;

 private:
  void SetPieceItem(const PlayerBase& card);
  void OnClickOk();
  void OnClickRelease();

  Ref<TargetSlotUI> targetSlotUI;
  std::array<Ref<PlayerPieceItemUI>, kPieceGrades> go_Item;
  Ref<Object> go_Event;
  Ref<Label> label_Event;
  int selectUID = 0;
};
