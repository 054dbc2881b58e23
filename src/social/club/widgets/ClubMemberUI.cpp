/*
 * Shows a club member's data in a layout. Apply sends each value of the user to a setter, and
 * lists that have only some of the values can call the setters directly.
 */
#include "social/club/widgets/ClubMemberUI.h"

#include "app/text/TextUtility.h"
#include "cards/widgets/TeamMarks.h"
#include "league/TeamUtility.h"
#include "social/club/ClubUtility.h"
#include "social/club/User.h"
#include "ui/screens/UIUtil.h"

namespace Unit {

using namespace Manage::Utility;

COMPONENT(ClubMemberUI)

void ClubMemberUI::Describe(Fields& f) { FIELD(clubMember); }

void ClubMemberUI::Apply(const Ptr<Club::User>& member) {
  // Without a member the widget keeps what it showed before.
  if (!member) return;
  SetUserName(member->userName);
  SetUserNation(member->nationNO, false);
  SetTeamSymbolFromTeamNO(member->teamNO, UnitEnum::TeamSymbol::Symbol_32, true);
  SetAuthLevel(member->authLevel);
  SetUserWeekExp(member->weekEXP);
  SetTeamPower(member->teamPower);
}

void ClubMemberUI::SetUserName(std::string_view userName) {
  UIUtil::SetLabel(clubMember.label_UserName, AsTyped(userName));
}

void ClubMemberUI::SetUserNation(int nationID, bool bPixelPerfect) {
  TeamMarks::SetNation(clubMember.sprite_Nation, nationID, bPixelPerfect);
}

void ClubMemberUI::SetTeamSymbolFromTeamID(int teamID, UnitEnum::TeamSymbol symbolType, bool pixelPerfect) {
  TeamMarks::SetSymbol(clubMember.sprite_TeamSymbol, teamID, symbolType, pixelPerfect);
}

void ClubMemberUI::SetTeamSymbolFromTeamNO(int teamNO, UnitEnum::TeamSymbol symbolType, bool pixelPerfect) {
  // The symbol is looked up by team ID, so the team number is converted first and the rest is left
  // to the method above.
  SetTeamSymbolFromTeamID(GetTeamIDFromTeamNO(teamNO), symbolType, pixelPerfect);
}

void ClubMemberUI::SetAuthLevel(ClubMemberLevel authLevel) {
  // Name and icon of the rank are set together so that they can't disagree.
  UIUtil::SetLabel(clubMember.label_AuthName, Club::Utility::GetAuthName(authLevel));
  Club::Utility::SetAuthImage(clubMember.sprite_AuthIcon, authLevel);
}

void ClubMemberUI::SetUserWeekExp(int64_t weekExp) {
  UIUtil::SetLabel(clubMember.label_WeekExp, GetMoneyText(weekExp));
}

void ClubMemberUI::SetUserExp(int64_t weekExp, int64_t accExp) {
  // This writes the same label as SetUserWeekExp, and the last call wins. To show both figures,
  // call it after Apply, which writes the weekly one alone.
  UIUtil::SetLabel(clubMember.label_WeekExp, Format("{0} / {1}", GetMoneyText(weekExp), GetMoneyText(accExp)));
}

void ClubMemberUI::SetTeamPower(int teamPower) {
  constexpr StringId kNotRated{970337};
  // A power of 0 means no rating yet and shows a text in place of the number.
  UIUtil::SetLabel(clubMember.label_Overall, teamPower == 0 ? GetString(kNotRated) : GetMoneyText(teamPower));
}

}  // namespace Unit
