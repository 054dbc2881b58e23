#pragma once

#include "crafting/scene/LegendSubScene.h"

class MyPlayerLobbySceneUI;
struct MyPlayerSlot;

/// The user's slots for created players. From here, the user can create, train and delete them.
class MyPlayerLobbyScene : public LegendSubScene {
 public:
  explicit MyPlayerLobbyScene(LegendScene& scene) : LegendSubScene(scene, Type::MyPlayerLobby, WayBack::Begins) {}

  void Enter() override;
  void Exit() override;
  bool OnBack() override;
  void Refresh();

 private:
  /// True if the user can buy the slot, because all slots before it are open.
  static bool IsSlotOpenPossible(int slotNo);
  void OnClickLobbyButton(const MyPlayerSlot& slot);
  void AskToOpen(int slotNo);
  void OnClickDelect(int slotNo);

  Ref<MyPlayerLobbySceneUI> ui;
};
