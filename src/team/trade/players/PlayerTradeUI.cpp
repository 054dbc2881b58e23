#include "team/trade/players/PlayerTradeUI.h"

#include "app/helpers/Lists.h"
#include "app/sound/AppSound.h"
#include "cards/CardManager.h"
#include "cards/utility/CompareUtility.h"
#include "cards/widgets/CardUI.h"
#include "economy/carddetail/PlayerDetailBoxUI.h"
#include "economy/carddetail/PlayerDetailStateUI.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "team/trade/players/PlayerTradePopupUI.h"
#include "team/trade/widgets/TradeInfoUI.h"
#include "team/trade/widgets/TradeListUI.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/UIUtil.h"

COMPONENT(PlayerTradeUI)

namespace {

using namespace TeamManage::PlayerTrade;
using Trade::kCardsPerOffer;

bool MayBeGiven(const Ptr<PlayerBase>& card) {
  return !card->isLock && !card->isRentalCard() && CardManager::Inst().FindCard(card->uniqueID);
}

void OnClickPlayerDetail(int uid) {
  constexpr int kAllButtons = ToInt(PlayerDetailStateUI::btnType::Max);
  PlayerDetailBoxUI::Open(uid, true, 1, 0, PlayerDetailBoxUI::Type::Defalut, kAllButtons);
}

}  // namespace

void PlayerTradeUI::Describe(Fields& f) {
  FIELDS(rosterLst, info, lstCard, btnAutoSelect, btnClearSelectList);
  f("AutoSelect_Three", this, [this] { AutoSelect(3); });
  f("AutoSelect_Six", this, [this] { AutoSelect(6); });
  f("AutoSelect_Nine", this, [this] { AutoSelect(9); });
  METHOD(ClearSelectList);
}

void PlayerTradeUI::Init() {
  rosterLst->Init(Trade::StateType::Player);
  rosterLst->onMenuChanged = {this, &PlayerTradeUI::Relist};
  rosterLst->onFill = {this, [this](Object& cell, int index) {
                         Ref<CardUI> widget = cell.GetInChildren<CardUI>();
                         ShowCard(*widget, At(lstSort, index));
                         widget->SetSelected(Contains(chosen_, lstSort[index]), Card::SelectType::Dest);
                       }};
  info->onClickTradeBtn = {this, &PlayerTradeUI::OnClick_TradeBtn};
}

void PlayerTradeUI::Apply() {
  chosen_.clear();
  rosterLst->SetCandidates(Trade::StateType::Player, Count(CardManager::Inst().GetNonRosterPlayers_Player()));
  Relist();
}

void PlayerTradeUI::Adjust() {
  chosen_ = Those(chosen_, MayBeGiven);
  ShowChoice();
}

CardList PlayerTradeUI::GetPlayerList() const {
  const CardManager& cards = CardManager::Inst();
  PositionFilterType filter{rosterLst->filter()};
  return filter == PositionFilterType::PosPitcher  ? cards.GetNonRosterPitchers_Player()
         : filter == PositionFilterType::PosBatter ? cards.GetNonRosterBatters_Player()
                                                   : cards.GetNonRosterPlayers_Player();
}

void PlayerTradeUI::Relist() {
  using enum PlayerSortType;
  PlayerSortType order{rosterLst->sort()};
  lstSort = GetPlayerList();
  bool isByOverall = order == LowOverall || order == HighOverall;
  Sort(lstSort, isByOverall ? Manage::Utility::CompareByOverRall : Manage::Utility::CompareByUniqueID);
  if (order == LowOverall || order == NewPlayer) std::ranges::reverse(lstSort);
  rosterLst->Show(Count(lstSort));
  ShowChoice();
}

void PlayerTradeUI::ShowCard(CardUI& widget, const Ptr<PlayerBase>& card) {
  widget.Apply(card);
  widget.onClickUID = {this, &PlayerTradeUI::OnClickCard};
  widget.onPressEvent = &OnClickPlayerDetail;
}

void PlayerTradeUI::ShowChoice() {
  Sort(chosen_, Manage::Utility::ComparePlayerHighOverall);
  for (int slot = 0; slot < Count(lstCard); ++slot) {
    lstCard[slot]->SetActive(HasIndex(chosen_, slot));
    if (HasIndex(chosen_, slot)) ShowCard(*lstCard[slot], chosen_[slot]);
  }
  for (int fewer = 0; const Ref<Button>& button : btnAutoSelect) {
    UIUtil::SetActive(button, Count(chosen_) <= fewer);
    fewer += kCardsPerOffer;
    button->SetEnabled(Count(lstSort) >= fewer);
  }
  UIUtil::SetActive(btnClearSelectList, !chosen_.empty());
  rosterLst->Redraw();
  Trade::Appraisal worth = Trade::Appraisal::Of(chosen_);
  info->Apply(Trade::StateType::Player, worth.offerCnt, worth.CalcOverall());
}

void PlayerTradeUI::OnClickCard(int uid) {
  constexpr StringId kIsOnLoan{925743}, kIsLocked{925749};
  Ptr<PlayerBase> card = CardManager::Inst().FindCard(uid);
  if (!card) return;
  if (std::erase(chosen_, card) == 0) {
    if (Count(chosen_) >= Trade::kMostCards) return;
    if (!MayBeGiven(card)) return MessageUI::Active(card->isRentalCard() ? kIsOnLoan : kIsLocked);
    chosen_.push_back(card);
  }
  ShowChoice();
}

void PlayerTradeUI::AutoSelect(int count) {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  CardList spare = Those(GetPlayerList(), MayBeGiven);
  Sort(spare, [](const auto& a, const auto& b) { return Compare(a->overall(), b->overall()); });
  chosen_ = FirstOf(spare, count);
  ShowChoice();
}

void PlayerTradeUI::ClearSelectList() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  chosen_.clear();
  ShowChoice();
}

void PlayerTradeUI::OnClick_TradeBtn() {
  if (Trade::Appraisal::Of(chosen_).offerCnt > 0)
    PlayerTradePopupUI::Open(chosen_, {this, &PlayerTradeUI::OnClick_Trade});
}

void PlayerTradeUI::OnClick_Trade(const TradeOptions& options) {
  std::vector<int> uIDs;
  for (const auto& card : chosen_) uIDs.push_back(card->uniqueID);
  onClickTrade(options, uIDs);
}
