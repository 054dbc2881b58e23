#pragma once

#include "app/tables/Table.h"

struct SeasonSpecData {
  static constexpr int MaxTeam = 30;

  int year = 0, difficult = 0;
  /// The name of the schedule's table file.
  std::string schedule;
  std::vector<int> teams;
};

/// The year, the clubs and the schedule of each level of difficulty. The highest level comes first.
class SeasonSpecTBL : public ListTable<SeasonSpecTBL, SeasonSpecData> {
 public:
  static const SeasonSpecData* GetData(int difficult);
  void Destroy() override;

 private:
  bool Load() override;
  SeasonSpecData ReadRow(const Row& row) override;
};
