#pragma once

#include "app/tables/Table.h"

struct ChargeFormData {
  bool isSold() const { return productID > 0; }

  int formUID = 0;
  StringId formName;
  /// 1 for pitchers, 2 for fielders.
  uint8_t formPosition = 0;
  int formStyle = 0;
  /// The row in `ChargeTBL` that has the price; 0 for the free motion of a style. With `kNotOffered` the motion can't
  /// be bought, but users can own it.
  int productID = 0;
  std::string formMotionPathR, formMotionPathL;
  int newForm = 0;
  std::string motionIcon;
};

/// How user-created players move: their deliveries and batting stances. Each style of these has one free motion;
/// special motions are sold.
class ChargeFormTBL : public ListTable<ChargeFormTBL, ChargeFormData> {
 public:
  static constexpr int kNotOffered = 10000;

  static const ChargeFormData* GetData(int formUID);
  static std::string GetPathData(int formUID, bool isLeft);
  static std::vector<const ChargeFormData*> GetSpecialFormData();
  /// The motions that can be bought for a player of that position and style. The style only matters for pitchers.
  static std::vector<const ChargeFormData*> GetDataList(int position, int style);
  static const ChargeFormData* GetHaveDataList(int position, int formUID, int style, int defaultStyle);
  /// The free motion of that style; -1 if there is none.
  static int DefaultFormUID(int position, int style);

 private:
  ChargeFormData ReadRow(const Row& row) override;
};
