#pragma once

#include "menu/tutorial/TutorialAction.h"

class PlayerBase;
class Roster;
class TeamManageRosterScene;

/// The tutorial of the roster editor. On a made-up team it replaces the starting pitcher, and lets two batters swap
/// positions.
class TutorialAction_Roaster : public TutorialAction {
 public:
  enum class Type {
    goTeamManagement,
    goRoaster,
    DetailPopup,
    DetailPopupClose,
    PlayerSelect1,
    PlayerSelect2,
    PlayerChange1,
    setBatter,
    BatterSelect1,
    BatterSelect2,
    BatterChange
  };
  using TutorialAction::TutorialAction;

 private:
  void Run() override;
  /// Makes up the team and opens the editor. False if `TutorialRosterLineupTBL` lacks cards that the steps need.
  bool SetRoaster();
  void Demonstrate(Type step);

  Ref<TeamManageRosterScene> editor;
  Ptr<Roster> roster;
  std::vector<Ptr<PlayerBase>> invenlist;
};
