#pragma once

#include "crafting/scene/LegendSubScene.h"

class MyPlayerLobbySceneUI;
struct MyPlayerSlot;

/// The slots of the user's own players: from here they are made, grown and deleted.
class MyPlayerLobbyScene : public LegendSubScene {
 public:
  explicit MyPlayerLobbyScene(LegendScene& scene) : LegendSubScene(scene, Type::MyPlayerLobby, WayBack::Begins) {}

  void Enter() override;
  void Exit() override;
  bool OnBack() override;
  void Refresh();

 private:
  /// Slots open one after the other.
  static bool IsSlotOpenPossible(int slotNo);
  void OnClickLobbyButton(const MyPlayerSlot& slot);
  void AskToOpen(int slotNo);
  void OnClickDelect(int slotNo);

  Ref<MyPlayerLobbySceneUI> ui;
};
