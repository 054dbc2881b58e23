#include "economy/items/roulette/gamble/RouletteControlUI.h"

#include "app/text/TextUtility.h"
#include "cards/utility/ItemUtility.h"
#include "engine/draw/Texture.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "ui/screens/UIUtil.h"

COMPONENT(RouletteControlUI)

using namespace Roulette::App::Utility;

void RouletteControlUI::Describe(Fields& f) {
  FIELDS(texture_Ticket, label_TicketCount, button_Once, button_Multi, button_Center, button_Stop, button_AddTicket);
}

void RouletteControlUI::Apply(Roulette::eType type) {
  rouletteType = type;
  UIUtil::SetTexture(texture_Ticket, Manage::Utility::GetItemIcon(GetTicketID(type)));
  Break();
}

void RouletteControlUI::Active(bool isSeries) {
  constexpr int kMostInSeries = 10;
  isPlaying = true;
  isContinue = isSeries;
  curPlayCount = 0;
  maxPlayCount = isSeries ? std::min(kMostInSeries, GetTicketCount(rouletteType)) : 1;
  Refresh();
}

void RouletteControlUI::Action() {
  ++curPlayCount;
  Refresh();
}

void RouletteControlUI::Break() {
  isPlaying = isContinue = false;
  Refresh();
}

void RouletteControlUI::Refresh() {
  constexpr StringId kSpin{936112}, kFreeSpin{936113}, kStop{936114}, kLastSpin{936115};
  int tickets = GetTicketCount(rouletteType);
  bool isFree = RouletteManager::Inst().HasFreeSpin(rouletteType);
  UIUtil::SetLabel(label_TicketCount, std::to_string(tickets));
  UIUtil::SetButtonEnable(button_Once, !isPlaying, isFree ? kFreeSpin : kSpin);
  UIUtil::SetActive(button_Once, !isContinue);
  UIUtil::SetButtonEnable(button_Center, !isPlaying);
  UIUtil::SetButtonEnable(button_AddTicket, !isPlaying);
  UIUtil::SetButtonEnable(button_Multi, !isPlaying && !isFree && tickets > 1);
  UIUtil::SetActive(button_Stop, isContinue);
  bool mayStop = curPlayCount < maxPlayCount;
  UIUtil::SetButtonEnable(button_Stop, mayStop,
                          Manage::Utility::GetStringFormat(mayStop ? kStop : kLastSpin, curPlayCount, maxPlayCount));
}
