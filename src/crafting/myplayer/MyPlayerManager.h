#pragma once

#include "crafting/myplayer/MyPlayerBase.h"

class ResourceCacheManager;

/// The user's slots for user-created players, the one who is being made or grown, and the special motions he may wear.
class MyPlayerManager : public Singleton<MyPlayerManager> {
 public:
  MyPlayerManager();
  ~MyPlayerManager();

  void Initialize();
  void Destroy();
  /// Before a match, which needs the room.
  void ReleaseModels();

  /// Makes the player to be designed, unless there is one.
  void InitMyPlayer();
  void DelectMyPlayer() { myplayer = nullptr; }
  /// Loads one part of a model into the cache; nothing for an unknown part.
  void LoadData(int ID);

  void SetHaveMotion(int UID);
  bool CheckHaveMotion(int UID) const { return Contains(myplayerSpecialData, UID); }
  void SetSlotDataBySlotNo(int slotNo, bool isLock, bool isEmpty);

  /// What the models of the 3D view are made of.
  std::unique_ptr<ResourceCacheManager> resourceMgr;
  /// Never a card of the collection itself: a new design, or a copy that each answer replaces.
  Ptr<MyPlayerBase> myplayer;
  std::vector<MyPlayerSlot> myplayerSlotData;
  std::vector<int> myplayerSpecialData;
};

/// The one who is being made or grown.
inline MyPlayerBase& myPlayer() { return *MyPlayerManager::Inst().myplayer; }
