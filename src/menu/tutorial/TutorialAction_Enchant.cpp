/*
 * Leads the user to the enchant screen and plays two prepared attempts there. Enchant and
 * EnchantSuccess open the effect and hide the step; Update moves on once the effect can be closed.
 * The following step then removes the effect.
 */
#include "menu/tutorial/TutorialAction_Enchant.h"

#include "app/frame/AppScene.h"
#include "cards/PlayerFactory.h"
#include "menu/tutorial/TutorialManager.h"
#include "menu/tutorial/tables/TutorialTables.h"
#include "team/growth/effects/EffectPlayerEnchant.h"
#include "team/scene/TeamManageScene.h"

void TutorialAction_Enchant::Run() {
  TellLog({Type::goTeamManagement, Type::goEnchant, Type::Enchant, Type::EnchantSuccess});
  switch (Type{currentType}) {
    case Type::goTeamManagement:
      Hide();
      return AppScene::ForceLoad(SceneType::TeamManageScene);
    case Type::goEnchant:
      if (IScene* scene = AppScene::scene()) scene->OnMove(ToInt(TeamManageSubScene::Type::PlayerEnchant));
      return Stop();
    case Type::Enchant:
    case Type::EnchantSuccess:
      return SetEnchant(Type{currentType} == Type::EnchantSuccess);
    default:
      // Reached by the select steps too, which may have no effect to remove.
      if (effect) std::exchange(effect, nullptr)->SetActive(false);
      return Stop();
  }
}

void TutorialAction_Enchant::SetEnchant(bool bSuccess) {
  int playerID = TutorialEnchantTBL::Rows().empty() ? 0 : TutorialEnchantTBL::Rows()[0].PlayerID;
  Ptr<PlayerBase> before = PlayerFactory::BuildNewCard(playerID, 1, 0);
  if (!before) return TutorialManager::Inst().End();
  // A failed attempt shows level 1 to 1, a successful one 1 to 2.
  effect = EffectPlayerEnchant::Open(before, PlayerFactory::BuildNewCard(playerID, 1 + bSuccess, 0), 0, bSuccess);
  Hide();
}

// The next step explains the result, so it comes once the user has seen the effect.
void TutorialAction_Enchant::Update() {
  // Stop makes the action idle, so this fires once per attempt although effect stays set.
  if (!IsEnd() && effect && effect->IsClosable()) Stop();
}
