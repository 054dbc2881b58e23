#pragma once

#include "team/scene/TeamManageSubScene.h"

class EquipManageSceneUI;

/// The sub-scene for equipment and uniforms: its tabs lead to pages that are sub-scenes of their own.
class EquipManageScene : public TeamManageSubScene {
 public:
  /// The sub-scene types that lead here; `EquipManage` opens the first page.
  static constexpr std::array kTypes{Type::EquipManage, Type::PlayerEquip, Type::EquipUpgrade, Type::TeamUniform};

  explicit EquipManageScene(TeamManageScene& scene);

  void Enter() override;
  void Exit() override;
  bool OnBack() override;
  void Refresh() override;
  void Adjust() override;

 private:
  void ChangePage(Type type);
  Ptr<TeamManageSubScene> page() const { return subSceneMgr.currentObject().As<TeamManageSubScene>(); }

  Ref<EquipManageSceneUI> uiEquipManage;
  TStateManager<Type> subSceneMgr;
};
