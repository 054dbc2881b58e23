#pragma once

#include "social/missions/scene/MissionSubSceneType.h"
#include "ui/screens/UIBase.h"

class Label;
class ProgressBar;

/// The button that leads to one sub-scene, with the percentage that the user has completed there.
class MissionLobbyItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void SetProgressInfo(int completed, int total);

  MissionSubSceneType type = MissionSubSceneType::Max;
  Callback<MissionSubSceneType> onClickAction;

 private:
  void OnClick();

  Ref<ProgressBar> uiProgressInfo;
  Ref<Label> label_ProgressRate;
};

/// The buttons on the first page of the mission scene. They work once the server has sent the user's progress.
class MissionLobbyUI : public UIBase {
 public:
  void Describe(Fields& f) override { FIELD(uiMissionLobbyItemList); }
  void ApplyLobby(int daily, int achievement, int collection);

  Callback<MissionSubSceneType> SceneChangeAction;

 private:
  std::vector<Ref<MissionLobbyItemUI>> uiMissionLobbyItemList;
};
