#pragma once

#include "app/tables/Table.h"

struct AIBuntConditionData {
  float contectMax, contectMin;
  /// At most.
  float power;
  /// At least.
  float speed;
  /// In percent, at the highest and at the lowest contact.
  float tryMin, tryMax;
  /// Up to and including this one.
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
