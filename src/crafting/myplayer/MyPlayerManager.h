#pragma once

#include "cards/myplayer/MyPlayerBase.h"

class ResourceCacheManager;

/// The user's slots for created players, the player who is being created or trained, and the special motions that the
/// user owns: deliveries and batting stances that replace a player's usual one.
class MyPlayerManager : public Singleton<MyPlayerManager> {
 public:
  MyPlayerManager();
  ~MyPlayerManager();

  void Initialize();
  void Destroy();
  /// Frees the 3D models, because a match needs the memory.
  void ReleaseModels();

  /// Begins a new player, unless one is being created or trained.
  void InitMyPlayer();
  void DelectMyPlayer() { myplayer = nullptr; }
  /// Loads a part of the 3D model into the cache; does nothing for an unknown part.
  void LoadData(int ID);

  void SetHaveMotion(int UID);
  bool CheckHaveMotion(int UID) const { return Contains(myplayerSpecialData, UID); }
  void SetSlotDataBySlotNo(int slotNo, bool isLock, bool isEmpty);

  /// The meshes, textures and motions for the 3D models.
  std::unique_ptr<ResourceCacheManager> resourceMgr;
  /// The player who is being created or trained. One in training is a copy of the user's card; each answer of the
  /// server replaces it with a new copy.
  Ptr<MyPlayerBase> myplayer;
  std::vector<MyPlayerSlot> myplayerSlotData;
  std::vector<int> myplayerSpecialData;
};

/// The player who is being created or trained.
inline MyPlayerBase& myPlayer() { return *MyPlayerManager::Inst().myplayer; }
