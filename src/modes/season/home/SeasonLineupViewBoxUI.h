#pragma once

#include "modes/season/home/SeasonHomeActions.h"
#include "team/lineupview/LineupViewBoxUI.h"

class Label;
enum class ITEM_EFFECT_CATEGORY : int;

/// The lineup that plays the season, where items bring the chosen players' condition and stamina back.
class SeasonLineupViewBoxUI : public LineupViewBoxUI {
 public:
  static Ref<SeasonLineupViewBoxUI> Open(int rosterNo);
  /// The box, while it is shown.
  static Ref<SeasonLineupViewBoxUI> Refresh();

  void Describe(Fields& f) override;
  void Init() override;
  /// After the cards have changed.
  void ApplyPlayers() { RefreshPlayers(); }

  SeasonHomeActions::Recovery onRecoveryCondition, onRecoveryStamina;

 private:
  void ShowPlayers(const Roster::Cards& cards, const Roster::Staffs& staffs) override;
  void Recover(ITEM_EFFECT_CATEGORY category, const SeasonHomeActions::Recovery& request, StringId tooFew);
  void OnClickConditionUp();
  void OnClickStaminaUp();
  void OnClose() override;

  Ref<Label> label_MinCondition, label_MinStamina, label_CouditionItemCount, label_StaminaItemCount;
  Ref<Button> buttonEx_CouditionEnable, buttonEx_StaminaEnable;
  Ref<Object> goStaminaRoot;
};
