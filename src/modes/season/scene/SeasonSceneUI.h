/*
 * Pairs the opening and closing of the season's screens through a private slot number, so that
 * both sides of a pair act on the same place in the host.
 */
#pragma once

#include "ui/screens/HostSceneUI.h"

class SeasonAllStarGameSceneUI;
class SeasonCreateSceneUI;
class SeasonHRDerbyResultSceneUI;
class SeasonMainSceneUI;
class SeasonMatchResultSceneUI;
class SeasonResultSceneUI;

/// The backdrop of the season and the screens of its sub-scenes. Opening a screen gives an empty `Ref` if it fails.
class SeasonSceneUI : public HostSceneUI {
 public:
  SeasonSceneUI() : HostSceneUI(kSlotCount) {}

  Ref<SeasonCreateSceneUI> ActiveSeasonCreateUI();
  Ref<SeasonResultSceneUI> ActiveSeasonResultUI();
  Ref<SeasonMainSceneUI> ActiveSeasonMainUI();
  Ref<SeasonMatchResultSceneUI> ActiveMatchResultUI();
  Ref<SeasonHRDerbyResultSceneUI> ActiveHRDerbyResultUI();
  Ref<SeasonAllStarGameSceneUI> ActiveAllStarGameUI();

  // The create, result and match result screens are closed with `Remove`, the other three with
  // `Inactive`.
  void InactiveSeasonCreateUI() { Remove(kCreate); }
  void InactiveSeasonResultUI() { Remove(kResult); }
  void InactiveSeasonMainUI() { Inactive(kMain); }
  void InactiveMatchResultUI() { Remove(kMatchResult); }
  void InactiveHRDerbyResultUI() { Inactive(kHRDerbyResult); }
  void InactiveAllStarGameUI() { Inactive(kAllStarGame); }

 private:
  // `kSlotCount` has to stay last: it is 6 here and tells the host how many slots there are.
  enum Slot { kCreate, kResult, kMain, kMatchResult, kHRDerbyResult, kAllStarGame, kSlotCount };

  // Defined in the .cpp file, which is enough because only the members there use it.
  template <class T>
  Ref<T> Show(Slot slot, const char* path, std::string_view logName);
};
