#pragma once

#include "ui/boxes/PopupUI.h"

class Label;
class PlayerBase;
struct TeamAbilityData;

/// Lists the deck badges that a lineup would lose, or has lost. Without any it does not open.
class TeamAbilityDeckCheckBoxUI : public PopupUI {
 public:
  using Badges = std::vector<const TeamAbilityData*>;

  /// Asks before `player` enters a roster (null: before an automatic lineup). The caller takes the badges off.
  static void Open(const Badges& lstAbilityData, const Ptr<PlayerBase>& player, Callback<> onClickOK);
  /// Tells which badges the two rosters have lost.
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
