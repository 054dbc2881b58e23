#pragma once

#include "cards/staff/StaffBase.h"

/// Owns the user's staff cards; every query gives a new list, in the order in which the cards arrived.
class StaffManager : public Singleton<StaffManager> {
 public:
  using Staffs = std::vector<Ptr<StaffBase>>;

  bool Initialize();
  void Destroy();
  void ResetInvenCount(int count) { invenCount = count; }
  bool isValid() const { return invenCount > 0; }
  int staffCount() const { return Count(lstStaff); }

  /// Adds a card; for an unknown staff member it adds nothing and gives null.
  Ptr<StaffBase> BuildCard(int uniqueID, int staffID);
  /// Adds a card with the style and the lock that the server has sent.
  Ptr<StaffBase> Receive(int uniqueID, int staffID, uint8_t playStyle, bool isLock = false);
  Ptr<StaffBase> FindCard(int uniqueID) const;
  Ptr<StaffBase> FindCard2CardID(int staffID) const;
  Ptr<StaffBase> RemoveCard(int uniqueID);

  Staffs GetStaffs() const { return lstStaff; }
  Staffs GetManagers() const { return Of(kManager); }
  Staffs GetCoachs() const { return Of(kCoach); }
  Staffs GetBatters() const { return Of(kBatter); }
  Staffs GetPitchers() const { return Of(kPitcher); }

  // These return the staff in that roster, or without a number the staff in any roster.
  Staffs GetRosterStaffs(std::optional<int> roster = {}) const { return Of(kAnyone, roster, true); }
  Staffs GetRosterManagers(std::optional<int> roster = {}) const { return Of(kManager, roster, true); }
  Staffs GetRosterCoachs(std::optional<int> roster = {}) const { return Of(kCoach, roster, true); }
  Staffs GetRosterBatters(std::optional<int> roster = {}) const { return Of(kBatter, roster, true); }
  Staffs GetRosterPitchers(std::optional<int> roster = {}) const { return Of(kPitcher, roster, true); }

  // These return the staff outside that roster, or without a number the staff in no roster at all.
  Staffs GetNonRosterStaffs(std::optional<int> roster = {}) const { return Of(kAnyone, roster, false); }
  Staffs GetNonRosterManagers(std::optional<int> roster = {}) const { return Of(kManager, roster, false); }
  Staffs GetNonRosterCoachs(std::optional<int> roster = {}) const { return Of(kCoach, roster, false); }
  Staffs GetNonRosterBatters(std::optional<int> roster = {}) const { return Of(kBatter, roster, false); }
  Staffs GetNonRosterPitchers(std::optional<int> roster = {}) const { return Of(kPitcher, roster, false); }

  /// How many the user may hold; the server enforces it.
  int invenCount = 0;

 private:
  /// One bit for each position.
  enum Jobs {
    kManager = 1 << ToInt(Staff::Position::Manager),
    kPitcher = 1 << ToInt(Staff::Position::Pitcher),
    kBatter = 1 << ToInt(Staff::Position::Batter),
    kCoach = kPitcher | kBatter,
    kAnyone = kManager | kCoach,
  };

  Staffs Of(Jobs jobs) const;
  Staffs Of(Jobs jobs, std::optional<int> roster, bool isInclude) const;

  Staffs lstStaff;
};
