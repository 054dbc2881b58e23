#pragma once

namespace Season {

/// A level of difficulty that the server offers for a new season.
struct CreateBaseInfo {
  uint8_t difficult = 0, isOpenSeason = 0;
  int openCondition = 0;
  /// How often the user has won the level that opens this one. How many wins it takes is in `SeasonSettingDifficult`.
  int victoryCount = 0;
};

struct CreateInfo {
  void AddCreateInfo(const CreateBaseInfo& info) { lstCreateInfo.Set(info.difficult, info); }
  void SetNewSeasonOpenState(bool isOpen, uint8_t level) {
    isNewSeasonOpen = isOpen;
    btNewSeasonLevel = level;
  }
  void Clear() { *this = {}; }

  /// Keyed by level.
  Map<int, CreateBaseInfo> lstCreateInfo;
  bool isNewSeasonOpen = false;
  uint8_t btNewSeasonLevel = 0;
};

}  // namespace Season
