#pragma once

#include "app/tables/Table.h"

/// Where the nine fielders stand before a pitch.
struct FormationData {
  int uID = -1, stadium_ID = 0;
  /// The id that teams store; a formation has the same one in every stadium.
  int group_ID = 0;
  int formNameID = 0;
  std::string mapIcon;
  /// From the pitcher to the right fielder.
  std::array<Vec3, 9> position{};
  /// The place in the list from which the user chooses; formations with a negative number are not offered.
  int orderNo = 0;
  /// If there is a runner on first, the first baseman stands at `positionFB`; if there is one on third, the third
  /// baseman stands at `positionTB`.
  bool runner1B = false, runner3B = false;
  Vec3 positionFB{0}, positionTB{0};
};

/// The formations of each stadium.
class DefenseFormationTBL : public ListTable<DefenseFormationTBL, FormationData> {
 public:
  static std::vector<const FormationData*> GetDataList_ByStadium(int stadiumID);
  /// Finds a formation by the id that teams store. If the stadium has no such formation, returns its second one; null
  /// if the stadium is unknown.
  static const FormationData* GetFormationData_ByGroupID(int stadiumID, int GroupID);

 private:
  FormationData ReadRow(const Row& row) override;
};
