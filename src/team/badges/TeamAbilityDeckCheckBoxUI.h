#pragma once

#include "ui/boxes/PopupUI.h"

class Label;
class PlayerBase;
struct TeamAbilityData;

/// Lists the badges that a roster would lose, or has lost, because too few of its players meet their conditions. Does
/// not open if there are none.
class TeamAbilityDeckCheckBoxUI : public PopupUI {
 public:
  using Badges = std::vector<const TeamAbilityData*>;

  /// Asks whether the user accepts the loss of these badges, so that `player` can enter the roster; null stands for an
  /// automatic lineup. The caller removes the badges.
  static void Open(const Badges& lstAbilityData, const Ptr<PlayerBase>& player, Callback<> onClickOK);
  /// Shows which badges the two rosters have lost.
  static void Open(const Badges& lstAbilityRosterAData, const Badges& lstAbilityRosterBData);

  void Describe(Fields& f) override;

  void OnClickOK();
  void OnClickMove();

 private:
  static Ref<TeamAbilityDeckCheckBoxUI> Show(const Text& title, StringId desc, const std::vector<std::string>& rows,
                                             bool asks);

  Callback<> onClickOK;
  Ref<Label> label_Title, label_Desc;
  std::vector<Ref<Label>> label_Ability;
  Ref<Object> go_TwoButton, go_OneButton;
};
