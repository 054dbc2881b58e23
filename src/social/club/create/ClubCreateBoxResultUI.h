#pragma once

#include "social/club/create/ClubCreateBoxUI.h"

class ClubCardUI;
class Label;

namespace Unit {
class ClubBaseUI;
}

/// Shows the club that the user has just founded.
class ClubCreateBoxResultUI : public ClubCreateBoxUI::IState {
 public:
  void Describe(Fields& f) override;
  void OnEnter(ClubBoxBaseFrameUI& boxUI, const Club::ClubBase& club) override;

 protected:
  void OnUpdate() override;

 private:
  Ref<ClubCardUI> uiClubCard;
  Ref<Unit::ClubBaseUI> unit_Emblem;
  Ref<Label> label_Text;
  /// The frame of the box. It gets its button when the emblem's animation has ended; from then on this is null.
  Ref<ClubBoxBaseFrameUI> waitingFrame;
};
