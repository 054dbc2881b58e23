#pragma once

#include "app/helpers/BitFlag.h"
#include "ui/screens/UIBase.h"

class EquipmentUniformRosterUI;
class TeamUniformListInfoUI;

/// Both rosters with what they wear, and the uniforms to choose from for the selected one.
class TeamUniformEquipmentSceneUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  /// Selects roster A.
  void Apply();
  void Refresh();

  Callback<Bit32Flag, int, bool> onEquipUniform;
  Callback<int, int> onUnEquipUniform;
  Callback<int> onDeleteUniform, onExpireUniform;

 private:
  void OnClickRoster(int rosterNo);
  void OnEquipUniform(int itemUID);
  void OnDeleteUniform(int itemUID);
  void OnExpireUniform(int itemUID) { onExpireUniform(itemUID); }

  Ref<EquipmentUniformRosterUI> uiUniformRosterA, uiUniformRosterB;
  Ref<TeamUniformListInfoUI> uiList;
};
