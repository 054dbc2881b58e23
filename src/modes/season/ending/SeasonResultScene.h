#pragma once

#include "modes/season/scene/SeasonSubScene.h"

class SeasonResultSceneUI;

/// Shows the result pages that are due after the pennant race, after the post-season, or at the end of the season.
class SeasonResultScene : public SeasonSubScene {
 public:
  NESTED_ENUM(Page, int, None = -1, GoldenGlove, BestCPReward, BestPitcherAward, BestBatterAward, PennantRaceMVP,
              PennantRaceReward, PostSeasonReward, PostSeasonMVP, SeasonFinal, Max)

  explicit SeasonResultScene(SeasonScene& root) : SeasonSubScene(root, Type::SeasonResult) {}
  void Enter() override;
  void Exit() override;
  bool OnBack() override;

  void OnNextPage();
  void OnPrevPage();

  Page currentPage = Page::None;

 private:
  void OnChangePage(Page page);
  void EndRun();

  Ref<SeasonResultSceneUI> resultSceneUI;
  /// The pages to show, and the index of the current one.
  std::vector<Page> run;
  int place = 0;
};
