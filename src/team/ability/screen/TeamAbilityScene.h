#pragma once

#include "team/scene/TeamManageSubScene.h"

class Roster;
class TeamAbilitySceneUI;
struct TeamAbilityData;
struct TeamAbilityMaterial;

/// The badges of team management: turns what the user does on their screen into requests.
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
  /// Whether the screen turns to roster B once its purchase is answered.
  bool awaitsRosterB_ = false;
};
