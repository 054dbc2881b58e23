#pragma once

#include "app/frame/IScene.h"
#include "match/core/ChangeData.h"
#include "modes/play/GameLoadScene.h"
#include "modes/play/GamePlaySceneProtocol.h"
#include "net/IConnectedScene.h"

class GamePlaySceneUI;

/// Runs a match that the user plays or watches: loads it, updates it, and leads back to the mode from which they came.
class GamePlayScene : public Component, public IScene, public IConnectedScene {
 public:
  bool OnBack() override;
  bool OnMove(int) override { return true; }
  bool IsTakenUpFromMenu() const override;

  Ref<GamePlaySceneUI> sceneUI;
  GamePlaySceneProtocol sceneProtocol;

 protected:
  void OnStart() override;
  void OnUpdate() override;
  void OnFixedStep() override;
  void OnApplicationPause(bool paused) override;
  void OnApplicationFocus(bool focused) override;
  void OnDestroy() override;

 private:
  bool isPlaying() const;
  /// True if the match goes on to its result though the connection is lost. The last ball of a race or a derby still
  /// has to reach the server, so it isn't over before that.
  bool isOver() const;
  /// Listens to the events of the match that this scene handles, such as its end.
  void ApplyContentsEvent();
  void OnLoadFinish();
  void RefuseMatch();
  void RunGuarded(void (*step)());
  void PauseUnlessLive();
  void OnPlayerChange(const Match::ChangeList& changeList);
  void OnGameEnd(Match::GameMode mode, Match::PlayModuleType module);
  void OnGameExit(Match::GameMode mode, Match::PlayModuleType module);
  /// Closes the question whether to leave the match, because its text is wrong once the match is decided.
  void DropExitQuestion();
  void Leave(Match::PlayModuleType module);

  /// Empty unless the match is loading.
  std::optional<GameLoadScene> loadScene;
  std::string lastException;
  bool isAskedToLeave = false;
};
