#pragma once

#include "social/club/create/ClubCreateBoxUI.h"

class ClubCardUI;
class Label;

/// The club that was just founded.
class ClubCreateBoxResultUI : public ClubCreateBoxUI::IState {
 public:
  void Describe(Fields& f) override;
  void OnEnter(ClubBoxBaseFrameUI& boxUI, const Club::ClubBase& club) override;

 private:
  Ref<ClubCardUI> uiClubCard;
  Ref<Label> label_Text;
};
