#include "crafting/monster/MonsterManager.h"

#include "app/frame/AccountManagers.h"
#include "app/frame/SceneType.h"
#include "crafting/monster/MosterMaterialTBL.h"
#include "crafting/monster/MosterPlayerListTBL.h"
#include "team/recipes/Production.h"
#include "user/UserBase.h"

ACCOUNT(MonsterManager)

MonsterEventInfo::MonsterEventInfo(int evNumber, int evRemainTime) {
  if (evNumber < 0) return;
  eventNumber = evNumber;
  eventRemainTime = evRemainTime;
  expireTimer.Active(evRemainTime);
}

bool MonsterEventPopUp::isSkip() const {
  const UserBase& user = UserBase::Inst();
  if (user.newDailyData.isNewUser() && !user.CheckGuideScene(ToInt(SceneType::MainMenuScene), 0)) return true;
  return user.isFirstLogin && user.newDailyData.CheckNewDailyPopupUI();
}

int MonsterMaterialInfo::GetTotalMaterialCount() const { return Production::CountSlots(lstPlayer); }

int MonsterMaterialInfo::GetRegisterCount() const { return Production::CountFilled(lstPlayer); }

void MonsterManager::Destroy() {
  monsterEventInfo = {};
  monsterEventPopUp = {};
  lstData.clear();
}

void MonsterManager::InitMonsterCardInfo(int eventType) {
  lstData.clear();
  for (const MosterPlayerListData* monster : MosterPlayerListTBL::GetData(eventType)) {
    MonsterMaterialInfo& card = lstData.emplace_back();
    card.eventType = eventType;
    card.monsterID = monster->monsterID;
    card.playerID = monster->playerID;
    const MosterMaterialData* recipe = MosterMaterialTBL::GetData(eventType, monster->monsterID);
    if (recipe) card.lstPlayer = Production::EmptySlots(recipe->lstPlayerData);
  }
}

MonsterMaterialInfo* MonsterManager::Find(int eventType, int monsterID) {
  auto found = std::ranges::find_if(
      lstData, [&](const auto& card) { return card.eventType == eventType && card.monsterID == monsterID; });
  return found == lstData.end() ? nullptr : &*found;
}
