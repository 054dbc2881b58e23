#pragma once

#include "net/HostScene.h"
#include "team/recruit/scene/PlayerRecruitSceneUI.h"

/// The scene with all ways to get new players: the market, the scouts and the player pieces, behind one lobby.
class PlayerRecruitScene
    : public HostScene<PlayerRecruitScene, PlayerRecruitSceneUI, SubScenes<PlayerRecruitSubScene>> {
 public:
  using Type = PlayerRecruitSubScene::Type;

  bool OnBack() override;
  bool OnMove(int subScene) override;
  void OnChange(Type type, bool bForce = false);

 protected:
  void OnStart() override;
  void OnDestroy() override;
};
