#include "crafting/monster/MonsterManager.h"

#include "app/frame/SceneType.h"
#include "user/UserBase.h"

bool MonsterEventPopUp::isSkip() const {
  const UserBase& user = UserBase::Inst();
  if (user.newDailyData.isNewUser() && !user.CheckGuideScene(ToInt(SceneType::MainMenuScene), 0)) return true;
  return user.isFirstLogin && user.newDailyData.CheckNewDailyPopupUI();
}
