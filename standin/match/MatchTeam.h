#pragma once

#include "cards/PlayerEnums.h"
#include "standin/User.h"
#include "standin/myplayer/MyPlayers.h"
#include "standin/roster/TeamPowers.h"

class PacketWriter;
class PlayerBase;
struct SeasonTeamLineupData;

namespace StandIn {

/// A player as he enters a match.
struct MatchPlayer {
  static constexpr uint8_t kNowhere = 255;
  static constexpr uint16_t kFullStamina = 1000;

  /// Takes over everything that the user has added to the card.
  static MatchPlayer OfCard(const User& user, const Card& card);
  static MatchPlayer OfCreated(const User& user, const CreatedPlayer& player);
  /// Makes one from the card, or from the created player, with that unique id; nothing if the user has neither.
  static std::optional<MatchPlayer> Of(const User& user, int uniqueID);
  /// Makes a computer's player, with the strength that such players have at that level of the season.
  static MatchPlayer OfComputer(int playerID, int level);

  /// The position decides whether the slot is a pitching or a batting one.
  void Place(PlayerPosition position, int slot);
  bool isPitcher() const { return pitcherSlot != kNowhere; }
  bool isCreated() const { return created.has_value(); }
  /// Builds the player without what badges, staff and equipment add.
  Ptr<PlayerBase> Build() const;
  int fullStamina() const;
  /// Turns stamina in points, as a match reports it, into a part of `kFullStamina`. What badges, staff and equipment
  /// add to a player's full stamina isn't known here, and is left out.
  uint16_t StaminaFromPoints(int points) const;

  /// 0 for a computer's player.
  int uniqueID = 0;
  /// The id by which a match knows him. A created player has no row in the tables, and goes by his unique id.
  int playerID = 0;
  int skillUID = 0;
  uint8_t enchant = 1, rank = 0, playStyle = 0, potentialGrade = 0;
  bool isAwakened = false, isStatTransfer = false;
  uint16_t stamina = kFullStamina;
  uint8_t condition = ToInt(ConditionState::Normal);
  std::array<int, 6> equipment{};
  uint8_t pitcherPosition = kNowhere, pitcherSlot = kNowhere, batterPosition = kNowhere, batterSlot = kNowhere;
  /// From training, awakening, potential and transfers, by `PlayerAddStat`.
  std::array<uint8_t, kStatCount> addedStats{};
  /// Set if the user has created him: what he was like when the match began.
  std::optional<CreatedPlayer> created = {};
  KEPT(uniqueID, playerID, skillUID, enchant, rank, playStyle, potentialGrade, isAwakened, isStatTransfer, stamina,
       condition, equipment, pitcherPosition, pitcherSlot, batterPosition, batterSlot, addedStats, created)
};

/// A team as it enters a match. Each `Write` function writes one section about it; the messages of every mode put
/// together the sections that they need.
struct MatchTeam {
  /// `starter` is the pitching slot of the starting pitcher, who bats where there is no designated hitter.
  static MatchTeam OfUser(const User& user, int rosterNo, bool isWithDH, int starter);
  /// Throws for a club without a lineup.
  static MatchTeam OfClub(int teamID, int level, bool isWithDH, int starter);

  /// Adds the players of a club's lineup in their places.
  void Enlist(const SeasonTeamLineupData& lineup, const std::function<MatchPlayer(int playerID)>& make);
  /// Null if the team has no such player.
  MatchPlayer* Find(int playerID);
  const MatchPlayer* Find(int playerID) const { return const_cast<MatchTeam*>(this)->Find(playerID); }
  bool HasCreated(int playerID) const { return Find(playerID) && Find(playerID)->isCreated(); }
  const MatchPlayer& startingPitcher() const;
  /// Returns the condition in which a player enters the match: `condition`, which the uniform may improve.
  uint8_t ConditionOf(int condition) const;
  /// How strong the pitchers or the batting order are: as the user's client has reported it, or else worked out here.
  int Power(bool ofPitchers) const;

  void WritePlayers(PacketWriter& out) const;
  void WriteStats(PacketWriter& out) const;
  void WriteUniform(PacketWriter& out) const;
  void WriteBadges(PacketWriter& out) const;
  void WriteBadgeBonus(PacketWriter& out) const;
  void WriteStaff(PacketWriter& out) const;
  void WriteStaffStats(PacketWriter& out) const;

  // Players whom users have created have sections of their own.
  static void WriteCreatedPlayers(PacketWriter& out, const std::array<MatchTeam, 2>& teams);
  void WriteCreatedList(PacketWriter& out) const;
  void WriteCreatedBonus(PacketWriter& out) const;
  void WriteCreatedGrowth(PacketWriter& out) const;
  void WriteCreatedPitches(PacketWriter& out) const;
  void WriteCreatedMotions(PacketWriter& out) const;
  void WriteCreatedPositions(PacketWriter& out) const;

  int teamID = 0;
  uint8_t starter = 0;
  std::vector<MatchPlayer> players;
  int uniformItemID = 0;
  std::array<int, 5> badges{};
  int pitcherBonus = 0, batterBonus = 0;
  TeamPowers::Power toldPower;
  /// Manager, pitching coach and batting coach.
  std::array<StaffCard, 3> staff{};
  KEPT(teamID, starter, players, uniformItemID, badges, pitcherBonus, batterBonus, toldPower, staff)
};

}  // namespace StandIn
