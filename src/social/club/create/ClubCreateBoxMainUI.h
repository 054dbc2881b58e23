#pragma once

#include "social/club/create/ClubCreateBoxUI.h"

class Label;
class PlayerListMenu;
class Sprite;
class TextInput;

namespace Unit {
class ClubBaseUI;
}

/// The form for a new club: its name, description, nation and emblem, and who may join.
class ClubCreateBoxMainUI : public ClubCreateBoxUI::IState {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void OnEnter(ClubBoxBaseFrameUI& boxUI, const Club::ClubBase& club) override;
  /// While the user looks at the emblems, what they have typed is kept.
  void OnExit(Club::ClubBase& club) override { Adjust(club); }
  void Adjust(Club::ClubBase& club) override;

  void OnClickNationGroup() { ClubCreateBoxUI::Change(ClubCreateBoxUI::State::Nation); }
  void OnClickEmblemGroup() { ClubCreateBoxUI::Change(ClubCreateBoxUI::State::Emblem); }
  void OnClickImageGroup() { ClubCreateBoxUI::Change(ClubCreateBoxUI::State::BackSkin); }

 protected:
  /// Sets the frame's title and the captions of its buttons.
  virtual void Name(ClubBoxBaseFrameUI& boxUI);

  Ref<TextInput> input_Name, input_Desc;
  Ref<PlayerListMenu> menu_Join, menu_Access;
  Ref<Object> button_Emblem, button_Skin, button_Nation;

 private:
  Ref<Unit::ClubBaseUI> unit_Emblem;
  /// Shown until an emblem is chosen.
  Ref<Object> object_EmblemRoot;
  Ref<Label> label_Nation;
  Ref<Sprite> sprite_Nation;
};
