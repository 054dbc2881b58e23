#pragma once

#include "net/HostScene.h"
#include "net/IConnectedScene.h"
#include "social/club/ClubTypes.h"
#include "social/club/scene/ClubSubScene.h"

class ClubSceneUI;

/// The house of the user's club, and the search for clubs. Where it goes stands in `ClubManager::sceneState`.
class ClubScene : public HostScene<ClubScene, ClubSceneUI, SubScenes<ClubSubScene>>, public IConnectedScene {
 public:
  /// Null while another scene is shown.
  static Ref<ClubScene> Active();

  bool OnBack() override { return sceneMgr.OnBack(); }
  /// A link from one place to the other is no move.
  bool OnMove(int) override { return true; }
  /// Without that server the house has nothing to show.
  void OnClubServerLost() override;

  void AdjustScene();
  void GoTo(ClubSceneState state);
  void RefreshUI();

 protected:
  void OnStart() override;
  void OnDestroy() override;
};
