/*
 * Holds the user's slots, owned motions, current player and model cache until Destroy drops them
 * all. Initialize has to run before LoadData, which does nothing without a cache.
 */
#include "crafting/myplayer/MyPlayerManager.h"

#include "app/frame/AccountManagers.h"
#include "app/frame/GameSetting.h"
#include "cards/tables/PlayerDefinePartsItemTBL.h"
#include "match/actors/ResourceCacheManager.h"

ACCOUNT(MyPlayerManager)

MyPlayerManager::MyPlayerManager() = default;
// Defined here because the header only declares ResourceCacheManager, and unique_ptr needs the
// complete type to delete it.
MyPlayerManager::~MyPlayerManager() = default;

void MyPlayerManager::Initialize() {
  if (!resourceMgr) resourceMgr = std::make_unique<ResourceCacheManager>();
}

void MyPlayerManager::Destroy() {
  resourceMgr = nullptr;
  myplayer = nullptr;
  myplayerSlotData.clear();
  myplayerSpecialData.clear();
}

void MyPlayerManager::ReleaseModels() {
  // The cache object itself stays, so LoadData can be used again without another Initialize.
  if (resourceMgr) resourceMgr->Destroy();
}

void MyPlayerManager::InitMyPlayer() {
  if (!myplayer) myplayer = MakePtr<MyPlayerBase>();
}

void MyPlayerManager::LoadData(int ID) {
  const PartsItemData* part = PlayerDefinePartsItemTBL::GetData(ID);
  if (!part || !resourceMgr) return;
  int quality = ToInt(GameSetting::gQuality);
  resourceMgr->LoadPartsMesh(*part);
  resourceMgr->LoadPartsMaterial(*part, quality);
  resourceMgr->LoadPartsTexture(*part, quality);
}

void MyPlayerManager::SetHaveMotion(int UID) {
  // Keeps each id in the list once, however often the server reports it.
  if (!CheckHaveMotion(UID)) myplayerSpecialData.push_back(UID);
}

void MyPlayerManager::SetSlotDataBySlotNo(int slotNo, bool isLock, bool isEmpty) {
  auto slot = std::ranges::find(myplayerSlotData, slotNo, &MyPlayerSlot::slotNo);
  // Only updates slots that are already listed; an unknown number is ignored.
  if (slot != myplayerSlotData.end()) *slot = {slotNo, isLock, isEmpty};
}
