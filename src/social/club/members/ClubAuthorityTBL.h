#pragma once

#include "app/tables/Table.h"
#include "social/club/ClubTypes.h"

struct ClubAuthData {
  ClubMemberLevel uID;
  StringId nameID;
  std::string iconName;
  int limitCount;
  std::array<int, ToInt(ClubAuthority::Max)> authority;
};

/// The ranks in a club, with their names, icons and rights.
// Partial: only the columns and look-ups that are read so far.
class ClubAuthorityTBL : public KeyedTable<ClubAuthorityTBL, ClubAuthData, &ClubAuthData::uID> {
  ClubAuthData ReadRow(const Row& row) override;
};
