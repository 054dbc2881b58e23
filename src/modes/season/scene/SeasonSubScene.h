#pragma once

#include "app/frame/TStateManager.h"

class SeasonManager;
class SeasonScene;
class SeasonSceneUI;

/// One stage of the season's scene. An `Enter` begins with this one's.
class SeasonSubScene : public IState {
 public:
  /// `MatchStart` and `HRDerbyStart` have no sub-scene.
  NESTED_ENUM(Type, int, SeasonCreate, SeasonFinish, SeasonResult, SeasonMain, SeasonLoad, SeriesFinish, MatchStart,
              MatchSimul, MatchFinish, MatchResult, HRDerbyStart, HRDerbySimul, HRDerbyFinish, HRDerbyResult,
              AllStarGame)

  SeasonSubScene(SeasonScene& root, Type type) : sceneType(type), scene(root) {}
  void Enter() override;
  /// True when it took the back key.
  virtual bool OnBack() { return false; }

  const Type sceneType;

 protected:
  /// The bars above and below, with the season's titles.
  static void ShowBars();
  static SeasonManager& seasonMgr();
  SeasonSceneUI& sceneUI() const;

  /// Also the owner to give to callbacks: `{&scene, [this] { ... }}`.
  SeasonScene& scene;
};
