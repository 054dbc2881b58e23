#pragma once

#include "app/tables/Table.h"

/// Where the nine stand before a pitch.
struct FormationData {
  int uID = -1, stadium_ID = 0;
  /// What teams store; the same in every stadium.
  int group_ID = 0;
  int formNameID = 0;
  std::string mapIcon;
  /// From the pitcher to the right fielder.
  std::array<Vec3, 9> position{};
  /// On the screen that offers the formations; a negative one is not offered.
  int orderNo = 0;
  /// With a runner on his base, the first baseman stands at `positionFB` and the third baseman at `positionTB`.
  bool runner1B = false, runner3B = false;
  Vec3 positionFB{0}, positionTB{0};
};

/// The formations of each stadium.
class DefenseFormationTBL : public ListTable<DefenseFormationTBL, FormationData> {
 public:
  static std::vector<const FormationData*> GetDataList_ByStadium(int stadiumID);
  /// An unknown group gives the stadium's second formation, an unknown stadium null.
  static const FormationData* GetFormationData_ByGroupID(int stadiumID, int GroupID);

 private:
  FormationData ReadRow(const Row& row) override;
};
