#pragma once

#include "app/frame/TStateManager.h"

class TeamCreateScene;
class TeamNameSelectSceneUI;

/// One step of team creation; it opens its screen and answers its buttons.
// Partial: only what the login, the main menu and the card screens need.
class TeamCreateSubScene : public IState, public Tracked {
 public:
  NESTED_ENUM(Type, int, TeamSelect, TeamName, TeamNation, Final, Max)

  TeamCreateSubScene(TeamCreateScene& scene, Type sceneType) : scene(scene), sceneType(sceneType) {}

  void Exit() override;
  void OnBack();
  void OnNext();

 protected:
  /// The first step has no title, and no top bar.
  template <class Screen>
  Ref<Screen> Open(const char* resource, const Text& title = {});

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
};

class TeamCreateFinalScene : public TeamCreateSubScene {
 public:
  using TeamCreateSubScene::TeamCreateSubScene;
  void Enter() override;

 private:
  void OnCreate();
};
