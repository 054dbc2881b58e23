/*
 * Loads the ranks of a club, with their rights as numbers from column 4 on, and looks up whether a
 * rank has a right, which takes a number above 0.
 */
#include "social/club/members/ClubAuthorityTBL.h"

TABLE(ClubAuthorityTBL)

ClubAuthData ClubAuthorityTBL::ReadRow(const Row& row) {
  return {.uID = row.Enum<ClubMemberLevel>(0),
          .nameID = row.StringId(1),
          .iconName = row.Text(2),
          .limitCount = row.Int(3),
          .authority = row.Ints<ToInt(ClubAuthority::Max)>(4)};
}

bool ClubAuthorityTBL::IsAuthority(ClubMemberLevel uID, ClubAuthority authority) {
  const ClubAuthData* rank = Find(uID);
  return rank && At(rank->authority, authority) > 0;
}
