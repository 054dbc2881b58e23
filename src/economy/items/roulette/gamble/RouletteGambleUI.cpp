#include "economy/items/roulette/gamble/RouletteGambleUI.h"

#include "app/sound/AppSound.h"
#include "economy/items/roulette/RouletteMessages.h"
#include "economy/items/roulette/gamble/RouletteControlUI.h"
#include "economy/items/roulette/gamble/RouletteCrankUI.h"
#include "economy/items/roulette/gamble/RouletteResultUI.h"
#include "economy/shop/ShopPopUp.h"
#include "engine/scene/FieldList.h"
#include "ui/bars/MainTopUI.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/RefreshUI.h"
#include "user/items/ItemData.h"

COMPONENT(RouletteGambleUI)

static constexpr std::string_view kRouletteTicketsRefresh = "RouletteTickets";

void RouletteGambleUI::Describe(Fields& f) {
  FIELDS(uiCrank, uiControl, uiResultView, uiResultList);
  METHOD(OnClickOnce);
  METHOD(OnClickMulti);
  METHOD(OnClickBreak);
  METHOD(OnClickAddTicket);
}

void RouletteGambleUI::Init() {
  uiCrank->onFinished = {this, &RouletteGambleUI::OnFinished};
  uiResultView->onClose = {this, &RouletteGambleUI::CloseResult};
}

void RouletteGambleUI::OnEnable() {
  RefreshUI::Register(kRouletteTicketsRefresh, RefreshType::Shop_Close, {uiControl.get(), &RouletteControlUI::Refresh});
}

void RouletteGambleUI::OnDisable() { RefreshUI::Remove(kRouletteTicketsRefresh); }

void RouletteGambleUI::Apply(Roulette::eType type) {
  rouletteType = type;
  const Roulette::RouletteData* wheel = RouletteManager::Inst().GetRouletteData(type);
  if (!wheel) return;
  uiCrank->Apply(*wheel);
  uiControl->Apply(type);
  uiResultView->SetActive(false);
  uiResultList->ClearResult();
}

void RouletteGambleUI::Play(bool isSeries) {
  if (uiControl->isPlaying) return;
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  StopAllRoutines();
  CloseResult();
  if (!OnRequest()) return;
  uiControl->Active(isSeries);
  uiResultList->ClearResult();
}

bool RouletteGambleUI::OnRequest() {
  if (RouletteManager::Inst().HasFreeSpin(rouletteType))
    return Net::GProtocol::OnSend_R_ROULETTE_RECV(rouletteType, 0).isOK();
  Ptr<ItemData> ticket = Roulette::App::Utility::GetTicket(rouletteType);
  if (ticket) return Net::GProtocol::OnSend_R_ROULETTE_RECV(rouletteType, ticket->nUniqueID).isOK();
  OfferTickets();
  return false;
}

void RouletteGambleUI::Action(int slotIndex) {
  resultItem = At(RouletteManager::Inst().GetRouletteData(rouletteType)->items, slotIndex).itemUnit();
  isFirstPrize = slotIndex == 0;
  uiCrank->Action(slotIndex);
  uiControl->Action();
}

void RouletteGambleUI::OnFinished() {
  uiResultView->ApplyResult(rouletteType, resultItem, isFirstPrize);
  uiResultList->ApplyResult(uiControl->getPlayIndex(), resultItem);
  uiControl->hasNext() ? Start(PlayNext()) : Break();
}

Routine RouletteGambleUI::PlayNext() {
  co_await RealSeconds{1};
  CloseResult();
  if (!uiControl->hasNext() || !OnRequest()) Break();
}

void RouletteGambleUI::OnClickBreak() {
  constexpr StringId kStopped{936119};
  if (!uiControl->hasNext()) return;
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  uiControl->StopSeries();
  // The current spin has been paid, so it is shown to its end, and no message covers the wheel.
  if (!uiResultView->isActive()) return uiControl->Refresh();
  MessageUI::Active(kStopped, {.activeTime = kBriefly, .isActiveBlock = false});
  Break();
}

void RouletteGambleUI::Break() {
  StopAllRoutines();
  uiCrank->SetTitle();
  uiControl->Break();
}

bool RouletteGambleUI::isPlaying() const { return uiControl->isPlaying || uiResultView->isActive(); }

void RouletteGambleUI::CloseResult() {
  uiResultView->SetActive(false);
  MainTopUI::RefreshMyMoney();
}

void RouletteGambleUI::OnClickAddTicket() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  OfferTickets();
}

void RouletteGambleUI::OfferTickets() {
  constexpr StringId kToTheShop{936120};
  ShopPopUp::Offer(kToTheShop, GoodsCategory::Item);
}

bool RouletteGambleUI::Shuts() {
  if (uiControl->isPlaying) {
    OnClickBreak();
    return true;
  }
  if (!uiResultView->isActive()) return false;
  CloseResult();
  return true;
}
