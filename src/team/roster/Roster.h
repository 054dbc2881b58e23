#pragma once

#include "cards/PlayerEnums.h"

class PlayerBase;
class StaffBase;

/// One team of a user: pitchers, a batting order with and one without designated hitter, staff, uniform and badges.
///
/// Reading a card through a lineup writes its slot and position onto the card.
// Partial: only what the login, the main menu and the card screens need.
class Roster {
 public:
  using Cards = std::vector<Ptr<PlayerBase>>;

  struct PlayerLineupInfo {
    int uniqueID() const;
    void Apply(int rosterNo, Ptr<PlayerBase> player);

    int index = 0;
    PlayerPosition position = PlayerPosition::None;
    Ptr<PlayerBase> playerBase;
  };

  struct StaffLineupInfo {
    void Apply(int rosterNo, Ptr<StaffBase> staff);

    Ptr<StaffBase> staffBase;
  };

  static constexpr int defRosterNo = 1;
  static constexpr int maxRosterNo = 2;

  explicit Roster(int rosterNo);

  /// Whether the user can still buy a roster.
  static bool IsAddable();

  void ApplyTeamUniform(int itemID) { uniformItemID = itemID; }
  /// A pitcher's position chooses the pitcher slots; no card empties the slot but still sets its position.
  void ApplyLineup(int idx, PlayerPosition pos, Ptr<PlayerBase> player, bool isWithDH);

  // The forms with `starter` read the order without designated hitter, in which that starting pitcher bats.
  Ptr<PlayerBase> GetLineupPitcher(int uID) const;
  Ptr<PlayerBase> GetLineupBatter(int uID) const;
  Ptr<PlayerBase> GetLineupBatter(int uID, int starter) const;
  Ptr<PlayerBase> GetLineupPitcherByIndex(int index) const;
  Ptr<PlayerBase> GetLineupBatterByIndex(int index) const;
  Ptr<PlayerBase> GetLineupBatterByIndex(int index, int starter) const;
  Cards GetLineupPitchers() const;
  Cards GetLineupBatters() const;
  Cards GetLineupBatters(int starter) const;
  /// One entry for each pitcher slot, empty ones too, then the other batters.
  Cards GetLineupPlayers() const;
  Cards GetLineupPlayers(int starter) const;

  void ApplyStaffLineup(int idx, Ptr<StaffBase> staff);
  /// Each goes to the slot of its position.
  void ApplyStaffLineup(const std::vector<Ptr<StaffBase>>& staffs);
  /// Manager, pitching coach, batting coach; an empty slot gives an empty entry.
  std::vector<Ptr<StaffBase>> GetLineupStaffs() const;

  void ApplyTeamAbility(std::span<const int> iDs);
  /// Whether the badge of that shape, counted from 1, changed.
  bool ApplyTeamAbility(int type, int iD);

  int rosterNo;
  std::string rosterName;
  int uniformItemID = 0;
  std::array<PlayerLineupInfo, 11> lineupPitchers;
  std::array<PlayerLineupInfo, 14> lineupBattersDHo;
  std::array<PlayerLineupInfo, 15> lineupBattersDHx;
  std::array<StaffLineupInfo, 3> lineupStaffs;
  std::array<int, 5> teamAbilityIDs{};

 private:
  using Lineup = std::span<const PlayerLineupInfo>;

  Ptr<PlayerBase> GetLineupPlayer(const PlayerLineupInfo& slot, bool isPitcher, int starter) const;
  Ptr<PlayerBase> Find(Lineup lineup, int uID, bool isPitcher, int starter) const;
  Ptr<PlayerBase> ReadAt(Lineup lineup, int index, bool isPitcher, int starter) const;
  Cards ReadAll(Lineup lineup, bool isPitcher, int starter) const;
};
