#pragma once

#include "modes/season/ending/SeasonResultScene.h"
#include "ui/screens/UIManager.h"

/// Holds the result pages after the pennant race, the post-season and the whole season, and shows one at a time.
class SeasonResultSceneUI : public UIManager {
 public:
  void Init() override;
  /// Shows that page and refills it.
  void ActivePage(SeasonResultScene::Page page, const Callback<>& onNextPage);

 private:
  enum Slot { kGoldenGlove, kBestCP, kBestPitcher, kBestBatter, kMVP, kPennantRace, kPostSeason, kFinal, kSlotCount };

  template <class T>
  void Show(Slot slot, const char* path, const Callback<>& onNextPage, auto... subject);
};
