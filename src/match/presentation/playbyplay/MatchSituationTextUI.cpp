#include "match/presentation/playbyplay/MatchSituationTextUI.h"

#include "app/helpers/GameObjectPool.h"
#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/records/TeamRecord.h"
#include "cards/tables/PlayerTBL.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ScrollView.h"
#include "match/core/GameSituation.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

COMPONENT(MatchSituationTextUI)

namespace {

using Manage::Utility::GetStringFormat;
using Match::GameSituationType;

std::string PlayerNameOf(bool isMyPlayer, const std::string& ownName, int playerID) {
  if (isMyPlayer) return AsTyped(ownName);
  const PlayerData* data = PlayerTBL::Find(playerID);
  return data ? data->name() : "";
}

std::vector<std::string> Strikeouts(std::initializer_list<const TeamRecord*> teams) {
  constexpr StringId kPlayerWithCount{911314};
  std::vector<Ptr<PitcherRecord>> pitchers;
  for (const TeamRecord* team : teams) {
    if (team) team->pitcherRecords.Gather(pitchers);
  }
  Sort(pitchers, [](auto& left, auto& right) { return PitcherRecord::CompareByPStrikeOut(*left, *right); });
  std::vector<std::string> entries;
  for (const Ptr<PitcherRecord>& pitcher : pitchers) {
    if (int count = pitcher->GetRecord(PitcherRecord::Type::PStrikeOut); count > 0) {
      entries.push_back(GetStringFormat(kPlayerWithCount,
                                        PlayerNameOf(pitcher->isMyPlayer, pitcher->playerName, pitcher->subID), count));
    }
  }
  return entries;
}

std::vector<std::string> PlaysOfKind(const Match::GameSituation& log, GameSituationType kind) {
  constexpr StringId kPlayerWithRuns{911313}, kPlayerInInning{911312};
  std::vector<std::string> entries;
  for (const Match::GameSituationInfo& play : log.lstInfo) {
    if (play.situation != kind) continue;
    std::string name = PlayerNameOf(play.isMyPlayer, play.playerName, play.playerID);
    entries.push_back(kind == GameSituationType::HR
                          ? GetStringFormat(kPlayerWithRuns, name, play.inning, play.extraValue)
                          : GetStringFormat(kPlayerInInning, name, play.inning));
  }
  return entries;
}

}  // namespace

void MatchSituationTextUI::Describe(Fields& f) {
  FIELDS(sv, grid, goPrefab);
  METHOD(OnClickButton);
}

void MatchSituationTextUI::Apply(const Match::GameSituation& gameSituation, const TeamRecord* teamRec,
                                 const TeamRecord* otherRec) {
  constexpr StringId kStrikeouts{900129};
  using enum GameSituationType;
  constexpr std::pair<GameSituationType, StringId> kSections[] = {
      {HR, {900106}}, {HIT_3B, {900105}}, {HIT_2B, {900104}}, {E, {911303}},
      {SB, {900112}}, {PKO, {911304}},    {GDP, {911305}}};
  if (!goPool) goPool = GameObjectPool::MakeComponent(object(), goPrefab, 10, 10);
  goPool->Remove(grid);
  if (teamRec) AddSection(kStrikeouts, Strikeouts({teamRec, otherRec}));
  for (auto [kind, name] : kSections) AddSection(name, PlaysOfKind(gameSituation, kind));
  RefreshSort();
}

void MatchSituationTextUI::AddSection(StringId name, std::span<const std::string> entries) {
  constexpr StringId kCaption{911636};
  constexpr int kEntriesInLine = 3;
  if (entries.empty()) return;
  AddLine(CustomColor::Color_12.ToString(GetStringFormat(kCaption, Manage::Utility::GetString(name))));
  for (int first = 0; first < Count(entries); first += kEntriesInLine) {
    std::string line = entries[first];
    for (int next = first + 1; next < std::min(first + kEntriesInLine, Count(entries)); ++next)
      line += "  " + entries[next];
    AddLine(line);
  }
  AddLine("");
}

void MatchSituationTextUI::AddLine(const std::string& text) {
  UIUtil::SetLabel(goPool->AddChild(grid), "Label_Value", text);
}

void MatchSituationTextUI::RefreshSort() { sv->ResetPosition(); }

void MatchSituationTextUI::OnClickButton() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onClickButton();
}
