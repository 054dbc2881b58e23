#pragma once

namespace Season {

/// A level of difficulty that the server offers for a new season.
struct CreateBaseInfo {
  uint8_t difficult = 0, isOpenSeason = 0;
  int openCondition = 0;
  /// A level opens once the user has won another one often enough (see `SeasonSettingDifficult`). This is how often
  /// they have won that other level.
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
