#pragma once

/// Ranks values, which have to be passed from best to worst. Equal values share a rank, as in 1, 1, 3.
class RankingMaker {
 public:
  void Start() { *this = {}; }
  /// 0 for a value that is not above 0.
  int GetRanking(float value) {
    if (!(value > 0)) return 0;
    if (std::exchange(curValue, value) == value) {
      ++passNo;
    } else {
      curRank += std::exchange(passNo, 1);
    }
    return curRank;
  }

 private:
  float curValue = 0;
  int curRank = 0;
  /// How many share the current place.
  int passNo = 1;
};
