#include "economy/items/roulette/select/RouletteSelectSlotUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/utility/ItemUtility.h"
#include "economy/items/roulette/RouletteLook.h"
#include "economy/items/widgets/ItemUnitUI.h"
#include "engine/draw/Texture.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

using Roulette::eType;
using namespace Manage::Utility;

TEMPLATE("Roulette/RouletteSelectSlotUI", RouletteSelectSlotUI)

void RouletteSelectSlotUI::Describe(Fields& f) {
  FIELDS(label_Title, label_TicketCount, label_Event, label_FreeRemainTime, itemUI, texture_Wheel, texture_Ticket,
         group_Event, group_Free, group_FreeUse, group_FreeNoUse);
  METHOD(OnClickRouletteItem);
  METHOD(OnClickRouletteItemView);
}

void RouletteSelectSlotUI::Apply(const Roulette::RouletteData& data) {
  rouletteType = data.type;
  UIUtil::SetLabel(label_Title, Roulette::TitleOf(data.type));
  UIUtil::SetTexture(texture_Wheel, Roulette::PictureOf(data.type));
  if (data.items[0].isValid()) itemUI->Apply(data.items[0].itemUnit(), false);
  UIUtil::SetTexture(texture_Ticket, GetItemIcon(Roulette::App::Utility::GetTicketID(data.type)));
  UIUtil::SetLabel(label_TicketCount, std::to_string(Roulette::App::Utility::GetTicketCount(data.type)));
  SetEventInfo(data);
  SetFreeInfo();
}

void RouletteSelectSlotUI::SetEventInfo(const Roulette::RouletteData& data) {
  constexpr int kOtherPrizes = 1;
  constexpr StringId kPrizes{936137}, kChance{936138};
  int value = RouletteManager::Inst().eventValue;
  UIUtil::SetActive(group_Event, value > 0);
  UIUtil::SetLabel(label_Event, value == kOtherPrizes ? GetString(kPrizes) : GetStringFormat(kChance, data.eventRate));
}

void RouletteSelectSlotUI::SetFreeInfo() {
  bool isFree = RouletteManager::Inst().HasFreeSpin(rouletteType);
  UIUtil::SetActive(group_Free, rouletteType == eType::GOLD);
  UIUtil::SetActive(group_FreeUse, isFree);
  UIUtil::SetActive(group_FreeNoUse, !isFree);
  StopAllRoutines();
  if (rouletteType == eType::GOLD && !isFree) Start(Refresh_FreeRemainTime());
}

Routine RouletteSelectSlotUI::Refresh_FreeRemainTime() {
  constexpr StringId kNextFreeSpin{936106};
  const ExpireTimer& timer = RouletteManager::Inst().expireTimer;
  while (!timer.isExpire()) {
    UIUtil::SetLabel(label_FreeRemainTime,
                     GetStringFormat(kNextFreeSpin, timer.hours(), timer.minutes(), timer.seconds()));
    co_await RealSeconds{1};
  }
  UIUtil::SetLabel(label_FreeRemainTime, GetStringFormat(kNextFreeSpin, 0, 0, 0));
}

void RouletteSelectSlotUI::OnClickRouletteItem() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onClickRouletteItem(rouletteType);
}

void RouletteSelectSlotUI::OnClickRouletteItemView() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onClickRouletteItemView(rouletteType);
}
