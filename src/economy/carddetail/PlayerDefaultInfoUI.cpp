/*
 * Shows a card's basic page: state, favourite mark, special abilities, price graph and records.
 * `Apply` fills in what is known from the card itself, while `ApplyRecord` and `ApplyAuction` add
 * the server's figures when they arrive. `record` keeps one table for each source and connects
 * these steps: `InitRecord` clears it, `ApplyRecord` fills it, and `SelectRecord` draws from it or
 * asks the server if the entry is empty.
 */
#include "economy/carddetail/PlayerDefaultInfoUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/CardResults.h"
#include "cards/PlayerBase.h"
#include "cards/growth/ManageEnchantStatUpFunctionTBL.h"
#include "cards/growth/ManagePotentialFunctionTBL.h"
#include "cards/growth/ManagePotentialGradeTBL.h"
#include "cards/growth/ManageTrainingFunctionTBL.h"
#include "cards/records/RealRecord.h"
#include "cards/tables/PlayerDefineKindTBL.h"
#include "cards/utility/SearchUtility.h"
#include "cards/widgets/PlayerRecordUI.h"
#include "economy/carddetail/PlayerDetailStateUI.h"
#include "economy/market/AuctionAppUtility.h"
#include "economy/market/prices/AuctionGraphUI.h"
#include "engine/ui/Button.h"
#include "engine/ui/Toggle.h"
#include "ui/boxes/MessageUI.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

COMPONENT(PlayerDefaultInfoUI)

using namespace Manage::Utility;

std::string PlayerDefaultInfoUI::GetSpecialFuncString(const Ptr<PlayerBase>& card) {
  constexpr StringId kTeamAbilityBonus{940700}, kGoodTraining{940701}, kPotentialStart{940702}, kAnyTeamDeck{940703},
      kEnchantBonus{940704};
  if (!card) return {};
  std::string text;
  // Puts a blank line between paragraphs, but none before the first, so a card without special
  // abilities gives an empty text.
  auto add = [&](const std::string& paragraph) { text += (text.empty() ? "" : "\n\n") + paragraph; };
  int kind = card->cardKind();
  // `GetBonusTeamBadge` writes the number through the pointer, and it is used only if the call
  // returns true.
  if (int bonus = 0; GetBonusTeamBadge(*card, &bonus)) add(GetStringFormat(kTeamAbilityBonus, bonus));
  if (ManageTrainingFunctionTBL::IsContainsKindData(kind)) add(GetString(kGoodTraining));
  if (ManagePotentialFunctionTBL::IsContainsKind(kind)) {
    add(GetStringFormat(kPotentialStart, NameOf(ManagePotentialGradeTBL::GetSpecialDefaultGrade())));
  }
  if (auto* row = PlayerDefineKindTBL::GetKindData(kind); row && row->isTeamJoker()) add(GetString(kAnyTeamDeck));
  if (auto* row = ManageEnchantStatUpFunctionTBL::GetKindData(kind)) add(GetStringFormat(kEnchantBonus, row->addStat));
  return text;
}

void PlayerDefaultInfoUI::Describe(Fields& f) {
  FIELDS(label, recordUI, DetailStateUI, auctionGraphUI, label_RecodeYear, sprite_FavoriteIcon, btn_Favorite,
         btn_SpecialFunc, label_SpecialFunc, sprite_UnAuction, label_UnAuction, toggle_record);
  METHOD(OnBookMark);
  METHOD(OnClickSpecialFunc);
  METHOD(OnRealRecord);
  METHOD(OnSeason);
  METHOD(OnVersus);
  METHOD(OnVersusAction);
}

void PlayerDefaultInfoUI::OnCreate() {
  constexpr StringId kNotTradable{990006}, kSpecialAbilities{940693};
  constexpr std::array kCaptions{900202, 900148, 900301, 900302, 900303, 900304};
  // Captions and labels are paired by position, so both must keep the same order, and there may be
  // no more labels than captions.
  for (int i = 0; i < Count(label); ++i) UIUtil::SetLabel(label[i], StringId{kCaptions[i]});
  UIUtil::SetLabel(label_UnAuction, kNotTradable);
  UIUtil::SetLabel(label_SpecialFunc, kSpecialAbilities);
}

void PlayerDefaultInfoUI::Apply(const Ptr<PlayerBase>& card, bool isMine, DetailBox::DetailButton detailButton) {
  playerBase = card;
  DetailStateUI->Apply(card, isMine, detailButton, false);
  SetRecodeYear(card);
  SetFavoriteIcon(card && Auction::App::Utility::IsFavorite(card->playerID()));

  // A null card counts as not traded: the favourite button and the graph are hidden, and the sign
  // for untradable cards appears.
  bool isTraded = card && !GetNonMarketRegister(*card);
  UIUtil::SetActive(btn_Favorite, isTraded);
  UIUtil::SetActive(auctionGraphUI, isTraded);
  UIUtil::SetActive(sprite_UnAuction, !isTraded);
  UIUtil::SetActive(btn_SpecialFunc, GetSpecialFunc(card));
  // Clears the prices of the card shown before, which would otherwise stay until `ApplyAuction` is
  // called.
  auctionGraphUI->Reset();
  InitRecord(isMine);
}

void PlayerDefaultInfoUI::ApplyRecord(const Net::PlayerRecordInfo& info) {
  // Keeps the real record, which `InitRecord` made from the card, and replaces the other three.
  // The list is built completely before it is assigned, so reading the old entry here works. Its
  // order must match `Record`.
  record = {At(record, Record::Real), info.seasonRecord, info.actionRecord, info.simulRecord};
  for (int i = 0; i < Count(record); ++i) {
    // Draws only the tab that is selected now, which may differ from the one whose opening sent
    // the request.
    if (toggle_record[i]->value()) recordUI->Apply(record[i]);
  }
}

void PlayerDefaultInfoUI::ApplyAuction(Auction::WeeklyPrice weekly) {
  // `weekly` is the function's own copy, so adding today's figures to the week leaves the caller's
  // data unchanged.
  weekly.AddAuctionInfo(weekly.todayInfo);
  auctionGraphUI->Apply(weekly);
}

void PlayerDefaultInfoUI::RefreshPrice() { DetailStateUI->SetPrice(false); }

void PlayerDefaultInfoUI::Adjust() { DetailStateUI->Adjust(false); }

void PlayerDefaultInfoUI::OnBookMark() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  // The icon follows the state that `ApplyFavoritePlayer` returns, so this class keeps no flag of
  // its own.
  if (playerBase) SetFavoriteIcon(Auction::App::Utility::ApplyFavoritePlayer(playerBase->playerID()));
}

void PlayerDefaultInfoUI::OnClickSpecialFunc() {
  MessageUI::Active(GetSpecialFuncString(playerBase), {.activeTime = 2});
}

void PlayerDefaultInfoUI::SetRecodeYear(const Ptr<PlayerBase>& card) {
  constexpr StringId kCareer{900309};
  // A missing card or a year of 0 or less shows the career text; 2015 would show as "2015".
  UIUtil::SetLabel(label_RecodeYear, card && card->year() > 0 ? std::to_string(card->year()) : GetString(kCareer));
}

void PlayerDefaultInfoUI::SetFavoriteIcon(bool isFavorite) {
  UIUtil::SetColor(sprite_FavoriteIcon, isFavorite ? CustomColor::Color_13 : CustomColor::Color_07);
}

void PlayerDefaultInfoUI::InitRecord(bool isMine) {
  recordUI->SetTypes(playerBase && playerBase->isPitcher());
  // Drops the records of the previous card, so that the tabs ask again for this one. The real
  // record is built here from the card and needs no request.
  record = {};
  if (playerBase) At(record, Record::Real) = MakePtr<RealRecord>(*playerBase);
  for (int i = 0; i < Count(toggle_record); ++i) {
    bool isReal = i == ToInt(Record::Real);
    // The real record starts as the selected tab. Its toggle gets true as second argument for any
    // card, the others only if the card is the user's own.
    UIUtil::SetToggleValue(toggle_record[i], isReal || isMine, isReal);
  }
  OnRealRecord();
}

void PlayerDefaultInfoUI::SelectRecord(Record source) {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  // The table stays empty until the answer comes, instead of showing the figures of the tab that was open before.
  recordUI->Apply(At(record, source));
  // One answer fills the three other entries together, so a tab whose entry has arrived opens
  // without another request. The real record is left out, since it never comes from the server and
  // stays empty only if there is no card.
  if (!At(record, source) && source != Record::Real) SendRecordAction();
}
