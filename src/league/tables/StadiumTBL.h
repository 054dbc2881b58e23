#pragma once

#include "app/tables/Table.h"

/// A path of "0" means none.
struct StadiumLensFlareData {
  std::string path_day, path_night;
  /// The first inning with the night's flare.
  int changeInning = 0;
};

struct StadiumData {
  int uID = 0;
  StringId name;
  std::string regionName, resource, icon;
  /// In metres: how far the fence is from home plate on the left, in the centre and on the right. Despite its name,
  /// `length` is the height of the fence.
  float penceL = 0, penceC = 0, penceR = 0, length = 0;
  /// Other than 0 when the home team sits on the side of third base.
  int home = 0;
  /// The names of the pictures of the stadium's sky begin with this.
  std::string szInitial;
  bool isUsed = false, isDome = false;
  /// Templates; "0" means none.
  std::string HRFlashPath, HRFirePath, displayPath, timePath;
  StadiumLensFlareData lensFlareData;
};

/// The ballparks of the league.
class StadiumTBL : public KeyedTable<StadiumTBL, StadiumData, &StadiumData::uID> {
 public:
  /// Null, with a log line, for an unknown stadium.
  static const StadiumData* GetData(int uID);
  static std::vector<int> GetUsableStadiumIDs();

 private:
  StadiumData ReadRow(const Row& row) override;
};
