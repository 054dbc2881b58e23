#pragma once

#include "app/tables/Table.h"
#include "social/club/ClubTypes.h"

struct ClubAuthData {
  ClubMemberLevel uID;
  StringId nameID;
  std::string iconName;
  /// How many members may hold this rank; a value below 1 means any number.
  int limitCount;
  std::array<int, ToInt(ClubAuthority::Max)> authority;
};

/// The ranks in a club, with their names, icons and rights.
class ClubAuthorityTBL : public KeyedTable<ClubAuthorityTBL, ClubAuthData, &ClubAuthData::uID> {
 public:
  /// False for an unknown rank.
  static bool IsAuthority(ClubMemberLevel uID, ClubAuthority authority);

 private:
  ClubAuthData ReadRow(const Row& row) override;
};
