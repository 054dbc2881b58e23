/*
 * Collects the criteria of a market search and hands them to the caller as one
 * Auction::SearchInfo. Each Type has a Select in selects_, built by MakeSelect; its button opens
 * the shared uiChoices list through ShowChoices, and a tap there goes to Choose. open_ ties that
 * list to the criterion being edited. The name field, the old player toggle and the position pad
 * keep their own values, which SearchInfo() reads only when the user searches.
 */
#include "team/recruit/search/TransferSearchBoxUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/tables/PlayerDefineKindTBL.h"
#include "cards/utility/StatUtility.h"
#include "economy/market/MarketTables.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/TextInput.h"
#include "engine/ui/Toggle.h"
#include "league/TeamUtility.h"
#include "league/tables/TeamGroupTBL.h"
#include "team/recruit/search/AuctionDetailSearchPadUI.h"
#include "team/recruit/search/AuctionPlayerSearchListUI.h"
#include "team/recruit/search/TextChoiceListUI.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("PlayerRecruit/TransferSearchBoxUI", TransferSearchBoxUI)

using namespace Manage::Utility;
using Type = TransferSearchBoxUI::Type;
using PlayerStat = MyPlayerGrowPlayerStatUI::PlayerStat;

// Doesn't reset the criteria, so a box that was hidden by a search comes back with them. Only the
// lists are closed. Returns an empty Ref if the box can't be activated.
Ref<TransferSearchBoxUI> TransferSearchBoxUI::Open(Callback<const Auction::SearchInfo&> onSearch) {
  auto box = MainUI::ActiveUI<TransferSearchBoxUI>(UI::TransferSearchBoxUI, "PlayerRecruit/TransferSearchBoxUI");
  if (!box) return {};
  box->onClickSearch = std::move(onSearch);
  box->CloseLists();
  return box;
}

void TransferSearchBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(label_Select, uiSearchInput, toggle_OldPlayer, uiChoices, uiPlayerSearchList, uiPad);
  f("OnClick_Team", this, [this] { ShowChoices(Type::Team); });
  f("OnClick_KindType", this, [this] { ShowChoices(Type::KindType); });
  f("OnClick_MinYear", this, [this] { ShowChoices(Type::MinYear); });
  f("OnClick_MaxYear", this, [this] { ShowChoices(Type::MaxYear); });
  f("OnClick_StatusType", this, [this] { ShowChoices(Type::StatusType); });
  f("OnClick_MinStatus", this, [this] { ShowChoices(Type::MinStatus); });
  f("OnClick_MaxStatus", this, [this] { ShowChoices(Type::MaxStatus); });
  METHOD(CloseLists);
  METHOD(OnInputName);
  METHOD(OnClickReset);
  METHOD(OnClickSearch);
}

void TransferSearchBoxUI::Init() {
  uiPad->Init();
  // One list serves all criteria, so open_ is read at the time of the tap to tell which one the
  // index belongs to.
  uiChoices->onClick = {this, [this](int index) { Choose(open_, index); }};
  uiPlayerSearchList->onClickPlayer = {this, [this](const std::string& name) {
                                         uiSearchInput->SetQuietly(name);
                                         CloseLists();
                                       }};
  // Fills selects_ and the labels for the first time; until then the criteria have no choices.
  OnClickReset();
}

// Builds the choices of one criterion with its default selected. values and texts grow together
// through add, so one index fits both.
TransferSearchBoxUI::Select TransferSearchBoxUI::MakeSelect(Type type) {
  constexpr StringId kAll{934011}, kNoStat{934023};
  Select select;
  auto add = [&](int value, const Text& text) {
    select.values.push_back(value);
    select.texts.push_back(text);
  };
  switch (type) {
    case Type::Team:
      // The value 0 stands for no restriction; SearchInfo() leaves lstTeam empty for it.
      add(0, kAll);
      for (int no : MarketSearchTBL::ValuesOf("Team")) {
        // A number in the search table without team data gets no entry.
        if (auto* team = GetTeamGroupData(no)) add(no, StringId{team->teamNameFullNo});
      }
      break;
    case Type::KindType:
      add(0, kAll);
      for (int id : MarketSearchTBL::ValuesOf("PlayerKind")) {
        auto* kind = PlayerDefineKindTBL::GetKindData(id);
        if (kind && id != kMyPlayerKind) add(id, StringId{kind->stringID});
      }
      break;
    case Type::StatusType:
      add(0, kNoStat);
      for (int stat = 1; stat < ToInt(PlayerStat::Max); ++stat) add(stat, GetStatName(PlayerStat{stat}));
      break;
    default:
      bool isYear = type == Type::MinYear || type == Type::MaxYear;
      for (int value : MarketSearchTBL::ValuesOf(isYear ? "Year" : "Stat")) add(value, std::to_string(value));
      // An upper limit starts at its last entry, for instance index 9 of 10, and a lower limit at
      // index 0. Together they span the full range as long as the table lists its values in
      // ascending order.
      if (type == Type::MaxYear || type == Type::MaxStatus) select.chosen = Count(select.values) - 1;
  }
  return select;
}

// Takes over a choice unless it would put a lower limit above its upper one. With MaxYear at 2010,
// choosing 2015 as MinYear only shows a message: the old choice stays and the list remains open.
// Choosing 2010 is accepted, as equal limits are allowed.
void TransferSearchBoxUI::Choose(Type type, int index) {
  struct Limit {
    Type lowest, highest;
    StringId tooHigh, tooLow;
  };
  constexpr StringId kFirstYearTooHigh{934014}, kLastYearTooLow{934015}, kLowestTooHigh{934016}, kHighestTooLow{934017};
  constexpr Limit kLimits[] = {{Type::MinYear, Type::MaxYear, kFirstYearTooHigh, kLastYearTooLow},
                               {Type::MinStatus, Type::MaxStatus, kLowestTooHigh, kHighestTooLow}};
  int value = AtOrEmpty(SelectOf(type).values, index);
  for (const Limit& limit : kLimits) {
    if (type == limit.lowest && value > SelectOf(limit.highest).value()) return MessageUI::ActiveBriefly(limit.tooHigh);
    if (type == limit.highest && value < SelectOf(limit.lowest).value()) return MessageUI::ActiveBriefly(limit.tooLow);
  }
  SelectOf(type).chosen = index;
  UIUtil::SetLabel(At(label_Select, type), AtOrEmpty(SelectOf(type).texts, index));
  CloseLists();
}

void TransferSearchBoxUI::ShowChoices(Type type) {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  // Has to be worked out before CloseLists, which sets open_ to Max. A second press on the same
  // button thus closes its list.
  bool closes = open_ == type;
  CloseLists();
  if (closes) return;
  open_ = type;
  uiChoices->SetActive(true);
  uiChoices->Apply(SelectOf(type).texts, SelectOf(type).chosen);
}

void TransferSearchBoxUI::CloseLists() {
  open_ = Type::Max;
  uiChoices->SetActive(false);
  uiPlayerSearchList->SetActive(false);
}

Auction::SearchInfo TransferSearchBoxUI::SearchInfo() const {
  auto valueOf = [this](Type type) { return At(selects_, type).value(); };
  Auction::SearchInfo info{.name = Trim(uiSearchInput->value()),
                           .minYear = valueOf(Type::MinYear),
                           .maxYear = valueOf(Type::MaxYear),
                           .oldPlayer = toggle_OldPlayer->value(),
                           .minStat = valueOf(Type::MinStatus),
                           .maxStat = valueOf(Type::MaxStatus),
                           .kind = valueOf(Type::KindType),
                           .lstPosition = uiPad->positions()};
  info.SetSelectStat(PlayerStat{valueOf(Type::StatusType)});
  if (int team = valueOf(Type::Team)) info.lstTeam = {team};
  return info;
}

void TransferSearchBoxUI::OnInputName() {
  // Makes room for the suggestions by closing a list of choices; Apply then shows them again if
  // the name is long enough.
  CloseLists();
  uiPlayerSearchList->Apply(Trim(uiSearchInput->value()));
}

void TransferSearchBoxUI::OnClickReset() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  uiSearchInput->SetQuietly("");
  toggle_OldPlayer->SetQuietly(true);
  uiPad->Reset();
  // Builds every Select anew from the tables, which also brings back the default choices.
  for (int type = 0; type < ToInt(Type::Max); ++type) {
    selects_[type] = MakeSelect(Type{type});
    UIUtil::SetLabel(label_Select[type], AtOrEmpty(selects_[type].texts, selects_[type].chosen));
  }
  CloseLists();
}

void TransferSearchBoxUI::OnClickSearch() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  // Hides the box but leaves its choices alone, so SearchInfo() can still read them on the next
  // line.
  SetActive(false);
  onClickSearch(SearchInfo());
}
