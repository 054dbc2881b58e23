/*
 * Enters a screen of team management: changes the scene, presents the offers for it, then sets up
 * the bottom and top bars.
 */
#include "team/scene/TeamManageSubScene.h"

#include "economy/shop/offers/PresentOffers.h"
#include "team/scene/TeamManageUtility.h"
#include "ui/bars/MainBottomUI.h"
#include "ui/bars/MainTopUI.h"

void TeamManageSubScene::EnterAs(Type place) {
  AppScene::Change(ToInt(place));
  // The offers and the titles follow `sceneType`, even when `place` opens another screen first.
  PresentOffers(SceneType::TeamManageScene, ToInt(sceneType));
  MainBottomUI::Active();
  Text mainTitle = sceneType == Type::Lobby ? Text() : TeamManage::Utility::GetCurrSceneName(Type::Lobby);
  MainTopUI::Active(true, mainTitle, TeamManage::Utility::GetCurrSceneName(sceneType));
}
