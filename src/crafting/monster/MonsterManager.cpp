#include "crafting/monster/MonsterManager.h"

#include "app/frame/SceneType.h"
#include "net/user/UserBase.h"

bool MonsterEventPopUp::isSkip() const {
  constexpr int kNewUser = 1;
  const UserBase& user = UserBase::Inst();
  if (user.newDailyData.userCase == kNewUser && !user.CheckGuideScene(ToInt(SceneType::MainMenuScene), 0)) return true;
  return user.isFirstLogin && user.newDailyData.CheckNewDailyPopupUI();
}
