#pragma once

#include "app/helpers/BitFlag.h"
#include "team/scene/TeamManageSubScene.h"

class TeamUniformEquipmentSceneUI;

/// The page on which the user gives the rosters their uniforms. The user confirms each change before it is sent.
class TeamUniformEquipmentScene : public TeamManageSubScene {
 public:
  explicit TeamUniformEquipmentScene(TeamManageScene& scene)
      : TeamManageSubScene(scene, Type::TeamUniform, WayBack::Skips) {}

  void Enter() override;
  void Exit() override;
  void Refresh() override;

 private:
  /// `change` is true if the new uniform replaces another one.
  void OnEquipUniform(Bit32Flag rosters, int invenID, bool change);
  void UnEquipUniform(int rosterNo, int invenID);
  void OnDeleteUniform(int invenID);
  /// Removes a uniform whose time has run out.
  void OnExpireUniform(int invenID);

  Ref<TeamUniformEquipmentSceneUI> uniformSceneUI;
};
