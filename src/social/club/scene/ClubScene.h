#pragma once

#include "net/HostScene.h"
#include "net/IConnectedScene.h"
#include "social/club/ClubTypes.h"
#include "social/club/scene/ClubSubScene.h"

class ClubSceneUI;

/// The house of the user's club, and the search for clubs. `ClubManager::sceneState` says which of them to show.
class ClubScene : public HostScene<ClubScene, ClubSceneUI, SubScenes<ClubSubScene>>, public IConnectedScene {
 public:
  /// Null while another scene is shown.
  static Ref<ClubScene> Active();

  bool OnBack() override { return sceneMgr.OnBack(); }
  /// Ignores links to the club, because the user is there already.
  bool OnMove(int) override { return true; }
  /// Leads to the main menu, because without its server the club house has nothing to show.
  void OnClubServerLost() override;

  void AdjustScene();
  void GoTo(ClubSceneState state);
  void RefreshUI();

  /// Waits for the answer to the latest request for the user's club.
  Callback<> onClubRead;

 protected:
  void OnStart() override;
  void OnDestroy() override;
};
