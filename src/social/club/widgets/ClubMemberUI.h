#pragma once

#include "cards/widgets/UnitSub.h"
#include "social/club/ClubTypes.h"
#include "ui/screens/UIBase.h"

namespace Club {
struct User;
}

namespace Unit {

/// One member of a club.
class ClubMemberUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Ptr<Club::User>& member);

  /// Shows the name exactly as the user has typed it.
  void SetUserName(std::string_view userName);
  void SetUserNation(int nationID, bool bPixelPerfect);
  void SetTeamSymbolFromTeamID(int teamID, UnitEnum::TeamSymbol symbolType, bool pixelPerfect);
  void SetTeamSymbolFromTeamNO(int teamNO, UnitEnum::TeamSymbol symbolType, bool pixelPerfect);
  void SetAuthLevel(ClubMemberLevel authLevel);
  void SetUserWeekExp(int64_t weekExp);
  void SetUserExp(int64_t weekExp, int64_t accExp);
  void SetTeamPower(int teamPower);

  UnitSub::ClubMember clubMember;
};

}  // namespace Unit
