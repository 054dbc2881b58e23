#pragma once

#include "team/staff/StaffBase.h"

/// Owns the user's staff cards, in the order they arrived.
// Partial: only what the login, the main menu and the card screens need.
class StaffManager : public Singleton<StaffManager> {
 public:
  bool Initialize();
  void Destroy();
  void ResetInvenCount(int count) { invenCount = count; }
  bool isValid() const { return invenCount > 0; }
  int staffCount() const { return Count(lstStaff); }

  /// Empty, and nothing added, for an unknown staff member.
  Ptr<StaffBase> BuildCard(int uniqueID, int staffID);
  Ptr<StaffBase> FindCard(int uniqueID) const;
  Ptr<StaffBase> RemoveCard(int uniqueID);
  std::vector<Ptr<StaffBase>> GetStaffs() const { return lstStaff; }
  // In no roster.
  std::vector<Ptr<StaffBase>> GetNonRosterStaffs() const;
  std::vector<Ptr<StaffBase>> GetNonRosterManagers() const;
  std::vector<Ptr<StaffBase>> GetNonRosterCoachs() const;

  /// How many the user may hold; the server enforces it.
  int invenCount = 0;

 private:
  std::vector<Ptr<StaffBase>> lstStaff;
};
