#pragma once

#include "modes/turnversus/scene/TurnVersusSubScene.h"

class TurnVersusMainUI;
namespace TurnVersus {
struct MatchInfo;
}

/// The lobby, which sends the requests that the user makes on its screen.
class TurnVersusMain : public TurnVersusSubScene {
 public:
  explicit TurnVersusMain(TurnVersusScene& scene) : TurnVersusSubScene(scene, Type::Main) {}

  void Enter() override;
  void Exit() override;
  void Refresh() override;

 private:
  void OnMatch();
  void OnPlay(const TurnVersus::MatchInfo& info);
  void OnInfo(const TurnVersus::MatchInfo& info);
  void OnPush(const TurnVersus::MatchInfo& info);

  Ref<TurnVersusMainUI> ui;
};
