#pragma once

#include "menu/tutorial/TutorialAction.h"

class GrowthEffect;

/// Shows a failed and a successful enchant, of a card that is made up for it.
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
