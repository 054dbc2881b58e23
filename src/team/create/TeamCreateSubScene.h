#pragma once

#include "app/frame/TStateManager.h"

class TeamCreateScene;
class TeamNameSelectSceneUI;

/// One step of team creation; it opens its screen and answers its buttons.
class TeamCreateSubScene : public IState, public Tracked {
 public:
  NESTED_ENUM(Type, int, TeamSelect, TeamName, TeamNation, Final, Max)

  TeamCreateSubScene(TeamCreateScene& scene, Type sceneType) : scene(scene), sceneType(sceneType) {}

  void Enter() override;
  void Exit() override;
  virtual void OnBack();
  virtual void OnNext();

 protected:
  /// Enters a step that has the top bar and a way back.
  template <class Screen>
  Ref<Screen> Open(const char* resource, StringId title);

  TeamCreateScene& scene;
  Type sceneType;
};

class TeamSelectScene : public TeamCreateSubScene {
 public:
  using TeamCreateSubScene::TeamCreateSubScene;
  void Enter() override;

 private:
  void OnTeamSelectAction(int teamNumber);
};

class TeamNameSelectScene : public TeamCreateSubScene {
 public:
  using TeamCreateSubScene::TeamCreateSubScene;
  static bool IsValidByTeamName(std::string_view name);
  void Enter() override;
  void ReciveNameCheck(StringId verdict, bool success);

 private:
  void OnNameCheck(const std::string& name);

  Ref<TeamNameSelectSceneUI> ui;
};

class TeamNationSelectScene : public TeamCreateSubScene {
 public:
  using TeamCreateSubScene::TeamCreateSubScene;
  void Enter() override;
  void OnNext() override;
};

class TeamCreateFinalScene : public TeamCreateSubScene {
 public:
  using TeamCreateSubScene::TeamCreateSubScene;
  void Enter() override;
  void OnBack() override;

 private:
  void OnCreate();
};
