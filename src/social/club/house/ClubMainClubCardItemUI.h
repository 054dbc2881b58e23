#pragma once

#include "social/club/house/ClubMyInfoListUI.h"

class Button;
class ClubCardUI;

/// The card of the user's own club, with buttons for its settings, for the list of clubs and for leaving the club.
class ClubMainClubCardItemUI : public ClubMyInfoListUI::IMenu {
 public:
  void Describe(Fields& f) override;
  void Apply() override;

  void OnMoveSearch();
  void OnQuit();
  void OnSetup();

  Callback<> onClickSetup;

 private:
  void AskToQuit();

  Ref<ClubCardUI> clubCardUI;
  Ref<Button> button_Setup;
};
