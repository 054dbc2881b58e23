#pragma once

#include "ui/screens/UIBase.h"

class CenterOnChild;
class Picture;

/// The crests of the two all-star sides, one in view; the arrows and a swipe turn to the other.
class SeasonAllStarTeamSelectUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(int userTeamID, int otherTeamID);

  /// Called with the team id of the side that has come into view.
  Callback<int> onChangeTeam;

 private:
  void OnTurn();
  void OnSelectedTeam();

  Ref<CenterOnChild> uiCarousel;
  std::array<Ref<Picture>, 2> texture_TeamEmblem;
  std::array<int, 2> teamIDs{};
  int selectedItemIndex = 0;
};
