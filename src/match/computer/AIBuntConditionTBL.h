#pragma once

#include "app/tables/Table.h"

struct AIBuntConditionData {
  float contectMax, contectMin;
  /// The highest power that the batter may have.
  float power;
  /// The lowest speed that the batter may have.
  float speed;
  /// The chance of a bunt in per cent. The better the batter's contact, the lower it is: `tryMax` at `contectMin`,
  /// `tryMin` at `contectMax`.
  float tryMin, tryMax;
  /// The last inning for which this row holds.
  int inning;
  int situationID;
};

/// When the computer bunts; the first row that fits decides.
class AIBuntConditionTBL : public ListTable<AIBuntConditionTBL, AIBuntConditionData> {
 public:
  static const std::vector<AIBuntConditionData>& GetData() { return Rows(); }

 private:
  AIBuntConditionData ReadRow(const Row& row) override;
};
