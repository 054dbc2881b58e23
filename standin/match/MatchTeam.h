#pragma once

#include "cards/PlayerEnums.h"
#include "standin/User.h"

class PacketWriter;
struct SeasonTeamLineupData;

namespace StandIn {

/// A card as it enters a match.
struct MatchPlayer {
  static constexpr uint8_t kNowhere = 255;
  static constexpr uint16_t kFullStamina = 1000;

  /// With all that the user has made of it.
  static MatchPlayer OfCard(const User& user, const Card& card);
  /// As strong as the computer's players are at that level of the season.
  static MatchPlayer OfComputer(int playerID, int level);

  /// The position tells whether the slot is a pitching or a batting one.
  void Place(PlayerPosition position, int slot);
  bool isPitcher() const { return pitcherSlot != kNowhere; }
  /// A match tells stamina in points; what badges, staff and equipment add to a full one is not known here.
  uint16_t StaminaFromPoints(int points) const;

  /// 0 for a computer's player.
  int uniqueID = 0;
  int playerID = 0, skillUID = 0;
  uint8_t enchant = 1, rank = 0, playStyle = 0, potentialGrade = 0;
  bool isAwakened = false, isStatTransfer = false;
  uint16_t stamina = kFullStamina;
  uint8_t condition = ToInt(ConditionState::Normal);
  std::array<int, 6> equipment{};
  uint8_t pitcherPosition = kNowhere, pitcherSlot = kNowhere, batterPosition = kNowhere, batterSlot = kNowhere;
  /// From training, awakening, potential and transfers, by `PlayerAddStat`.
  std::array<uint8_t, kStatCount> addedStats{};
  KEPT(uniqueID, playerID, skillUID, enchant, rank, playStyle, potentialGrade, isAwakened, isStatTransfer, stamina,
       condition, equipment, pitcherPosition, pitcherSlot, batterPosition, batterSlot, addedStats)
};

/// A team as it enters a match, and the sections in which every mode's messages describe one.
struct MatchTeam {
  /// `starter` is the pitching slot of the starting pitcher, who bats where there is no designated hitter.
  static MatchTeam OfUser(const User& user, int rosterNo, bool isWithDH, int starter);
  /// Throws for a club without a lineup.
  static MatchTeam OfClub(int teamID, int level, bool isWithDH, int starter);

  /// Puts the players of a club's lineup in their places.
  void Enlist(const SeasonTeamLineupData& lineup, const std::function<MatchPlayer(int playerID)>& make);
  /// Null for nobody of the team.
  MatchPlayer* Find(int playerID);
  const MatchPlayer* Find(int playerID) const { return const_cast<MatchTeam*>(this)->Find(playerID); }
  const MatchPlayer& startingPitcher() const;
  /// In what condition a player enters the match; the uniform may better it.
  uint8_t ConditionOf(int condition) const;
  /// Of its pitchers, or of its batting order.
  int Power(bool ofPitchers) const;

  void WritePlayers(PacketWriter& out) const;
  void WriteStats(PacketWriter& out) const;
  void WriteUniform(PacketWriter& out) const;
  void WriteBadges(PacketWriter& out) const;
  void WriteBadgeBonus(PacketWriter& out) const;
  void WriteStaff(PacketWriter& out) const;
  void WriteStaffStats(PacketWriter& out) const;
  /// The twelve lists of both teams' user-created players, of whom the stand-in has none.
  static void WriteCreatedPlayers(PacketWriter& out);

  int teamID = 0;
  uint8_t starter = 0;
  std::vector<MatchPlayer> players;
  int uniformItemID = 0;
  std::array<int, 5> badges{};
  int pitcherBonus = 0, batterBonus = 0;
  /// Manager, pitching coach and batting coach.
  std::array<StaffCard, 3> staff{};
  KEPT(teamID, starter, players, uniformItemID, badges, pitcherBonus, batterBonus, staff)
};

}  // namespace StandIn
