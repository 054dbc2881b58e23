#pragma once

#include "modes/season/ending/SeasonResultScene.h"
#include "ui/screens/UIManager.h"

/// Holds the pages of a stage's end, and shows one at a time.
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
