/*
 * Runs the box that sells today's players. Neither a purchase nor a replacement starts at once:
 * OnCardCheck sends the stored offers to the server, and once they are confirmed, OnChecked looks
 * at `state` to choose between buying, replacing for diamonds, and showing an advert before
 * replacing. The offers live in GoodsManager and are read from there each time, so Refresh must
 * run after the new ones have been stored. RefreshPurchase ends a purchase by showing the card,
 * and closing the box after that requests the list again.
 */
#include "economy/shop/today/TodayPlayerBoxUI.h"

#include "app/frame/AppScene.h"
#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/PlayerBase.h"
#include "cards/widgets/DualCardItem.h"
#include "economy/MoneyUtility.h"
#include "economy/ads/RewardedVideoPlugin.h"
#include "economy/packs/DraftSlotUI.h"
#include "economy/shop/GoodsManager.h"
#include "economy/shop/GoodsTexts.h"
#include "economy/shop/tables/ChargeTodayTBL.h"
#include "economy/shop/tiles/TriggerBtnUI.h"
#include "economy/shop/today/TodayPlayerItemUI.h"
#include "economy/shop/today/TodayPlayerMessages.h"
#include "economy/shop/withdrawal/WithdrawalButton.h"
#include "economy/store/PurchaseManager.h"
#include "engine/scene/FieldList.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/boxes/MessageUI.h"
#include "ui/links/AppMove.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Shop/TodayPlayerBoxUI", TodayPlayerBoxUI)

using namespace Manage::Utility;

namespace {

constexpr StringId kOtherPlayers{936598}, kViews{936600}, kTimeLeft{936532}, kDayOver{936538}, kGotThemAll{936606};

// Refers to the shared list, which is emptied when a new one is requested. Check an index against
// it at each use.
const std::vector<TodayPlayerInfo>& Offers() { return GoodsManager::Inst().todayPlayerList; }

// The cost comes from row 1 of the table; without that row it is 0.
int UsualCost() {
  const ChargeTodayData* price = ChargeTodayTBL::GetData(1);
  return price ? price->reser_Costs : 0;
}

/// During an event, the usual cost is divided by a whole number: by 2 for an event of 50 per cent, by 3 for one of 30.
int RefreshCost() {
  int percent = GoodsManager::Inst().todayPlayerEvtPer;
  // The range keeps both divisions below valid: 0 per cent would divide by zero, and 150 would
  // turn 100 / percent into 0.
  bool isEvent = GoodsManager::Inst().isFixedPlayerEvt && percent > 0 && percent <= 100;
  return isEvent ? UsualCost() / (100 / percent) : UsualCost();
}

}  // namespace

void TodayPlayerBoxUI::Open(const Ptr<GoodsData>& goods) {
  if (!goods) return;
  auto box = MainUI::ActiveUI<TodayPlayerBoxUI>(UI::TodayPlayerBoxUI, "Shop/TodayPlayerBoxUI");
  if (box) box->Apply(goods);
}

Ref<TodayPlayerBoxUI> TodayPlayerBoxUI::Shown() {
  return MainUI::IsActiveUI(UI::TodayPlayerBoxUI) ? MainUI::GetUI<TodayPlayerBoxUI>(UI::TodayPlayerBoxUI) : nullptr;
}

void TodayPlayerBoxUI::Close() { MainUI::InactiveUI(UI::TodayPlayerBoxUI); }

void TodayPlayerBoxUI::Refresh() {
  Ref<TodayPlayerBoxUI> box = Shown();
  if (!box) return;
  // The card chosen before may no longer be on offer, so the choice is dropped.
  box->OnClickCard(nullptr);
  for (int i = 0; i < Count(box->lstItemUI) && i < Count(Offers()); ++i) box->lstItemUI[i]->Refresh(Offers()[i]);
  box->ShowRefreshCosts();
  box->SetState(State::Default);
}

void TodayPlayerBoxUI::SuccessPlayerListCheck() {
  if (Ref<TodayPlayerBoxUI> box = Shown()) box->OnChecked();
}

// Completes the offered card with its play style and price, even if the box is closed. Only an
// open box then goes on to show it.
void TodayPlayerBoxUI::RefreshPurchase(int playerID, uint8_t playStyle) {
  const TodayPlayerInfo* offer = GoodsManager::Inst().GetTodayPlayerInfoByPlayerID(playerID);
  if (!offer) return Log::Error("PlayerInfo is null");
  offer->playerBase->playStyle = PlayStyle(playStyle);
  offer->playerBase->price = offer->price;
  if (Ref<TodayPlayerBoxUI> box = Shown()) box->ShowBought(offer->playerBase);
}

void TodayPlayerBoxUI::Describe(Fields& f) {
  FIELDS(go_MainGroup, go_RefreshGroup, go_CompleteGroup, go_SelectObj, go_DIA_BTN, go_AD_BTN, lstItemUI, dualCard,
         completeItemUI, label_RemainTime, label_Btn3_Price, refreshCosts, refreshCounts, group_Withdrawal);
  METHOD(OnClickPurchase);
  METHOD(OnClickRefreshDIA);
  METHOD(OnClickRefreshAD);
  METHOD(OnCardCheck);
  METHOD(OnClose);
}

void TodayPlayerBoxUI::Init() {
  for (const auto& item : lstItemUI) item->onClickCard = {this, &TodayPlayerBoxUI::OnClickCard};
}

void TodayPlayerBoxUI::Apply(const Ptr<GoodsData>& newGoods) {
  goods = newGoods;
  // Tiles without an offer are hidden: with 5 tiles and 3 offers, the last two disappear.
  for (int i = 0; i < Count(lstItemUI); ++i) {
    lstItemUI[i]->SetActive(HasIndex(Offers(), i));
    if (HasIndex(Offers(), i)) lstItemUI[i]->Apply(Offers()[i]);
  }
  UIUtil::SetLabel(label_Btn3_Price, GetStorePrice(goods->chargeID));
  group_Withdrawal->Show();
  ShowRefreshCosts();
  OnClickCard(nullptr);
  SetState(State::Default);
}

// Sets every group anew, so any state can follow any other. The two refresh states share a group
// and differ in the button shown.
void TodayPlayerBoxUI::SetState(State newState) {
  state = newState;
  UIUtil::SetActive(go_MainGroup, state == State::Default);
  UIUtil::SetActive(go_RefreshGroup, state == State::Refresh_DIA || state == State::Refresh_AD);
  UIUtil::SetActive(go_DIA_BTN, state == State::Refresh_DIA);
  UIUtil::SetActive(go_AD_BTN, state == State::Refresh_AD);
  UIUtil::SetActive(go_CompleteGroup, state == State::Complete);
}

void TodayPlayerBoxUI::ShowRefreshCosts() {
  const GoodsManager& shop = GoodsManager::Inst();
  for (const auto& cost : refreshCosts)
    cost->Apply(TriggerBtnUI::MoneyType::Diamond, kOtherPlayers, RefreshCost(), UsualCost());
  for (const auto& count : refreshCounts)
    UIUtil::SetLabel(count, GetStringFormat(kViews, shop.nowADCount, shop.maxADCount));
}

// Null clears the choice: no tile stays selected, and go_SelectObj appears in place of the large
// card. It also makes no sound, which lets Apply and Refresh use it to reset the box.
void TodayPlayerBoxUI::OnClickCard(const Ptr<PlayerBase>& card) {
  if (card) AppSound::PlayUISound(UIEffectSound::Ok);
  for (int i = 0; i < Count(lstItemUI); ++i)
    lstItemUI[i]->SetSelectCard(card && HasIndex(Offers(), i) && Offers()[i].playerBase == card);
  UIUtil::SetActive(dualCard, bool(card));
  UIUtil::SetActive(go_SelectObj, !card);
  if (card) dualCard->Apply(card);
}

void TodayPlayerBoxUI::OnUpdate() {
  // A card that has just been bought stays on show even if the day ends meanwhile.
  if (!goods || state == State::Complete) return;
  TimeSpan left = goods->expireTimer.remainTime();
  if (left.ticks > 0) {
    // The last minute reads as 1, not 0: 40 seconds give 0 hours and 1 minute. With 2 hours and 30
    // seconds left, the minutes do read 0.
    int minutes = left.totalMinutes() < 1 ? 1 : left.minutes();
    return void(UIUtil::SetLabel(label_RemainTime, GetStringFormat(kTimeLeft, left.hours(), minutes)));
  }
  // Leave the shop. When it is opened again, it requests the new day's players.
  goods = nullptr;
  // `goods` is null by now, so later updates return at the top and the message and the change of
  // scene come only once.
  Close();
  MessageUI::Active(kDayOver);
  AppScene::ForceLoad(SceneType::MainMenuScene);
}

void TodayPlayerBoxUI::OnClickPurchase() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  OnCardCheck();
}

void TodayPlayerBoxUI::OnClickRefreshDIA() {
  constexpr StringId kTodaysPlayers{936593}, kDiamondsShort{900305};
  constexpr int kShopLink = 800, kDiamondTab = 600;
  AppSound::PlayUISound(UIEffectSound::Ok);
  // Having enough diamonds only opens the confirmation. The request itself goes out from
  // OnChecked.
  if (Manage::App::Utility::HasMoney(E_GAME_MONEY::eGM_CASH, RefreshCost())) return SetState(State::Refresh_DIA);
  MessageBoxUI::Ask({.notiType = NotiType::Alert, .title = kTodaysPlayers, .msg = kDiamondsShort},
                    [] { AppMove::Action(kShopLink, kDiamondTab); });
}

void TodayPlayerBoxUI::OnClickRefreshAD() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  // Once the adverts are used up, such as 3 of 3, the click has no effect but the sound.
  if (GoodsManager::Inst().nowADCount < GoodsManager::Inst().maxADCount) SetState(State::Refresh_AD);
}

void TodayPlayerBoxUI::OnCardCheck() { Net::GProtocol::OnSend_R_SHOP_DAILY_CARD_CHECK(Offers()); }

// Acts on the state at the time of the answer, not on the one in which the check was sent.
void TodayPlayerBoxUI::OnChecked() {
  switch (state) {
    case State::Default:
      PurchaseManager::Purchase(goods);
      break;
    case State::Refresh_DIA:
      RequestOthers(false);
      break;
    case State::Refresh_AD:
      // The replacement is requested in the callback, not straight after this call, because the
      // advert has to come first.
      RewardedVideoPlugin::ShowRV({this, [this] { RequestOthers(true); }}, {}, ADCategory::TodayPlayer);
      break;
    case State::Complete:
      break;
  }
}

void TodayPlayerBoxUI::RequestOthers(bool isCommercial) {
  // OnUpdate drops `goods` when the day is over, which may happen before the advert's callback
  // arrives.
  if (goods) Net::GProtocol::OnSend_R_SHOP_DAILY_CARD_UPDATE_BUY(goods->goodsID, isCommercial);
}

void TodayPlayerBoxUI::ShowBought(const Ptr<PlayerBase>& card) {
  SetState(State::Complete);
  completeItemUI->Apply(card);
  completeItemUI->TurnUp();
}

// Goes back one step at a time: from a confirmation it returns to the offers and leaves the box
// open, and only from the other states does it close the box.
bool TodayPlayerBoxUI::Shuts() {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  if (state == State::Refresh_DIA || state == State::Refresh_AD) {
    SetState(State::Default);
    return true;
  }
  if (state == State::Complete) {
    // The list still counts the card that the user has just bought as available.
    bool isLast = std::ranges::count(Offers(), 0, &TodayPlayerInfo::isBuy) == 1;
    if (isLast) MessageBoxUI::Open({.title = kOtherPlayers, .msg = kGotThemAll});
    // Must stay below the count of unsold players, because a successful send empties the stored
    // list.
    Net::GProtocol::OnSend_R_SHOP_DAILY_CARD_LIST();
  }
  SetActive(false);
  return true;
}
