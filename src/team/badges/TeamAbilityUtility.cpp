/*
 * Decides which cards gain from a team badge or an enchant badge, and adds up what they gain. The
 * two card conditions are shared: `IsCarriedBy` counts the cards that meet them, and
 * `ApplyTeamAbility` uses them again to choose who gets the stats. The extra bonus of a team badge
 * is computed per table row in `BonusOf`, and `GetResultAddStat` merges such bonuses into one
 * entry per stat. Results end up in a card's own badge layer, in tooltip text, or as IDs cleared
 * from a roster.
 */
#include "team/badges/TeamAbilityUtility.h"

#include "app/text/TextUtility.h"
#include "cards/PlayerBase.h"
#include "cards/rosters/LineupData.h"
#include "cards/rosters/ManageTeamAbilityFunctionTBL.h"
#include "cards/rosters/RosterManager.h"
#include "cards/rosters/TeamAbilityTBL.h"
#include "cards/rosters/TeamInfo.h"
#include "cards/tables/PlayerDefineKindTBL.h"
#include "cards/utility/StatUtility.h"
#include "team/roster/DeckCheck.h"
#include "ui/look/CustomColor.h"

namespace TeamAbility::Utility {

/// Returns the part of a team badge's bonus that comes from one table row. The row gives a value for each pitcher, or
/// for each batter, whose card is of a certain kind and counts for the badge's club.
static int BonusOf(const Roster& roster, const ManageTeamAbilityFunctionData& row, const TeamAbilityData& badge) {
  Roster::Cards cards = roster.CardsOf(IsPitcher(row.position) ? LineupKind::Pitcher : LineupKind::WithDH);
  int count = std::ranges::count_if(cards, [&](const Ptr<PlayerBase>& card) {
    return card->cardKind() == row.kind && IsEnabledTeamAbilityTeam(badge, *card);
  });
  // The cap limits the number of cards, not the product: with 7 matching cards, `maxPlayer` 5 and
  // `addValue` 2, the bonus is 10 instead of 14.
  return std::min(count, row.maxPlayer) * row.addValue;
}

static void SetListAddStat(TeamAbilityPosition position, int addValue, std::vector<AddStatData>& lstAddStat) {
  // A position other than `All_P` and `All_B` falls through to `AllStat`.
  AddStatType group = IsPitcher(position)                      ? AddStatType::P_AllStat
                      : position == TeamAbilityPosition::All_B ? AddStatType::B_AllStat
                                                               : AddStatType::AllStat;
  // Merging instead of appending keeps one entry per stat, which `GetToolTipDesc` relies on. Two
  // valid batter bonuses of 3 and 4 become a single 7.
  lstAddStat = GetResultAddStat(lstAddStat, std::array{AddStatData{group, addValue}});
}

int GetTeamBadgeBonus(int rosterNo, bool isPitcher) {
  Ptr<Roster> roster = RosterManager::Inst().FindRoster(rosterNo);
  // `badge` can only be set if the roster was found, so testing `badge` in the loop also guards
  // `*roster`. Without a roster or a team badge the sum stays 0.
  auto* badge =
      roster ? TeamAbilityTBL::Find(roster->GetTeamAbilityID(TEAM_ABILITY_EFFECT_CATEGORY::Pentagon_Team)) : nullptr;
  int bonus = 0;
  for (const auto& row : ManageTeamAbilityFunctionTBL::Rows()) {
    if (badge && IsPitcher(row.position) == isPitcher) bonus += BonusOf(*roster, row, *badge);
  }
  return bonus;
}

// Unlike `GetTeamBadgeBonus`, this takes the rows for pitchers and for batters together and keeps
// them apart by stat type. A null `teamData` gives an empty list.
std::vector<AddStatData> GetBonusAbility(const Roster& roster, const TeamAbilityData* teamData) {
  std::vector<AddStatData> lstBonusStat;
  for (const auto& row : ManageTeamAbilityFunctionTBL::Rows()) {
    if (teamData) SetListAddStat(row.position, BonusOf(roster, row, *teamData), lstBonusStat);
  }
  return lstBonusStat;
}

std::string GetAddStat(const AddStatData& addStat) {
  if (addStat.statValue < 1) return {};
  return Format("{0} + {1}", Manage::Utility::GetAddStatName(addStat.statType), addStat.statValue);
}

// Builds a new list, so a caller may assign the result to one of the lists it passed in. Stats
// keep the order in which they first appear, and invalid entries are dropped. For example, {A 3, B
// 1} and {A 2} give {A 5, B 1}.
std::vector<AddStatData> GetResultAddStat(std::span<const AddStatData> lstTeamData,
                                          std::span<const AddStatData> lstEnchantData) {
  std::vector<AddStatData> merged;
  for (auto list : {lstTeamData, lstEnchantData}) {
    for (const AddStatData& bonus : list) {
      if (!bonus.isValid()) continue;
      AddStatData* same = FindIf(merged, [&](const AddStatData& each) { return each.statType == bonus.statType; });
      if (same) {
        same->statValue += bonus.statValue;
      } else {
        merged.push_back(bonus);
      }
    }
  }
  return merged;
}

bool IsEnabledTeamAbility(const TeamAbilityData& data, const Match::LineupData& place) {
  // Batting places count from 0, so the three groups cover 0 to 8 without overlap: index 3 fits
  // `Middle_B` and `All_B`, but neither `Top_B` nor `Bottom_B`. A negative index fits no batter
  // group.
  auto bats = [&](int first, int last) { return place.batter_idx >= first && place.batter_idx <= last; };
  switch (data.position) {
    case TeamAbilityPosition::Top_B:
      return bats(0, 1);
    case TeamAbilityPosition::Middle_B:
      return bats(2, 4);
    case TeamAbilityPosition::Bottom_B:
      return bats(5, 8);
    case TeamAbilityPosition::All_B:
      return place.batter_idx >= 0;
    case TeamAbilityPosition::SP:
      return place.pitcher_pos == PlayerPosition::SP;
    case TeamAbilityPosition::RP:
      return place.pitcher_pos == PlayerPosition::RP;
    case TeamAbilityPosition::SUCP:
      return place.pitcher_pos == PlayerPosition::CP;
    case TeamAbilityPosition::All_P:
      return place.pitcher_idx >= 0;
    default:
      return false;
  }
}

bool CountsForTeam(const PlayerBase& card, int teamNo) {
  // A kind that is missing from the table is no joker, so such a card counts by its club number
  // alone.
  const auto* kind = PlayerDefineKindTBL::Find(card.cardKind());
  return card.teamNo() == teamNo || (kind && kind->isTeamJoker());
}

bool IsEnabledTeamAbilityTeam(const TeamAbilityData& data, const PlayerBase& card) {
  return CountsForTeam(card, data.deckTeamNo);
}

bool IsEnabledTeamAbilityEnchant(const TeamAbilityData& data, const PlayerBase& card) {
  // The user's own player passes whatever the badge asks for. For other cards, an awakening badge
  // looks only at `IsAwakening`, while the rest need both numbers: if a badge asks for enchant 5
  // and rank 3, a card with enchant 6 and rank 2 fails.
  if (card.isMyPlayer) return true;
  return data.isAwakening ? card.IsAwakening() : card.playerEnchant >= data.deckEnchant && card.rank >= data.deckRank;
}

bool IsCarriedBy(const TeamAbilityData& data, std::span<const Ptr<PlayerBase>> cards) {
  // Every type but `Team` gets the enchant test here. Badges that are not deck badges never reach
  // it, since `!data.isDeck()` already settles their answer below.
  auto meets = data.abilityType() == TeamAbilityType::Team ? IsEnabledTeamAbilityTeam : IsEnabledTeamAbilityEnchant;
  auto qualifies = [&](const Ptr<PlayerBase>& card) { return card && meets(data, *card); };
  return !data.isDeck() || std::ranges::count_if(cards, qualifies) >= data.deckPlayerCount;
}

std::string GetToolTipDesc(const TeamAbilityData* teamData, const TeamAbilityData* enchantData,
                           std::span<const AddStatData> lstBonusStat) {
  constexpr StringId kStatWithGain{940689}, kStatAndValue{940690};
  using namespace Manage::Utility;
  std::string text;
  std::vector<AddStatData> stats;
  for (const TeamAbilityData* badge : {teamData, enchantData}) {
    if (!badge) continue;
    text += GetString(badge->name) + "\n";
    // Stats are merged across both badges, so one that both of them give takes a single line with
    // the sum.
    stats = GetResultAddStat(stats, badge->addStat);
  }
  for (const AddStatData& stat : stats) {
    int bonus = 0;
    // An extra bonus shows only beside a stat that a badge itself gives; one with another stat
    // type doesn't appear. If the list held a type twice, the last entry would win.
    for (const AddStatData& extra : lstBonusStat) bonus = extra.statType == stat.statType ? extra.statValue : bonus;
    // The text so far goes in as the first argument, so the format string decides how each new
    // stat is joined to it.
    text = GetStringFormat(bonus > 0 ? kStatWithGain : kStatAndValue, text,
                           CustomColor::Color_12.ToString(GetAddStat(stat)), bonus);
  }
  return text;
}

void AppendTeamAbility(const TeamAbilityData& data, StatUnit& statUnit) {
  AppendTeamBonusAbility(data.addStat, statUnit);
}

void AppendTeamBonusAbility(std::span<const AddStatData> stat, StatUnit& statUnit) {
  for (const AddStatData& bonus : stat) {
    if (!bonus.isValid()) continue;
    if (bonus.statType == AddStatType::AllStat) {
      statUnit.Add(bonus.statValue);
    } else {
      bonus.Apply(statUnit);
    }
  }
}

void SetAbilityBonusStat(bool isPitcher, int stat, std::vector<AddStatData>& lstBonusStat) {
  // The row supplies only its position, from which `SetListAddStat` picks the stat type; the value
  // comes from `stat`. If no row fits, the list stays as it was.
  auto* function =
      ManageTeamAbilityFunctionTBL::FindRow([&](auto& row) { return IsPitcher(row.position) == isPitcher; });
  if (function) SetListAddStat(function->position, stat, lstBonusStat);
}

void ApplyTeamAbility(const Match::TeamInfo& teamInfo) {
  const TeamAbilityData* team = TeamAbilityTBL::Find(teamInfo.teamAbilityIDs[Match::TeamInfo::kDeckSlot]);
  const TeamAbilityData* enchant = TeamAbilityTBL::Find(teamInfo.teamAbilityIDs[Match::TeamInfo::kEnchantSlot]);
  for (const Ptr<PlayerBase>& card : teamInfo.cards()) {
    StatUnit& layer = card->badgeExStatus();
    // Clearing comes before the conditions, so that a card which no longer meets them loses its
    // old gain, and a repeated call doesn't add the same gain twice.
    layer.Reset();
    if (team && IsEnabledTeamAbilityTeam(*team, *card)) {
      AppendTeamAbility(*team, layer);
      // The extra bonus sits inside the team condition, so a card that doesn't count for the club
      // gets neither part. The enchant badge is tested separately, and a card may gain from both.
      AppendTeamBonusAbility(teamInfo.lstAbilityBonusStat, layer);
    }
    if (enchant && IsEnabledTeamAbilityEnchant(*enchant, *card)) AppendTeamAbility(*enchant, layer);
  }
}

std::vector<const TeamAbilityData*> SyncTeamAbilityDeck(const Ptr<Roster>& roster) {
  if (!roster) return {};
  auto removed = TeamManage::Utility::GetAutoLineupDeckCheck(*roster, roster->WholeTeam());
  // Writing 0 empties the badge's place and leaves the other IDs at their indexes. This changes
  // only the client's roster; nothing is sent from here.
  for (const TeamAbilityData* badge : removed) std::ranges::replace(roster->teamAbilityIDs, badge->uID, 0);
  return removed;
}

bool SyncTeamAbilityDeck(const Ptr<Roster>& rosterA, const Ptr<Roster>& rosterB) {
  // The sum makes both calls run. With `||`, a badge lost by the first roster would leave the
  // second one unchecked.
  return SyncTeamAbilityDeck(rosterA).size() + SyncTeamAbilityDeck(rosterB).size() > 0;
}

}  // namespace TeamAbility::Utility
