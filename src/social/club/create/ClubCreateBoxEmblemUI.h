#pragma once

#include "social/club/create/ClubCreateBoxUI.h"

class WrapContent;
struct EmblemBackColorData;

namespace Unit {
class ClubBaseUI;
}

/// Here the user chooses an icon for the club's emblem, and one of the colours that there are for that icon.
class ClubCreateBoxEmblemUI : public ClubCreateBoxUI::IState {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void OnEnter(ClubBoxBaseFrameUI& boxUI, const Club::ClubBase& club) override;
  void Adjust(Club::ClubBase& club) override;

 private:
  void OnIcon(int id);
  void OnColor(int id);
  void Show();

  Ref<WrapContent> icons, colors;
  Ref<Unit::ClubBaseUI> unit_Emblem;
  Club::Emblem emblemDummy;
  std::vector<const EmblemBackColorData*> colorsOfIcon;
};
