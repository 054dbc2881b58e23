#pragma once

#include "match/physics/tables/BallDataTBL.h"

/// The pitches of one table file, of which one is the current one.
class BallDataManager {
 public:
  /// Returns false, and changes nothing, if the file is missing, damaged or empty.
  bool LoadData(const std::string& table);
  /// Saves the pitches in the file from which they were loaded.
  bool SaveData() const;

  /// Copies the current pitch under a new id; the copy becomes the current one.
  BallData& InsertData(const std::string& name);
  /// Deletes the current pitch, unless it is the only one; the first becomes the current one.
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
