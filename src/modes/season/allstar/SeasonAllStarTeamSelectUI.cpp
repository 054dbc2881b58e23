/*
 * Turns between the crests of the two sides and reports the one in view. Index 0 is the user's
 * side and index 1 the other, in both the crests and `teamIDs`.
 */
#include "modes/season/allstar/SeasonAllStarTeamSelectUI.h"

#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/CenterOnChild.h"
#include "league/TeamUtility.h"
#include "league/tables/TeamListTBL.h"
#include "ui/screens/UIUtil.h"

COMPONENT(SeasonAllStarTeamSelectUI)

void SeasonAllStarTeamSelectUI::Describe(Fields& f) {
  FIELDS(uiCarousel, texture_TeamEmblem);
  METHOD(OnTurn);
  METHOD(OnSelectedTeam);
}

void SeasonAllStarTeamSelectUI::Apply(int userTeamID, int otherTeamID) {
  teamIDs = {userTeamID, otherTeamID};
  for (int index = 0; index < Count(teamIDs); ++index) {
    if (const TeamListData* team = TeamListTBL::GetData(teamIDs[index]))
      UIUtil::SetTexture(texture_TeamEmblem[index], Manage::Utility::GetTeamEmblemTexture(team->teamEmblem));
  }
  // Set before centring, so that a report about crest 0 counts as no change.
  selectedItemIndex = 0;
  uiCarousel->CenterOn(texture_TeamEmblem[0]->object(), true);
}

// `1 - selectedItemIndex` swaps 0 and 1, so one handler serves both directions.
void SeasonAllStarTeamSelectUI::OnTurn() { uiCarousel->CenterOn(texture_TeamEmblem[1 - selectedItemIndex]->object()); }

void SeasonAllStarTeamSelectUI::OnSelectedTeam() {
  int index = uiCarousel->centeredObject().get() == &texture_TeamEmblem[1]->object();
  // `std::exchange` stores the new index and returns the old one, so a swipe that falls back to
  // the same crest calls nothing.
  if (std::exchange(selectedItemIndex, index) != index) onChangeTeam(teamIDs[index]);
}
