#pragma once

#include "engine/scene/Component.h"
#include "modes/season/play/AutoPlayer.h"

/// Plays several games of the season in a row: runs `AutoPlayer` in each frame, whatever the scene, and shows its
/// progress.
class SeasonAutoTool : public Component, public Season::Auto::IControl {
 public:
  static inline Ref<SeasonAutoTool> gcAuto;

  /// Finds the tool on the application's object, or puts it there.
  static Ref<SeasonAutoTool> Active(Object& go);
  /// Plays that many games, in the way that the user chose last; false without a tool or a season.
  static bool AutoPlaying(int maxCount);
  static bool isTest() { return gcAuto && gcAuto->isTesting; }

  void OnActiveUI(int playCount, int maxCount, Callback<> onBreak) override;
  void OnRefreshUI(int playCount, int maxCount) override;
  void OnBreakUI() override;
  void OnLOG(Season::Auto::Step step, const Text& logInfo) override;

  /// For tests: automatic play follows `autoConfig` instead of the season's settings, and quick games, which are
  /// simulated in one go, need no ticket.
  bool isTesting = false;
  Season::Auto::Config autoConfig;

 protected:
  void OnUpdate() override;
  void OnDestroy() override { Season::AutoPlayer::Inst().Stop(); }
};
