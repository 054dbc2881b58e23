#pragma once

#include "modes/season/home/SeasonHomeActions.h"
#include "team/lineupview/LineupViewBoxUI.h"

class Label;
enum class ITEM_EFFECT_CATEGORY : int;

/// The user's lineup for the season, where items restore the condition and the stamina of chosen players.
class SeasonLineupViewBoxUI : public LineupViewBoxUI {
 public:
  static Ref<SeasonLineupViewBoxUI> Open(int rosterNo);
  /// Returns the box if it is open, so that the caller can refresh it; else an empty `Ref`.
  static Ref<SeasonLineupViewBoxUI> Refresh();

  void Describe(Fields& f) override;
  void Init() override;
  /// Redraws the players after their cards have changed.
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
