/*
 * Fills four lines with the pitchers credited with the win, hold, save and loss. Win, save and
 * loss come straight from the game result, while the holds are first gathered from both teams'
 * records and reduced to one name plus a count. Both routes end in the same Apply, which chooses
 * between a card from the player table, a user-made player and a placeholder.
 */
#include "modes/results/MatchResultPitcherUI.h"

#include "app/text/TextUtility.h"
#include "cards/records/TeamRecord.h"
#include "cards/resources/CardUtility.h"
#include "cards/tables/PlayerDefineKindTBL.h"
#include "cards/tables/PlayerTBL.h"
#include "match/core/GameResult.h"
#include "modes/results/MatchResultTeamRecUI.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Match/MatchResultPitcherUI", MatchResultPitcherUI)

namespace {

constexpr const char* kNobody = "       -";

std::string GetMyPlayerYearIcon() {
  const PlayerDefineKindData* kind = PlayerDefineKindTBL::Find(kMyPlayerKind);
  return kind ? kind->szYearIconLarge : "-";
}

}  // namespace

std::vector<Ptr<PitcherRecord>> MatchResultPitcherUI::GetListHoldData(const Match::GameResult& result, bool isHome) {
  std::array teams{result.awayTeamRecord, result.homeTeamRecord};
  // The array starts as away, home. For a user at home it becomes home, away, so the front holder,
  // the one who gets named, is from the user's team if that team has any.
  if (isHome) std::ranges::reverse(teams);
  std::vector<Ptr<PitcherRecord>> holders;
  for (const Ptr<TeamRecord>& team : teams) {
    // A team without a record adds nobody.
    if (team) std::ranges::copy(team->GatherHoldPitchers(), std::back_inserter(holders));
  }
  return holders;
}

void MatchResultPitcherUI::Apply(const Match::GameResult& result, bool isHome) {
  uiWinInfo.Apply(result.winPitcherInfo);
  uiHoldInfo.Apply(GetListHoldData(result, isHome));
  uiSaveInfo.Apply(result.savePitcherInfo);
  uiLoseInfo.Apply(result.losePitcherInfo);
}

void MatchResultPitcherUI::PitcherInfoUI::Apply(const std::vector<Ptr<PitcherRecord>>& holders) const {
  // An empty pitcher info takes the same path as a missing winner or saver.
  if (holders.empty()) return Apply(Match::GameResultPitcherInfo{});
  const PitcherRecord& first = *holders.front();
  // Three holders give the first one's name and a count of 2, since he isn't one of the others.
  Apply({first.playerUID(), first.isAwakening, first.isMyPlayer, first.playerName}, Count(holders) - 1);
}

void MatchResultPitcherUI::PitcherInfoUI::Apply(const Match::GameResultPitcherInfo& pitcher, int count) const {
  UIUtil::SetColor(sprite_BG, CustomColor::Color_01);
  if (pitcher.IsMyPlayerPitcher) {
    // A user-made player is never looked up in PlayerTBL. Without a name he falls through to the
    // placeholder, as does an unknown UID.
    if (!pitcher.myPlayerName.empty()) return SetPitchInfo_MyPlayer(pitcher.myPlayerName, count);
  } else if (const PlayerData* player = PlayerTBL::Find(pitcher.pitcherUID)) {
    return SetPitchInfo(*player, count, pitcher.IsAwakePitcher);
  }
  // Hides what an earlier Apply may have left visible.
  SetActiveYear(false);
  SetName(kNobody, 0);
}

void MatchResultPitcherUI::PitcherInfoUI::SetPitchInfo(const PlayerData& player, int count, bool isAwakening) const {
  SetName(player.name(), count);
  SetActiveYear(true);
  UIUtil::SetLabel(label_Year, Card::Utility::GetYearText(&player));
  Card::Utility::SetCardIcon(sprite_Year, Card::Utility::GetYearIcon(&player, UnitEnum::Size::Large, isAwakening));
}

void MatchResultPitcherUI::PitcherInfoUI::SetPitchInfo_MyPlayer(const std::string& playerName, int count) const {
  SetName(AsTyped(playerName), count);
  SetActiveYear(true);
  // Must follow SetActiveYear(true), which turns on the label along with the icon. This kind of
  // player shows an icon but no year text.
  UIUtil::SetActive(label_Year, false);
  Card::Utility::SetCardIcon(sprite_Year, GetMyPlayerYearIcon());
}

void MatchResultPitcherUI::PitcherInfoUI::SetName(const std::string& name, int count) const {
  UIUtil::SetLabel(label_Name, MatchResultTeamRecUI::AndMore(name, count));
}

void MatchResultPitcherUI::PitcherInfoUI::SetActiveYear(bool value) const {
  UIUtil::SetActive(label_Year, value);
  UIUtil::SetActive(sprite_Year, value);
}
