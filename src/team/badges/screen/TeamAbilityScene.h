#pragma once

#include "team/scene/TeamManageSubScene.h"

class Roster;
class TeamAbilitySceneUI;
struct TeamAbilityData;
struct TeamAbilityMaterial;

/// The badge screen as a part of team management: turns what the user does there into requests.
class TeamAbilityScene : public TeamManageSubScene {
 public:
  explicit TeamAbilityScene(TeamManageScene& scene) : TeamManageSubScene(scene, Type::Badge, WayBack::Begins) {}

  void Enter() override;
  void Exit() override;
  void Refresh() override;
  /// Shows that the server has accepted a roster's badges.
  void RefreshEffect();

 private:
  void OnClickRosterB();
  void OnClickTeamAbilityRegist(const Ptr<Roster>& roster, const TeamAbilityData& badge);
  void OnClickManufacture(const TeamAbilityMaterial& material);

  Ref<TeamAbilitySceneUI> uiScene;
  /// True if the screen has to show roster B as soon as the server has confirmed its purchase.
  bool awaitsRosterB_ = false;
};
