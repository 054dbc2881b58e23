#pragma once

namespace Match {

/// The play points that one user-created player has earned with one kind of play. The user spends them on his growth.
struct MyPlayPointInfo {
  int uniqueId = 0;
  std::string name;
  int64_t playPoint = 0;
  uint8_t recordCategory = 0;
  int value = 0;
};

/// Keeps the play points that the server has reported at the end of a match until the result is shown.
struct MyPlayerPlayPointManager {
  void ClearPointInfo() { playPointInfo.clear(); }
  void ApplyPlayerPoint(int uid, std::string name, int64_t playPoint, uint8_t category, int value) {
    playPointInfo.push_back({uid, std::move(name), playPoint, category, value});
  }

  std::vector<MyPlayPointInfo> playPointInfo;
};

}  // namespace Match
