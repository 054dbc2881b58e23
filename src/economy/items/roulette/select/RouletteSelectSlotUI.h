#pragma once

#include "economy/items/roulette/RouletteManager.h"
#include "engine/scene/Routine.h"
#include "ui/screens/UIBase.h"

class Label;
class Picture;

namespace Unit {
class ItemUnitUI;
}

/// One of the wheels to choose from, with its first prize, and with the user's tickets and free spins for it.
class RouletteSelectSlotUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Roulette::RouletteData& data);
  void OnClickRouletteItem();
  void OnClickRouletteItemView();

  Callback<Roulette::eType> onClickRouletteItem, onClickRouletteItemView;

 private:
  void SetEventInfo(const Roulette::RouletteData& data);
  void SetFreeInfo();
  Routine Refresh_FreeRemainTime();

  Ref<Label> label_Title, label_TicketCount, label_Event, label_FreeRemainTime;
  Ref<Unit::ItemUnitUI> itemUI;
  Ref<Picture> texture_Wheel, texture_Ticket;
  Ref<Object> group_Event, group_Free, group_FreeUse, group_FreeNoUse;
  Roulette::eType rouletteType = Roulette::eType::NONE;
};
