#include "standin/match/MatchTeam.h"

#include "cards/PlayerBase.h"
#include "cards/PlayerFactory.h"
#include "cards/equipment/ManageUniformSpecTBL.h"
#include "cards/myplayer/MyPlayerBase.h"
#include "cards/rosters/LineupSlot.h"
#include "cards/rosters/TeamInfo.h"
#include "cards/tables/PlayerTBL.h"
#include "league/TeamUtility.h"
#include "league/tables/SeasonSettingDifficultTBL.h"
#include "modes/season/SeasonUtility.h"
#include "modes/season/tables/SeasonTeamLineupTBL.h"
#include "modes/season/tables/SeasonUpStatTables.h"
#include "standin/Answer.h"
#include "standin/badges/Badges.h"
#include "standin/equipment/Uniforms.h"
#include "standin/equipment/Wardrobe.h"
#include "user/items/ItemTBL.h"

namespace StandIn {
namespace {

constexpr int kBenchBatters = 5;

/// True for a pitching stat of a pitcher, and for a batting stat of anybody else. Only these are sent, because the
/// list's count has one byte.
bool IsOfTrade(const MatchPlayer& player, int stat) {
  return player.isPitcher() == (stat < ToInt(PlayerAddStat::B_LContact));
}

/// The skill of a computer's player. A star has one of the six skills for pitchers, or of the six for batters, at its
/// lowest grade; others have none.
int SkillOfStar(int playerID) {
  constexpr int kStar = 72, kFirstSkill = 340011, kSkillsOfTrade = 6, kGrades = 10;
  Ptr<PlayerBase> card = PlayerFactory::BuildNewCard(playerID);
  if (!card || card->overall() < kStar) return 0;
  return kFirstSkill + kGrades * (playerID % kSkillsOfTrade + (card->isPitcher() ? kSkillsOfTrade : 0));
}

void LetStarterBat(MatchTeam& team, int slot) {
  team.Find(team.startingPitcher().playerID)->Place(PlayerPosition::DH, slot);
}

}  // namespace

MatchPlayer MatchPlayer::OfCard(const User& user, const Card& card) {
  MatchPlayer player{.uniqueID = card.uniqueID,
                     .playerID = card.playerID,
                     .skillUID = card.skillUID,
                     .enchant = card.enchant,
                     .rank = card.rank,
                     .playStyle = card.playStyle,
                     .potentialGrade = card.potentialGrade,
                     .isAwakened = card.isAwakened,
                     .isStatTransfer = !card.transferred.empty(),
                     .equipment = WornBy(user, card.uniqueID),
                     .addedStats = card.AddedStats()};
  return player;
}

MatchPlayer MatchPlayer::OfCreated(const User& user, const CreatedPlayer& player) {
  return {.uniqueID = player.uniqueID,
          .playerID = player.uniqueID,
          .skillUID = player.skillUID,
          .enchant = 0,
          .playStyle = player.playStyle,
          .equipment = WornBy(user, player.uniqueID),
          .created = player};
}

std::optional<MatchPlayer> MatchPlayer::Of(const User& user, int uniqueID) {
  if (auto card = user.cards.find(uniqueID); card != user.cards.end()) return OfCard(user, card->second);
  const CreatedPlayer* player = user.Of<MyPlayers>().Find(uniqueID);
  return player ? std::optional(OfCreated(user, *player)) : std::nullopt;
}

MatchPlayer MatchPlayer::OfComputer(int playerID, int level) {
  const PlayerData* data = PlayerTBL::GetData(playerID);
  const SeasonSettingDifficult* setting = SeasonSettingDifficultTBL::GetData(level);
  if (!data || !setting) throw GameError(Format("there is no player {0} at level {1}", playerID, level));
  MatchPlayer player{.playerID = playerID,
                     .skillUID = SkillOfStar(playerID),
                     .enchant = setting->playerEnchant,
                     .rank = setting->playerRank,
                     .playStyle = uint8_t(Season::Utility::GetAIPlayStyle(playerID)),
                     .potentialGrade = setting->potentialGrade,
                     .isAwakened = setting->isAwakening};
  const SeasonUpStatData* training = SeasonPlayerUpStatTBL::GetData(level, playerID);
  if (!training) training = SeasonDefaultUpStatTBL::GetData(level, data->mainPosition);
  for (int stat = 0; training && stat < kStatCount; ++stat)
    player.addedStats[stat] = std::max(training->stats[stat], 0);
  return player;
}

void MatchPlayer::Place(PlayerPosition position, int slot) {
  bool pitches = IsPitcherPosition(position);
  (pitches ? pitcherPosition : batterPosition) = ToInt(position);
  (pitches ? pitcherSlot : batterSlot) = slot;
}

Ptr<PlayerBase> MatchPlayer::Build() const {
  return created ? created->Build()->playerBase : PlayerFactory::BuildNewCard(playerID, enchant, rank);
}

int MatchPlayer::fullStamina() const {
  return Build()->GetStat(PlayerAddStat::P_Stamina) + At(addedStats, PlayerAddStat::P_Stamina);
}

uint16_t MatchPlayer::StaminaFromPoints(int points) const {
  return std::min<int>(points * kFullStamina / std::max(fullStamina(), 1), kFullStamina);
}

MatchTeam MatchTeam::OfUser(const User& user, int rosterNo, bool isWithDH, int starter) {
  MatchTeam team{.teamID = Manage::Utility::GetTeamIDFromTeamNO(user.teamNo), .starter = uint8_t(starter)};
  const Badges::Worn& worn = user.Of<Badges>().WornBy(rosterNo);
  team.uniformItemID = Uniforms::WornBy(user, rosterNo);
  team.badges = worn.ids;
  team.pitcherBonus = worn.pitcherBonus;
  team.batterBonus = worn.batterBonus;
  team.toldPower = At(user.Of<TeamPowers>().rosters, rosterNo - 1);
  std::optional<int> pitchersTurn;
  for (const LineupPlace& place : user.lineup) {
    auto position = PlayerPosition(place.position);
    if (place.rosterNo != rosterNo || (!IsPitcherPosition(position) && place.isWithDH != isWithDH)) continue;
    if (place.uniqueID == 0 && position == PlayerPosition::DH) pitchersTurn = place.index;
    std::optional<MatchPlayer> player = MatchPlayer::Of(user, place.uniqueID);
    if (!player) continue;
    player->Place(position, place.index);
    player->condition = team.ConditionOf(player->condition);
    team.players.push_back(*player);
  }
  if (pitchersTurn) LetStarterBat(team, *pitchersTurn);
  for (int post = 0; int id : At(user.staffLineups, rosterNo - 1)) {
    if (user.staff.contains(id)) team.staff[post] = user.staff.at(id);
    ++post;
  }
  return team;
}

MatchTeam MatchTeam::OfClub(int teamID, int level, bool isWithDH, int starter) {
  const SeasonTeamLineupData* lineup = SeasonTeamLineupTBL::GetData(teamID, isWithDH);
  if (!lineup) throw GameError(Format("club {0} has no lineup", teamID));
  MatchTeam team{.teamID = teamID,
                 .starter = uint8_t(starter),
                 .badges = Season::Utility::GetSeasonDifficultAITeamDeck(level),
                 .pitcherBonus = lineup->badgeBonusStatPitcher,
                 .batterBonus = lineup->badgeBonusStatBatter};
  team.Enlist(*lineup, [level](int playerID) { return MatchPlayer::OfComputer(playerID, level); });
  return team;
}

void MatchTeam::Enlist(const SeasonTeamLineupData& lineup, const std::function<MatchPlayer(int playerID)>& make) {
  auto enlist = [&](int playerID, PlayerPosition position, int slot) {
    if (playerID > 0) players.emplace_back(make(playerID)).Place(position, slot);
  };
  for (int slot = 0; slot < Match::TeamInfo::pitcherCount; ++slot) {
    int relief = slot - Count(lineup.startingPitcher);
    enlist(relief < 0 ? lineup.startingPitcher[slot] : lineup.subPitcher[relief], RoleOfPitcherSlot(slot), slot);
  }
  for (int slot = 0; slot < Match::kBattingOrderLength; ++slot) {
    int playerID = lineup.startingBatterLineUp[slot];
    enlist(playerID, PlayerPosition(lineup.startingBatterPosition[slot]), slot);
    if (playerID == 0) LetStarterBat(*this, slot);
  }
  for (int seat = 0; seat < kBenchBatters; ++seat)
    enlist(lineup.subBatter[seat], PlayerPosition::Max, Match::kBattingOrderLength + seat);
}

MatchPlayer* MatchTeam::Find(int playerID) {
  return FindIf(players, [&](const MatchPlayer& player) { return player.playerID == playerID; });
}

const MatchPlayer& MatchTeam::startingPitcher() const {
  const auto* found = FindIf(players, [&](const MatchPlayer& player) { return player.pitcherSlot == starter; });
  if (!found) throw GameError(Format("team {0} has no pitcher in slot {1}", teamID, starter));
  return *found;
}

uint8_t MatchTeam::ConditionOf(int condition) const {
  const ItemTBLData* uniform = ItemTBL::Find(uniformItemID);
  const UniformBuffData* spec = uniform ? ManageUniformSpecTBL::Find(uniform->itemEffectValue) : nullptr;
  if (spec && spec->isCondition()) condition += spec->Value;
  return std::min(condition, ToInt(ConditionState::Best));
}

int MatchTeam::Power(bool ofPitchers) const {
  if (toldPower.sum() > 0) return ofPitchers ? toldPower.pitchers : toldPower.batters;
  int power = 0;
  for (const MatchPlayer& player : players) {
    if (ofPitchers ? player.isPitcher() : player.batterSlot < Match::kBattingOrderLength)
      power += player.Build()->GetPower(ofPitchers);
  }
  return power;
}

void MatchTeam::WritePlayers(PacketWriter& out) const {
  out.WriteCount<uint8_t>(std::ranges::count(players, false, &MatchPlayer::isCreated));
  for (const MatchPlayer& it : players) {
    if (it.isCreated()) continue;
    out.Write(it.uniqueID, it.playerID, it.enchant, it.skillUID, it.rank, it.playStyle, it.isAwakened,
              it.potentialGrade, it.isStatTransfer, it.stamina, it.condition);
    for (int itemID : it.equipment) out.Write(itemID);
    out.Write(it.pitcherPosition, it.pitcherSlot, it.batterPosition, it.batterSlot);
  }
}

void MatchTeam::WriteStats(PacketWriter& out) const {
  std::vector<std::tuple<int, uint8_t, uint8_t>> entries;
  for (const MatchPlayer& player : players) {
    for (int stat = 0; stat < kStatCount; ++stat) {
      if (player.addedStats[stat] > 0 && IsOfTrade(player, stat))
        entries.emplace_back(player.uniqueID != 0 ? player.uniqueID : player.playerID, stat, player.addedStats[stat]);
    }
  }
  out.WriteCount<uint8_t>(entries.size());
  for (auto [id, stat, value] : entries) out.Write(id, stat, value);
}

void MatchTeam::WriteUniform(PacketWriter& out) const { out.Write(uniformItemID); }

void MatchTeam::WriteBadges(PacketWriter& out) const {
  for (int badge : badges) out.Write(badge);
}

void MatchTeam::WriteBadgeBonus(PacketWriter& out) const { out.Write(pitcherBonus, batterBonus); }

void MatchTeam::WriteStaff(PacketWriter& out) const {
  for (const StaffCard& card : staff) out.Write(card.staffID, card.uniqueID, card.playStyle);
}

// A match doesn't look up the stats of managers and coaches in the tables, so the server sends them all. Of the two
// contact stats one is enough, because the client sets both by it.
void MatchTeam::WriteStaffStats(PacketWriter& out) const {
  std::vector<std::tuple<int, uint8_t, uint8_t>> entries;
  for (const StaffCard& card : staff) {
    StatValues stats = card.Stats();
    At(stats, PlayerAddStat::B_RContact) = 0;
    for (int stat = 0; stat < kStatCount; ++stat) {
      if (stats[stat] > 0) entries.emplace_back(card.uniqueID, stat, stats[stat]);
    }
  }
  out.WriteCount<uint8_t>(entries.size());
  for (auto [id, stat, value] : entries) out.Write(id, stat, value);
}

}  // namespace StandIn
