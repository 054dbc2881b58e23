#pragma once

#include "cards/rosters/LineupSlot.h"
#include "cards/rosters/TeamAbilityTypes.h"
#include "cards/staff/StaffTypes.h"

class StaffBase;

/// One team of a user: pitchers, a batting order with and one without designated hitter, staff, uniform and badges.
class Roster {
 public:
  using Cards = std::vector<Ptr<PlayerBase>>;
  using Staffs = std::vector<Ptr<StaffBase>>;
  using BadgeIDs = std::array<int, 5>;
  using PlayerLineupInfo = LineupSlot;

  static constexpr int defRosterNo = 1, maxRosterNo = 2;

  explicit Roster(int rosterNo);

  /// Whether the user can still buy a roster.
  static bool IsAddable();
  /// How many players and staff a roster holds.
  static int GetMaxCount() { return 28; }

  void ApplyRosterName(std::string name) { rosterName = std::move(name); }
  void ApplyTeamUniform(int itemID) { uniformItemID = itemID; }
  bool isTeamUniformValid() const { return uniformItemID > 0; }

  /// Puts the player into a slot, among the pitchers if the position is a pitcher's. A null player leaves the slot
  /// empty, but with that position.
  void ApplyLineup(int idx, PlayerPosition pos, Ptr<PlayerBase> player, bool isWithDH);
  /// Puts the player into every slot that holds the card with that id.
  void AdjustLineup(int uOrgID, const Ptr<PlayerBase>& player);
  void ClearLineup();

  // For checks, searches and screens: these write nothing.
  /// Returns that lineup. In the order without a designated hitter, the place in which the pitcher bats gets the card
  /// of the pitcher in slot `starter`.
  Lineup Slots(LineupKind kind, int starter = 0) const;
  /// The card's slot in that lineup; index -1 and no position if it has none.
  LineupSlot SlotOf(LineupKind kind, int uniqueID) const;
  Cards CardsOf(LineupKind kind) const;
  /// The pitchers, then the batters of the order with designated hitter.
  Cards WholeTeam() const;
  bool Holds(const PlayerBase& card) const;
  int GetSamePlayStyleCount(PlayStyle playStyle, bool bWithDH) const;

  /// Stores in each card its slot and position: for the pitchers, and for the batters of that batting order. A match
  /// and the comparison of two cards read them there.
  void PlaceTeam(bool isWithDH) const;
  // For building a match: these also store in each returned card its place in the lineup. The overloads with `starter`
  // use the batting order without a designated hitter, in which that starting pitcher bats.
  Ptr<PlayerBase> GetLineupPitcher(int uID) const;
  Ptr<PlayerBase> GetLineupBatter(int uID) const;
  Ptr<PlayerBase> GetLineupBatter(int uID, int starter) const;
  Ptr<PlayerBase> GetLineupPitcherByIndex(int index) const;
  Ptr<PlayerBase> GetLineupBatterByIndex(int index) const;
  Ptr<PlayerBase> GetLineupBatterByIndex(int index, int starter) const;
  Cards GetLineupPitchers() const;
  Cards GetLineupBatters() const;
  Cards GetLineupBatters(int starter) const;
  /// One entry for each pitcher slot, even an empty one, then the batters who are not among them.
  Cards GetLineupPlayers() const;
  Cards GetLineupPlayers(int starter) const;

  void ApplyStaffLineup(int idx, Ptr<StaffBase> staff);
  void ApplyStaffLineup(Staff::Position pos, Ptr<StaffBase> staff) { ApplyStaffLineup(ToInt(pos) - 1, staff); }
  /// Puts each staff member into the slot of their position.
  void ApplyStaffLineup(const Staffs& staffs);
  Ptr<StaffBase> GetLineupStaff(Staff::Position position) const { return AtOrEmpty(lineupStaffs, ToInt(position) - 1); }
  Ptr<StaffBase> GetLineupManager() const { return GetLineupStaff(Staff::Position::Manager); }
  Ptr<StaffBase> GetLineupPitcherStaff() const { return GetLineupStaff(Staff::Position::Pitcher); }
  Ptr<StaffBase> GetLineupBatterStaff() const { return GetLineupStaff(Staff::Position::Batter); }
  bool IsEmptyStaff(Staff::Position position) const { return !GetLineupStaff(position); }
  /// Manager, pitching coach, batting coach; an empty slot gives an empty entry.
  Staffs GetLineupStaffs() const { return {lineupStaffs.begin(), lineupStaffs.end()}; }
  /// The manager, and the coach of the pitchers or of the batters.
  Staffs GetLineupStaffs(bool bPitcher) const;

  void ApplyTeamAbility(std::span<const int> iDs);
  /// Badges (team abilities) have different shapes, and the roster wears one of each. Sets the badge of the shape
  /// `type`, which counts from 1; true if that changes anything.
  bool ApplyTeamAbility(int type, int iD);
  int GetTeamAbilityID(TEAM_ABILITY_EFFECT_CATEGORY type) const { return AtOrEmpty(teamAbilityIDs, ToInt(type) - 1); }
  bool IsInTeamAbilityIDs(int teamAbilityID) const { return Contains(teamAbilityIDs, teamAbilityID); }
  bool GetTeamAbilityValid(TEAM_ABILITY_EFFECT_CATEGORY type) const { return GetTeamAbilityID(type) != 0; }

  int rosterNo;
  std::string rosterName;
  int uniformItemID = 0;
  std::array<LineupSlot, SlotCountOf(LineupKind::Pitcher)> lineupPitchers;
  std::array<LineupSlot, SlotCountOf(LineupKind::WithDH)> lineupBattersDHo;
  std::array<LineupSlot, SlotCountOf(LineupKind::WithoutDH)> lineupBattersDHx;
  std::array<Ptr<StaffBase>, 3> lineupStaffs;
  BadgeIDs teamAbilityIDs{};

 private:
  std::span<LineupSlot> Stored(LineupKind kind);
  std::span<const LineupSlot> Stored(LineupKind kind) const { return const_cast<Roster*>(this)->Stored(kind); }
  void Put(LineupSlot& slot, Ptr<PlayerBase> player);
  Ptr<PlayerBase> CardIn(const LineupSlot& slot, int starter) const;

  void PlaceCard(LineupKind kind, const LineupSlot& slot, int starter) const;
  void PlaceCards(LineupKind kind, int starter) const;
  Ptr<PlayerBase> Find(LineupKind kind, int uID, int starter) const;
  Ptr<PlayerBase> ReadAt(LineupKind kind, int index, int starter) const;
  Cards ReadAll(LineupKind kind, int starter) const;
  Cards ReadTeam(LineupKind batting, int starter) const;
};
