#pragma once

#include "app/frame/SubScene.h"

class SeasonManager;
class SeasonScene;
class SeasonSceneUI;

/// `MatchStart` and `HRDerbyStart` have no sub-scene.
GAME_ENUM(SeasonSubSceneType, int, SeasonCreate, SeasonFinish, SeasonResult, SeasonMain, SeasonLoad, SeriesFinish,
          MatchStart, MatchSimul, MatchFinish, MatchResult, HRDerbyStart, HRDerbySimul, HRDerbyFinish, HRDerbyResult,
          AllStarGame)

/// One stage of the season's scene, which is also the owner to give to callbacks: `{&scene, [this] { ... }}`.
class SeasonSubScene : public SubScene<SeasonScene, SeasonSubSceneType> {
 public:
  using SubScene::SubScene;

 protected:
  /// The bars above and below, with the season's titles.
  static void ShowBars();
  static SeasonManager& seasonMgr();
  SeasonSceneUI& sceneUI() const;
};
