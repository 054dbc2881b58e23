#pragma once

#include "app/frame/SubScene.h"

class SeasonManager;
class SeasonScene;
class SeasonSceneUI;

/// The sub-scenes of the season. `MatchStart` and `HRDerbyStart` stand for none; they are only here so that the others
/// keep their numbers.
GAME_ENUM(SeasonSubSceneType, int, SeasonCreate, SeasonFinish, SeasonResult, SeasonMain, SeasonLoad, SeriesFinish,
          MatchStart, MatchSimul, MatchFinish, MatchResult, HRDerbyStart, HRDerbySimul, HRDerbyFinish, HRDerbyResult,
          AllStarGame)

/// One part of the season's scene, such as its home screen. It lives as long as the scene, so its callbacks name the
/// scene as their owner: `{&scene, [this] {...}}`.
class SeasonSubScene : public SubScene<SeasonScene, SeasonSubSceneType> {
 public:
  using SubScene::SubScene;

 protected:
  /// Shows the bars above and below the screen, with the season's titles.
  static void ShowBars();
  static SeasonManager& seasonMgr();
  SeasonSceneUI& sceneUI() const;
};
