#pragma once

#include "team/recruit/scene/PlayerRecruitSubScene.h"
#include "team/recruit/scouting/PlayerRecruitScoutSceneUI.h"
#include "ui/boxes/MessageTypes.h"

/// The sub-scene in which the user sends scouts out, and recruits one of the players whom they find.
class PlayerRecruitScoutScene : public PlayerRecruitSubScene {
 public:
  explicit PlayerRecruitScoutScene(PlayerRecruitScene& scene) : PlayerRecruitSubScene(scene, Type::Scout) {}

  void Enter() override;
  void Execute() override;
  void Exit() override;
  bool OnBack() override;

  void RefreshScouterInfo();
  /// Shows the report of the chosen scout.
  void RefreshScoutPlayerInfo();

 private:
  void OnClickScout(int scoutKind);
  void OnClickRecruit(int playerIndex);
  void OnClickScoutRefreshReport();
  void OpenSendPopup();

  Ref<PlayerRecruitScoutSceneUI> scoutSceneUI;
};
