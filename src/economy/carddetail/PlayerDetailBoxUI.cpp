/*
 * Runs one shared popup that shows either a single card or two cards side by side. The static
 * functions activate it through Show, which also empties the caller's callbacks, and then pass the
 * cards to ApplyDetail or ApplyCompare. Both fill setInfo first, because the page handlers later
 * read the cards, the ownership flags and the button type from it. Server answers enter through
 * Refresh and reach the detail page only while the popup is active. A caller that wants to hear of
 * a change has to set its callbacks after opening, not before.
 */
#include "economy/carddetail/PlayerDetailBoxUI.h"

#include "app/helpers/Debug.h"
#include "app/sound/AppSound.h"
#include "cards/CardManager.h"
#include "cards/PlayerFactory.h"
#include "economy/carddetail/PlayerCompareUI.h"
#include "economy/carddetail/PlayerDetailUI.h"
#include "economy/shop/ShopPopUp.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Toggle.h"
#include "ui/boxes/BoxFrames.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/RefreshUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("BoxUI/PlayerDetailBoxUI", PlayerDetailBoxUI)

namespace {

constexpr std::string_view kPlayerDetailBoxRefresh = "PlayerDetailBox", kShopKey = "PlayerDetailBox_ExpSHOP";

/// Opens the popup, and removes the callbacks that an earlier caller has set.
Ref<PlayerDetailBoxUI> Show() {
  auto box = MainUI::ActiveUI<PlayerDetailBoxUI>(UI::PlayerDetailBoxUI, "BoxUI/PlayerDetailBoxUI");
  if (box) box->onChangePlayer = box->onChangePosition = {};
  return box;
}

// Looks the popup up without activating it and gives null when it isn't active, which is how
// Refresh and Adjust know to do nothing.
Ref<PlayerDetailBoxUI> Shown() {
  return MainUI::IsActiveUI(UI::PlayerDetailBoxUI) ? MainUI::GetUI<PlayerDetailBoxUI>(UI::PlayerDetailBoxUI) : nullptr;
}

/// Whether the user owns the card. The unique id alone doesn't say it: a made-up card, or another user's, may have the
/// id of one of the user's cards.
bool IsMine(const Ptr<PlayerBase>& card) {
  // A null card counts as not owned. If the user's card 5 is of player 80, a card with unique id 5
  // of player 70 is not the user's.
  Ptr<PlayerBase> owned = card ? CardManager::Inst().FindCard(card->uniqueID) : nullptr;
  return owned && owned->playerID() == card->playerID();
}

}  // namespace

void PlayerDetailBoxUI::SetInfo::SetPlayers(const Ptr<PlayerBase>& main, const Ptr<PlayerBase>& sub) {
  SetPlayerMain(main);
  SetPlayerSub(sub);
}

// Ownership is worked out once, when the card is set. Assigning mainPlayer directly would leave
// isMyMain describing the previous card.
void PlayerDetailBoxUI::SetInfo::SetPlayerMain(const Ptr<PlayerBase>& card) {
  mainPlayer = card;
  isMyMain = IsMine(card);
}

void PlayerDetailBoxUI::SetInfo::SetPlayerSub(const Ptr<PlayerBase>& card) {
  subPlayer = card;
  isMySub = IsMine(card);
}

Ptr<PlayerBase> PlayerDetailBoxUI::SetInfo::FindPlayer(int uID) const {
  // The main card is checked first, so it wins if both have the id. Either pointer may be null, as
  // it is for the second card when only one is shown.
  for (const auto& card : {mainPlayer, subPlayer}) {
    if (card && card->uniqueID == uID) return card;
  }
  return {};
}

void PlayerDetailBoxUI::SetInfo::SetPrice(int playerID, int enchant, int rank, int64_t price) const {
  // Both cards get the price if both match, for instance two copies of one player at the same
  // enchant level and rank. The function can be const because it writes to the card objects and
  // not to setInfo, so other holders of these cards see the price too.
  for (const auto& card : {mainPlayer, subPlayer}) {
    if (card && card->playerID() == playerID && card->playerEnchant == enchant && card->rank == rank)
      card->price = price;
  }
}

Ref<PlayerDetailBoxUI> PlayerDetailBoxUI::Open(const Ptr<PlayerBase>& main, const Ptr<PlayerBase>& sub, Type boxType,
                                               int btnType, int rosterID) {
  auto box = Show();
  if (box) box->Apply(main, sub, boxType, btnType, rosterID);
  return box;
}

Ref<PlayerDetailBoxUI> PlayerDetailBoxUI::Open(int id, bool isUniqueID, uint8_t enchant, uint8_t rank, Type boxType,
                                               int btnType) {
  // The enchant level and rank count only for a made-up card; a card found by its unique id keeps
  // its own.
  auto card = isUniqueID ? CardManager::Inst().FindCard(id) : PlayerFactory::BuildNewCard(id, enchant, rank);
  if (card) return Open(card, nullptr, boxType, btnType, 0);
  Debug::LogError("[DetailInfo] not find UID is not exists! (null)!");
  return {};
}

Ref<PlayerDetailBoxUI> PlayerDetailBoxUI::OpenDetail(const Ptr<PlayerBase>& card, Type boxType, int btnType) {
  auto box = Show();
  if (box) box->ApplyDetail(card, boxType, btnType);
  return box;
}

Ref<PlayerDetailBoxUI> PlayerDetailBoxUI::OpenCompare(int rosterNo, const Ptr<PlayerBase>& main,
                                                      const Ptr<PlayerBase>& sub, int btnType) {
  auto box = Show();
  if (box) box->ApplyCompare(rosterNo, main, sub, btnType);
  return box;
}

Ref<PlayerDetailBoxUI> PlayerDetailBoxUI::OpenOtherDetail(int playerID, uint8_t enchant, uint8_t rank) {
  auto card = PlayerFactory::BuildNewCard(playerID, enchant, rank);
  return card ? OpenDetail(card, Type::DefaltOnly, 0) : nullptr;
}

void PlayerDetailBoxUI::Refresh(eRefreshType type, const RefreshData& data) {
  auto box = Shown();
  if (!box) return;
  // The data must hold the type that belongs to the refresh type, because std::get throws
  // std::bad_variant_access otherwise. Price reads no data, so the empty default is enough for it.
  if (type == eRefreshType::record) box->RefreshRecord(std::get<Net::PlayerRecordInfo>(data));
  if (type == eRefreshType::Auction) box->RefreshAuction(std::get<Auction::WeeklyPrice>(data));
  if (type == eRefreshType::Price) box->RefreshPrice();
}

void PlayerDetailBoxUI::Adjust() {
  auto box = Shown();
  if (!box) return;
  box->playerDetailUI->Adjust();
  box->playerCompareUI->Adjust();
}

void PlayerDetailBoxUI::Describe(Fields& f) {
  FIELDS(playerCompareUI, playerDetailUI, baseFrameUI, TogglePlayerGroup, TogglePlayer);
  METHOD(OnPlayer1);
  METHOD(OnPlayer2);
  METHOD(OnPlayerCompare);
  METHOD(OnClose);
}

bool PlayerDetailBoxUI::Shuts() {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  OnClose();
  return true;
}

void PlayerDetailBoxUI::Setup() { RefreshUI::Register(kPlayerDetailBoxRefresh, RefreshType::Shop_Close, {}); }

void PlayerDetailBoxUI::Apply(const Ptr<PlayerBase>& main, const Ptr<PlayerBase>& sub, Type boxType, int btnType,
                              int rosterID) {
  setInfo.SetBoxType(boxType);
  // Two cards lead to the comparison whatever the box type says, and Compare leads there even if a
  // card is null. A single card with Defalut goes on to ApplyDetail.
  if ((main && sub) || boxType == Type::Compare) return ApplyCompare(rosterID, main, sub, btnType);
  ApplyDetail(main, boxType, btnType);
}

void PlayerDetailBoxUI::ApplyDetail(const Ptr<PlayerBase>& card, Type boxType, int btnType) {
  // Clearing the second card makes OnPlayer2 do nothing, since ShowCard returns on null. The
  // button type must be stored before OnPlayer1 runs, because ShowCard hands it to the page.
  setInfo.SetPlayers(card, nullptr);
  setInfo.SetBoxType(boxType);
  setInfo.SetButtonType(btnType);
  SetTitleName(boxType);
  SetTogglePlayerGroup(boxType);
  OnPlayer1();
}

void PlayerDetailBoxUI::ApplyCompare(int rosterNo, const Ptr<PlayerBase>& main, const Ptr<PlayerBase>& sub,
                                     int btnType) {
  setInfo.SetPlayers(main, sub);
  setInfo.SetButtonType(btnType);
  SetTitleName(Type::Compare);
  SetTogglePlayerGroup(Type::Compare);
  SetPage(ToggleType::Compare);
  // The lambdas look up onChangePosition and onChangePlayer when they run, not here. At this point
  // Show has just emptied both, and the caller fills them once the popup is open.
  playerCompareUI->Apply(rosterNo, setInfo, {this, [this](int, int, int) { OnPositionChange(); }},
                         {this, [this](int, int, int) { OnPlayerChange(); }});
}

void PlayerDetailBoxUI::RefreshRecord(const Net::PlayerRecordInfo& info) { playerDetailUI->RefreshRecord(info); }
void PlayerDetailBoxUI::RefreshAuction(const Auction::WeeklyPrice& weekly) { playerDetailUI->RefreshAuction(weekly); }
void PlayerDetailBoxUI::RefreshPrice() { playerDetailUI->RefreshPrice(); }

// Both players share one detail page, so each switch applies the card afresh and asks the server
// for its prices again.
void PlayerDetailBoxUI::OnPlayer1() { ShowCard(ToggleType::Player1, setInfo.mainPlayer, setInfo.isMyMain); }
void PlayerDetailBoxUI::OnPlayer2() { ShowCard(ToggleType::Player2, setInfo.subPlayer, setInfo.isMySub); }

void PlayerDetailBoxUI::OnPlayerCompare() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  SetPage(ToggleType::Compare);
  // The price may have changed while the page of a single card was open.
  playerCompareUI->Adjust();
}

void PlayerDetailBoxUI::OnShopAction(int uID) {
  // OnShopClose needs this id to find the card again. The key is removed before it is registered,
  // so that a repeated visit to the shop doesn't build on the earlier registration.
  tempUID = uID;
  RefreshUI::Remove(kShopKey);
  RefreshUI::Register(kShopKey, RefreshType::Shop_Close, {this, [this] { OnShopClose(); }}, true);
  ShopPopUp::Open(GoodsCategory::Item);
}

void PlayerDetailBoxUI::OnShopClose() {
  // Opening replaces the cards in setInfo, so the local pointer keeps this one alive meanwhile.
  // The popup returns with this card alone, even after a comparison, and with the same button
  // type. An id that fits neither card changes nothing.
  if (auto card = setInfo.FindPlayer(tempUID)) Open(card, nullptr, Type::Defalut, setInfo.buttonTypeNo(), 0);
}

void PlayerDetailBoxUI::OnClose() {
  RefreshUI::Remove(kPlayerDetailBoxRefresh);
  SetActive(false);
  RefreshUI::Action(RefreshType::Auction_Favorite);
}

void PlayerDetailBoxUI::SetTitleName(Type type) {
  constexpr StringId kComparison{921014}, kCardDetails{921013};
  baseFrameUI->SetTitleString(type == Type::Compare ? kComparison : kCardDetails);
}

void PlayerDetailBoxUI::SetTogglePlayerGroup(Type type) {
  UIUtil::SetActive(TogglePlayerGroup, IsActiveByTogglePlayerGroup(type));
  At(TogglePlayer, ToggleType::Compare)->SetQuietly(IsActiveByTogglePlayerGroup(type));
}

void PlayerDetailBoxUI::SetPage(ToggleType page) {
  UIUtil::SetActive(playerCompareUI, page == ToggleType::Compare);
  UIUtil::SetActive(playerDetailUI, page != ToggleType::Compare);
}

void PlayerDetailBoxUI::ShowCard(ToggleType page, const Ptr<PlayerBase>& card, bool isMine) {
  if (!card) return;
  SetPage(page);
  playerDetailUI->Apply(card, isMine, setInfo.detailButton);
}

// The callback is taken by value because the action may open this popup again, and Show would then
// empty the member while it runs. Without a callback the popup stays open.
void PlayerDetailBoxUI::RunAndClose(Callback<> action) {
  if (!action) return;
  action();
  OnClose();
}
