#pragma once

#include "menu/tutorial/TutorialAction.h"

class PlayerBase;
class Roster;
class TeamManageRosterScene;

/// Shows two exchanges in the roster editor, on a team that is made up for it.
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
  /// False when the table lacks the cards that the steps need.
  bool SetRoaster();
  void Demonstrate(Type step);

  Ref<TeamManageRosterScene> editor;
  Ptr<Roster> roster;
  std::vector<Ptr<PlayerBase>> invenlist;
};
