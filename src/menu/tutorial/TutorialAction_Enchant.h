#pragma once

#include "menu/tutorial/TutorialAction.h"

class GrowthEffect;

/// Shows how a card's enchant level is raised: one attempt fails, the next succeeds. The card is made up for this.
class TutorialAction_Enchant : public TutorialAction {
 public:
  enum class Type {
    goTeamManagement,
    goEnchant,
    PlayerSelect1,
    PlayerSelect2,
    Enchant,
    EnchantEnd,
    PlayerSelect3,
    PlayerSelect4,
    EnchantSuccess,
    EnchantSuccessEnd
  };
  using TutorialAction::TutorialAction;

  void Update() override;

 private:
  void Run() override;
  void SetEnchant(bool bSuccess);

  Ref<GrowthEffect> effect;
};
