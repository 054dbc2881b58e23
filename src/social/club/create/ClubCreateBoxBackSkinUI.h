#pragma once

#include "social/club/create/ClubCreateBoxUI.h"

class WrapContent;

namespace Unit {
class ClubBaseUI;
}

/// Chooses the pattern behind the icon of a club's emblem.
class ClubCreateBoxBackSkinUI : public ClubCreateBoxUI::IState {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void OnEnter(ClubBoxBaseFrameUI& boxUI, const Club::ClubBase& club) override;
  void Adjust(Club::ClubBase& club) override { club.emblem = emblem; }

 private:
  void OnSkin(int id);

  Ref<WrapContent> skins;
  Ref<Unit::ClubBaseUI> unit_Emblem;
  Club::Emblem emblem;
};
