#pragma once

#include "match/physics/tables/BallDataTBL.h"

/// The pitches of one table file, with a cursor that goes round.
class BallDataManager {
 public:
  /// False, with nothing changed, when the file is missing, damaged or empty.
  bool LoadData(const std::string& table);
  /// Over the file that was loaded last.
  bool SaveData() const;

  /// A copy of the current pitch under a new id, which becomes the current one.
  BallData& InsertData(const std::string& name);
  /// The current pitch goes, unless it is the only one; the first becomes current.
  void DeleteData();

  bool isLoaded() const { return !ballList.empty(); }
  BallData& GetCurBallData() { return At(ballList, curIndex); }
  BallData& GetPrevBallData() { return Move(Count(ballList) - 1); }
  BallData& GetNextBallData() { return Move(1); }

 private:
  BallData& Move(int by);

  std::string file;
  std::vector<BallData> ballList;
  int curIndex = 0;
};
