#pragma once

#include "app/tables/Table.h"

struct MyPlayerBasicPartsData {
  NESTED_ENUM(TYPE, int, LEFT_HAND = 1, RIGHT_HAND, LEFT_ARM, RIGHT_ARM, LEFT_BAT, RIGHT_BAT, LEFT_BATTINGGLOVE,
              RIGHT_BATTINGGLOVE, LEFT_GLOVE, RIGHT_GLOVE)

  TYPE partType = TYPE::LEFT_HAND;
  int subSection = 0;
  /// The type of face that the part's skin colour belongs to; -1 for equipment.
  int faceType = -1;
  int partUID = 0;
};

/// The parts of the 3D model that user-created players share: hands, arms, bats and gloves.
class MyPlayerBasicPartsDataTBL : public ListTable<MyPlayerBasicPartsDataTBL, MyPlayerBasicPartsData> {
 public:
  /// -1 if there is no such part.
  static int GetPartUID(MyPlayerBasicPartsData::TYPE type, int faceType);

 private:
  MyPlayerBasicPartsData ReadRow(const Row& row) override;
};
