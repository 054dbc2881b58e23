#pragma once

#include "ui/screens/UIBase.h"

class Button;
class Label;
class LegendPlayerRegisterItemUI;
class LegendPlayerRegisterPossibleUI;
class PlayerMaterial;

/// The user's cards that fit a slot of a recipe: a single one in large, or several to choose from.
class LegendPossibleRegisterGroupUI : public UIBase {
 public:
  NESTED_ENUM(RegisterCount, int, None, Single, MoreThanOne)

  void Describe(Fields& f) override;
  void Init() override;

  void Apply(const PlayerMaterial& material);
  void OnClickRegister();

  Callback<> onClickCancel, onClickGetPlayer, onClickGoTeamManagement;
  /// Gets the chosen card's unique id.
  Callback<int> onClickRegister;

 private:
  Ref<Label> label_Desc;
  Ref<LegendPlayerRegisterPossibleUI> registerPossibleUI;
  Ref<LegendPlayerRegisterItemUI> singlePossibleUI;
  Ref<Object> go_PossibleBtnGroup, go_InRosterBtnGroup;
  Ref<Button> button_OK;
  RegisterCount registerCount = RegisterCount::None;
};
