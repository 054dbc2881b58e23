#include "social/club/scene/ClubSceneUI.h"

#include "engine/layout/Template.h"

TEMPLATE("Club/ClubSceneUI", ClubSceneUI)

std::string ClubSceneUI::ScreenOf(ClubSubScene::Type type) {
  constexpr std::array kScreens{"ClubMainSceneUI", "ClubSearchSceneUI"};
  return Format("Club/{0}", ::At(kScreens, type));
}
